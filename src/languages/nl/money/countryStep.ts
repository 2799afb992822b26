/*
 * Dutch wording for the step that asks where a bank account is held and confirms the currency it
 * shares with the workspace.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'Valuta van de werkruimte wijzigen',
    confirmCurrency: 'Valuta en land bevestigen',
    confirmDescription: 'Je bankrekening moet dezelfde valuta hebben als je werkruimte.',
    findCountry: 'Zoek een land',
    whereIsYourBank: 'In welk land is je bankrekening?',
};
