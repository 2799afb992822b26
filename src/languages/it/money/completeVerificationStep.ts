/*
 * Italian texts for confirming the agreements and starting the check of a bank account. The two
 * statements to accept have matching error texts, and the description announces the three small
 * deposits that prove ownership.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Certifico che le informazioni fornite sono vere e accurate',
    certifyTrueAndAccurateError: 'Certifica che le informazioni sono vere e accurate.',
    completeVerification: 'Completa verifica',
    confirmAgreements: 'Conferma gli accordi qui sotto.',
    confirmAgreementsDescription: 'Poi il tuo conto bancario riceve tre piccoli accrediti, con cui confermi che è tuo.',
    isAuthorizedToUseBankAccount: "Ho l'autorizzazione a usare questo conto bancario aziendale per le spese dell'azienda",
    isAuthorizedToUseBankAccountError: 'Devi essere un dirigente con potere di controllo, autorizzato a gestire il conto bancario aziendale.',
};
