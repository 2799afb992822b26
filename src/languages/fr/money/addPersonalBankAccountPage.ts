/*
 * French questions and messages for adding a personal bank account: its country, bank, type,
 * holder and numbers. One message covers countries whose accounts are not supported yet, and the
 * success text says that the account can receive reimbursements.
 */
import type {TranslationTable} from '../../types';

export const addPersonalBankAccountPage: TranslationTable['addPersonalBankAccountPage'] = {
    accountDetails: 'Quels sont les numéros du compte ?',
    accountHolder: 'À qui appartient le compte ?',
    accountType: 'De quel type de compte s’agit-il ?',
    bankInformation: 'De quelle banque s’agit-il ?',
    chooseCountry: 'Choisir un autre pays',
    notSupported: 'Les comptes de ce pays ne sont pas encore pris en charge.',
    whereIsYourBank: 'Où se trouve votre compte bancaire ?',
    successTitle: 'Compte bancaire personnel ajouté !',
    successMessage: 'Félicitations, votre compte bancaire est prêt à recevoir des remboursements.',
};
