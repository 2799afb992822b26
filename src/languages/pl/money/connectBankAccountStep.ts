/*
 * Covers in Polish the step where a user proves that a bank account is theirs by entering the
 * amounts of three small transactions, along with texts for two-factor setup and for a question
 * from the bank.
 */
import type {TranslationTable} from '../../types';

export const connectBankAccountStep: TranslationTable['connectBankAccountStep'] = {
    connectBankAccount: 'Połącz konto bankowe',
    description: 'Wysłaliśmy na Twoje konto bankowe trzy małe transakcje. Powinny dotrzeć w ciągu dwóch dni roboczych.',
    descriptionCTA: 'Wprowadź poniżej kwotę każdej z nich, na przykład 1.51.',
    enable2FAText: 'Twoje konto bankowe jest bezpieczniejsze, gdy do logowania nie wystarcza sam kod z e-maila. Skonfiguruj uwierzytelnianie dwuskładnikowe.',
    enable2FATitle: 'Chroń swoje konto',
    // day is inserted unchanged, so the caller has to format it for display first.
    expectedBy: (day) => `Spodziewane do: ${day}.`,
    finishInChatMessage: 'Bank ma pytanie dotyczące Twojego konta. Dovetta pomoże Ci na nie odpowiedzieć.',
    secureYourAccount: 'Zabezpiecz swoje konto',
    validateButtonText: 'Zweryfikuj',
    validationInputLabel: 'Transakcja',
    wrongAmounts: 'To nie są kwoty trzech wpłat. Porównaj je ze swoim wyciągiem.',
};
