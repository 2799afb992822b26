/*
 * Holds the Italian texts for private details: legal name, date of birth, phone number and
 * address. Several labels exist for the same part of an address, such as province and region, so
 * that the wording can suit the country.
 */
import type {TranslationTable} from '../../types';

/**
 * Here hasInvalidCharacter is about letters outside the Latin script; the key of the same name in
 * personalDetails is about commas and semicolons.
 */
export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Indirizzo',
    city: 'Città',
    dateOfBirth: 'Data di nascita',
    enterDateOfBirth: 'Qual è la tua data di nascita?',
    enterLegalName: 'Qual è il tuo nome legale?',
    enterPhoneNumber: 'Qual è il tuo numero di telefono?',
    error: {
        // The date is a bare string and goes in as passed, so it must already be formatted. The
        // wording excludes the date itself, here and in the entry below.
        dateShouldBeAfter: (dateString) => `La data deve essere successiva al ${dateString}.`,
        dateShouldBeBefore: (dateString) => `La data deve essere precedente al ${dateString}.`,
        hasInvalidCharacter: 'Un nome può contenere solo caratteri latini.',
        // The second sentence appears only when a format is known, and brings its own leading
        // space: 'NNNNN' gives 'Formato del CAP errato. Formato accettato: NNNNN.'. The default {}
        // allows a call without an argument.
        incorrectZipFormat: ({zipFormat} = {}) => `Formato del CAP errato.${zipFormat ? ` Formato accettato: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Assicurati che il numero di telefono sia valido (ad es. +39 06 1234 5678).',
    },
    isMyDataSafe: 'I miei dati sono al sicuro?',
    legalFirstName: 'Nome legale',
    legalLastName: 'Cognome legale',
    postalCode: 'CAP',
    province: 'Provincia o territorio',
    region: 'Provincia o regione',
    regionOptional: 'Provincia o regione (facoltativo)',
    searchCountry: 'Cerca un paese',
    searchState: 'Cerca uno stato',
    street: 'Via e numero civico',
    streetSecondLine: 'Interno, piano o azienda',
    zipCode: 'CAP',
};
