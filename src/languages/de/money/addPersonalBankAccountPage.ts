/*
 * Fixed German strings for adding a personal bank account: questions about the country, the bank,
 * the account and its holder, a notice for countries not yet supported and the closing success
 * message.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: 'Wie lauten die Kontodaten?',
    accountHolder: 'Wem gehört das Konto?',
    accountType: 'Was für ein Konto ist es?',
    bankInformation: 'Welche Bank ist es?',
    chooseCountry: 'Anderes Land auswählen',
    notSupported: 'Konten in diesem Land werden noch nicht unterstützt.',
    whereIsYourBank: 'Wo ist dein Bankkonto?',
    successTitle: 'Persönliches Bankkonto hinzugefügt!',
    successMessage: 'Glückwunsch, dein Bankkonto ist eingerichtet und bereit für Erstattungen.',
};
