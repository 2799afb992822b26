/*
 * German wording for the last confirmations before a business bank account is tested with small
 * deposits. Both statements have an error text of their own, whose key adds "Error" to the
 * statement's key. The description promises three deposits, the number that connectBankAccountStep
 * also speaks of, so the two must agree.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Ich bestätige, dass die gemachten Angaben wahr und richtig sind',
    certifyTrueAndAccurateError: 'Bitte bestätige, dass die Angaben wahr und richtig sind.',
    completeVerification: 'Verifizierung abschließen',
    confirmAgreements: 'Bitte bestätige die Vereinbarungen unten.',
    confirmAgreementsDescription: 'Danach erhält dein Bankkonto drei kleine Einzahlungen, mit denen du bestätigst, dass es dir gehört.',
    isAuthorizedToUseBankAccount: 'Ich bin berechtigt, dieses Geschäftskonto für geschäftliche Ausgaben zu verwenden',
    isAuthorizedToUseBankAccountError: 'Du musst eine leitende Funktion haben und berechtigt sein, das Geschäftskonto zu führen.',
};
