/*
 * Gives the French words for choosing the bank's country, where the account's currency has to
 * match the workspace's.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Changer la devise de l’espace de travail',
    confirmCurrency: 'Confirmer la devise et le pays',
    confirmDescription: 'Votre compte bancaire doit être dans la devise de votre espace de travail.',
    findCountry: 'Rechercher un pays',
    whereIsYourBank: 'Où se trouve votre compte bancaire ?',
};
