/*
 * Provides the German labels, questions and validation errors for private details such as legal
 * name, birth date, phone number and address.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Adresse',
    city: 'Stadt',
    dateOfBirth: 'Geburtsdatum',
    enterDateOfBirth: 'Wann bist du geboren?',
    enterLegalName: 'Wie lautet dein amtlicher Name?',
    enterPhoneNumber: 'Wie lautet deine Telefonnummer?',
    error: {
        // Takes a date already formatted for display; the limit itself is excluded, as "nach dem"
        // means strictly later.
        dateShouldBeAfter: (dateString) => `Das Datum muss nach dem ${dateString} liegen.`,
        dateShouldBeBefore: (dateString) => `Das Datum muss vor dem ${dateString} liegen.`,
        hasInvalidCharacter: 'Ein Name darf nur lateinische Zeichen enthalten.',
        // The hint is added when a format is known, with its leading space inside the condition:
        // "12345" gives "Falsches Format der Postleitzahl. Gültiges Format: 12345." With no
        // argument or an empty format, just the first sentence remains.
        incorrectZipFormat: ({zipFormat} = {}) => `Falsches Format der Postleitzahl.${zipFormat ? ` Gültiges Format: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Bitte stelle sicher, dass die Telefonnummer gültig ist (z. B. +49 30 1234567).',
    },
    isMyDataSafe: 'Sind meine Daten sicher?',
    legalFirstName: 'Amtlicher Vorname',
    legalLastName: 'Amtlicher Nachname',
    postalCode: 'Postleitzahl',
    province: 'Provinz oder Territorium',
    region: 'Bundesland oder Region',
    regionOptional: 'Bundesland oder Region (optional)',
    searchCountry: 'Land suchen',
    searchState: 'Bundesstaat suchen',
    street: 'Straße und Hausnummer',
    streetSecondLine: 'Wohnung, Etage oder Firma',
    zipCode: 'Postleitzahl',
};
