/*
 * Supplies the Polish prompts for adding a personal bank account, together with the notice for a
 * country that isn't supported yet and the success text; every entry is a fixed string.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: 'Jakie są numery konta?',
    accountHolder: 'Czyje to konto?',
    accountType: 'Jaki to rodzaj konta?',
    bankInformation: 'Który to bank?',
    chooseCountry: 'Wybierz inny kraj',
    notSupported: 'Konta w tym kraju nie są jeszcze obsługiwane.',
    whereIsYourBank: 'Gdzie znajduje się Twoje konto bankowe?',
    successTitle: 'Dodano osobiste konto bankowe!',
    successMessage: 'Gratulacje, Twoje konto bankowe jest skonfigurowane i gotowe do otrzymywania zwrotów.',
};
