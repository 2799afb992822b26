/*
 * Supplies the Polish texts that close a bank account verification: two statements to confirm, an
 * error for each, and the notice that three small deposits will follow to prove that the account
 * belongs to the user.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Potwierdzam, że podane informacje są prawdziwe i dokładne',
    certifyTrueAndAccurateError: 'Potwierdź, że informacje są prawdziwe i dokładne.',
    completeVerification: 'Zakończ weryfikację',
    confirmAgreements: 'Potwierdź poniższe zgody.',
    confirmAgreementsDescription: 'Na Twoje konto bankowe trafią potem trzy małe wpłaty, którymi potwierdzisz, że należy do Ciebie.',
    isAuthorizedToUseBankAccount: 'Mam uprawnienia do używania tego firmowego konta bankowego na wydatki firmowe',
    isAuthorizedToUseBankAccountError: 'Musisz być osobą zarządzającą, uprawnioną do obsługi firmowego konta bankowego.',
};
