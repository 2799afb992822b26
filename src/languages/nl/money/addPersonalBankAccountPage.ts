/*
 * Dutch texts for adding a personal bank account, from country and bank to holder and account
 * numbers. They are fixed questions and messages without parameters, ending with the notice that
 * the account can receive repayments.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: 'Wat zijn de nummers van de rekening?',
    accountHolder: 'Van wie is de rekening?',
    accountType: 'Wat voor rekening is het?',
    bankInformation: 'Welke bank is het?',
    chooseCountry: 'Een ander land kiezen',
    notSupported: 'Rekeningen in dit land worden nog niet ondersteund.',
    whereIsYourBank: 'In welk land is je bankrekening?',
    successTitle: 'Persoonlijke bankrekening toegevoegd!',
    successMessage: 'Gefeliciteerd, je bankrekening is ingesteld en klaar om terugbetalingen te ontvangen.',
};
