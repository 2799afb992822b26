/*
 * Offers the Polish texts for picking the bank's country and confirming that the account uses the
 * workspace currency.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Zmień walutę przestrzeni roboczej',
    confirmCurrency: 'Potwierdź walutę i kraj',
    confirmDescription: 'Twoje konto bankowe musi być prowadzone w walucie przestrzeni roboczej.',
    findCountry: 'Znajdź kraj',
    whereIsYourBank: 'Gdzie znajduje się Twoje konto bankowe?',
};
