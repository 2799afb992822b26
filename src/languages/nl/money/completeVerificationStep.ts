/*
 * Dutch texts for the last confirmation before a bank account is verified. Both statements have an
 * error that asks for exactly that statement, so keep each pair in step. The description announces
 * three small deposits, which prove who owns the account.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Ik verklaar dat de verstrekte gegevens waar en juist zijn',
    certifyTrueAndAccurateError: 'Verklaar dat de gegevens waar en juist zijn.',
    completeVerification: 'Verificatie voltooien',
    confirmAgreements: 'Bevestig de overeenkomsten hieronder.',
    confirmAgreementsDescription: 'Daarna krijgt je bankrekening drie kleine stortingen, waarmee je bevestigt dat de rekening van jou is.',
    isAuthorizedToUseBankAccount: 'Ik ben bevoegd deze zakelijke bankrekening te gebruiken voor zakelijke uitgaven',
    isAuthorizedToUseBankAccountError: 'Je moet een leidinggevende zijn die bevoegd is de zakelijke bankrekening te beheren.',
};
