/*
 * Supplies the Dutch labels, questions and error messages for private details such as legal name,
 * birth date, phone number and address.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Adres',
    city: 'Plaats',
    dateOfBirth: 'Geboortedatum',
    enterDateOfBirth: 'Wat is je geboortedatum?',
    enterLegalName: 'Wat is je officiële naam?',
    enterPhoneNumber: 'Wat is je telefoonnummer?',
    error: {
        // Inserts dateString as it is, so it must already be written in the user's date format.
        // The wording excludes the date itself.
        dateShouldBeAfter: (dateString) => `De datum moet na ${dateString} liggen.`,
        dateShouldBeBefore: (dateString) => `De datum moet vóór ${dateString} liggen.`,
        hasInvalidCharacter: 'Een naam mag alleen Latijnse tekens bevatten.',
        // Adds the allowed format when one is known: 1234 AB gives "Onjuiste notatie van postcode.
        // Toegestane notatie: 1234 AB." Without a format, or without any argument thanks to the
        // default {}, the first sentence stands alone.
        incorrectZipFormat: ({zipFormat} = {}) => `Onjuiste notatie van postcode.${zipFormat ? ` Toegestane notatie: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Controleer of het telefoonnummer geldig is (bijv. +31 20 123 4567).',
    },
    isMyDataSafe: 'Zijn mijn gegevens veilig?',
    legalFirstName: 'Officiële voornaam',
    legalLastName: 'Officiële achternaam',
    postalCode: 'Postcode',
    province: 'Provincie of territorium',
    region: 'Provincie of regio',
    regionOptional: 'Provincie of regio (optioneel)',
    searchCountry: 'Zoek een land',
    searchState: 'Zoek een staat',
    street: 'Straat en huisnummer',
    streetSecondLine: 'Appartement, verdieping of bedrijf',
    zipCode: 'Postcode',
};
