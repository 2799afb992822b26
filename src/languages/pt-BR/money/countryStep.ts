/*
 * Words the choice of bank country, which is tied to the workspace currency; changeCurrency labels
 * the way to alter that currency.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Alterar a moeda do workspace',
    confirmCurrency: 'Confirmar moeda e país',
    confirmDescription: 'Sua conta bancária precisa estar na moeda do seu workspace.',
    findCountry: 'Buscar um país',
    whereIsYourBank: 'Onde fica sua conta bancária?',
};
