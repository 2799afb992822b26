/*
 * French texts for the last confirmations before a business bank account is verified. The two
 * statements to accept each have a matching error, and the description tells the user that three
 * small deposits will follow, which they use to confirm that the account is theirs.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Je certifie que les informations fournies sont exactes',
    certifyTrueAndAccurateError: 'Veuillez certifier que les informations sont exactes.',
    completeVerification: 'Terminer la vérification',
    confirmAgreements: 'Veuillez confirmer les accords ci-dessous.',
    confirmAgreementsDescription: 'Votre compte bancaire recevra ensuite trois petits dépôts, grâce auxquels vous confirmerez qu’il est à vous.',
    isAuthorizedToUseBankAccount: 'Je suis autorisé(e) à utiliser ce compte bancaire pour les dépenses de l’entreprise',
    isAuthorizedToUseBankAccountError: 'Vous devez être un responsable habilité à utiliser le compte bancaire de l’entreprise.',
};
