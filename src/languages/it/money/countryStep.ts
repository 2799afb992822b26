/*
 * Supplies the Italian texts for finding a bank account's country and confirming that its currency
 * matches the workspace's.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Cambia la valuta del workspace',
    confirmCurrency: 'Conferma valuta e paese',
    confirmDescription: 'Il tuo conto bancario deve essere nella valuta del tuo workspace.',
    findCountry: 'Trova un paese',
    whereIsYourBank: 'Dove si trova il tuo conto bancario?',
};
