/*
 * Italian texts for adding a personal bank account, from the choice of country and bank to the
 * success message. The entries are constant strings, with questions used as titles for the details
 * asked for.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: 'Quali sono i numeri del conto?',
    accountHolder: 'Di chi è il conto?',
    accountType: 'Che tipo di conto è?',
    bankInformation: 'Che banca è?',
    chooseCountry: 'Scegli un altro paese',
    notSupported: 'I conti di questo paese non sono ancora supportati.',
    whereIsYourBank: 'Dove si trova il tuo conto bancario?',
    successTitle: 'Conto bancario personale aggiunto!',
    successMessage: 'Complimenti, il tuo conto bancario è configurato e pronto a ricevere rimborsi.',
};
