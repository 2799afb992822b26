/*
 * Provides Polish labels, questions and validation messages for legal name, birth date, phone
 * number and address. The date messages take a ready-made date string, and the postal code message
 * adjusts to whether a format is known.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Adres',
    city: 'Miasto',
    dateOfBirth: 'Data urodzenia',
    enterDateOfBirth: 'Jaka jest Twoja data urodzenia?',
    enterLegalName: 'Jakie imię i nazwisko masz w dokumentach?',
    enterPhoneNumber: 'Jaki jest Twój numer telefonu?',
    error: {
        dateShouldBeAfter: (dateString) => `Data powinna przypadać po ${dateString}.`,
        dateShouldBeBefore: (dateString) => `Data powinna przypadać przed ${dateString}.`,
        hasInvalidCharacter: 'Imię i nazwisko mogą zawierać tylko znaki łacińskie.',
        // With zipFormat 'NN-NNN' the message gains ' Akceptowany format: NN-NNN.'; with no
        // argument or an empty format, that part is left out. The leading space sits inside the
        // optional part, so the short form has no trailing space.
        incorrectZipFormat: ({zipFormat} = {}) => `Nieprawidłowy format kodu pocztowego.${zipFormat ? ` Akceptowany format: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Upewnij się, że numer telefonu jest prawidłowy (np. +48 22 123 45 67).',
    },
    isMyDataSafe: 'Czy moje dane są bezpieczne?',
    legalFirstName: 'Imię z dokumentów',
    legalLastName: 'Nazwisko z dokumentów',
    postalCode: 'Kod pocztowy',
    province: 'Prowincja lub terytorium',
    region: 'Województwo lub region',
    regionOptional: 'Region (opcjonalnie)',
    searchCountry: 'Szukaj kraju',
    searchState: 'Szukaj stanu',
    street: 'Ulica i numer',
    streetSecondLine: 'Mieszkanie, piętro lub firma',
    zipCode: 'Kod pocztowy',
};
