/*
 * Supplies Spanish labels, questions and errors for private details: legal name, birth date, phone
 * number and address. The labels are fixed; the date and postal code errors take values.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Dirección',
    city: 'Ciudad',
    dateOfBirth: 'Fecha de nacimiento',
    enterDateOfBirth: '¿Cuál es tu fecha de nacimiento?',
    enterLegalName: '¿Cuál es tu nombre legal?',
    enterPhoneNumber: '¿Cuál es tu número de teléfono?',
    error: {
        // Takes a ready string rather than an object and inserts it unchanged, so the caller
        // formats the date.
        dateShouldBeAfter: (dateString) => `La fecha debe ser posterior al ${dateString}.`,
        dateShouldBeBefore: (dateString) => `La fecha debe ser anterior al ${dateString}.`,
        hasInvalidCharacter: 'Un nombre solo puede contener caracteres latinos.',
        // The default {} allows a call with no argument. A missing or empty zipFormat drops the
        // second sentence; '28013' gives 'Formato de código postal incorrecto. Formato aceptado:
        // 28013.'
        incorrectZipFormat: ({zipFormat} = {}) => `Formato de código postal incorrecto.${zipFormat ? ` Formato aceptado: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Comprueba que el número de teléfono sea válido (p. ej., +34 912 345 678).',
    },
    isMyDataSafe: '¿Están seguros mis datos?',
    legalFirstName: 'Nombre legal',
    legalLastName: 'Apellidos legales',
    postalCode: 'Código postal',
    province: 'Provincia o territorio',
    region: 'Provincia o región',
    regionOptional: 'Provincia o región (opcional)',
    searchCountry: 'Buscar un país',
    searchState: 'Buscar un estado',
    street: 'Calle y número',
    streetSecondLine: 'Apartamento, piso o empresa',
    zipCode: 'Código postal',
};
