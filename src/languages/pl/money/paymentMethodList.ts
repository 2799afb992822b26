/*
 * Labels payment methods in Polish by their kind, their last digits and their default or
 * unfinished state.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Z końcówką',
    // lastFour „1234” gives „Konto bankowe • 1234”.
    bankAccountLastFour: (lastFour) => `Konto bankowe • ${lastFour}`,
    cardLastFour: 'Karta z końcówką',
    personalBankAccount: 'Osobiste konto bankowe',
    businessBankAccount: 'Firmowe konto bankowe',
    debitCard: 'Karta debetowa',
    defaultPaymentMethod: 'Domyślne',
    unfinished: 'Niedokończone',
};
