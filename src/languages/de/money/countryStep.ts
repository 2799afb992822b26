/*
 * Fixed German strings for choosing the bank's country and confirming it together with the
 * workspace currency, which the account must use.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Währung des Workspaces ändern',
    confirmCurrency: 'Währung und Land bestätigen',
    confirmDescription: 'Dein Bankkonto muss in der Währung deines Workspaces geführt werden.',
    findCountry: 'Land suchen',
    whereIsYourBank: 'Wo ist dein Bankkonto?',
};
