/*
 * Brazilian Portuguese labels and errors for private details such as legal name, birth date and
 * address.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: 'Endereço',
    city: 'Cidade',
    dateOfBirth: 'Data de nascimento',
    enterDateOfBirth: 'Qual é a sua data de nascimento?',
    enterLegalName: 'Qual é o seu nome legal?',
    enterPhoneNumber: 'Qual é o seu número de telefone?',
    error: {
        // The bound is inserted as given, so it must already be a readable date. The wording
        // excludes the bound itself, as does the next entry.
        dateShouldBeAfter: (dateString) => `A data deve ser posterior a ${dateString}.`,
        dateShouldBeBefore: (dateString) => `A data deve ser anterior a ${dateString}.`,
        hasInvalidCharacter: 'Um nome só pode incluir caracteres latinos.',
        // Callable with no argument. The space before the second sentence sits inside the
        // condition, so nothing trails when no format is known; '00000-000' adds ' Formato aceito:
        // 00000-000.'.
        incorrectZipFormat: ({zipFormat} = {}) => `Formato de CEP incorreto.${zipFormat ? ` Formato aceito: ${zipFormat}.` : ''}`,
        invalidPhoneNumber: 'Verifique se o número de telefone é válido (por exemplo, +55 11 91234-5678).',
    },
    isMyDataSafe: 'Meus dados estão seguros?',
    legalFirstName: 'Primeiro nome legal',
    legalLastName: 'Sobrenome legal',
    postalCode: 'CEP ou código postal',
    province: 'Província ou território',
    region: 'Estado ou região',
    regionOptional: 'Região (opcional)',
    searchCountry: 'Buscar um país',
    searchState: 'Buscar um estado',
    street: 'Rua e número',
    streetSecondLine: 'Apartamento, andar ou empresa',
    zipCode: 'CEP',
};
