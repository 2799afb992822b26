/*
 * Spanish texts for choosing the bank account's country, with a way to change the workspace
 * currency the account must match.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Cambiar la moneda del espacio de trabajo',
    confirmCurrency: 'Confirmar moneda y país',
    confirmDescription: 'Tu cuenta bancaria debe estar en la moneda de tu espacio de trabajo.',
    findCountry: 'Buscar un país',
    whereIsYourBank: '¿Dónde está tu cuenta bancaria?',
};
