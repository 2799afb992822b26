/*
 * Spanish texts for the step in which a member certifies the details given and confirms the right
 * to use the company's bank account. Both statements have a matching error text under the same key
 * with `Error` added.
 */
import type {TranslationTable} from '../../types';

/**
 * Typed by the shared table's entry, so keys and value shapes are checked against it.
 */
export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Certifico que la información proporcionada es verdadera y exacta',
    certifyTrueAndAccurateError: 'Certifica que la información es verdadera y exacta.',
    completeVerification: 'Completar la verificación',
    confirmAgreements: 'Confirma los siguientes acuerdos.',
    confirmAgreementsDescription: 'Después, tu cuenta bancaria recibirá tres pequeños depósitos con los que confirmarás que es tuya.',
    isAuthorizedToUseBankAccount: 'Tengo autorización para usar esta cuenta bancaria de la empresa para gastos de la empresa',
    isAuthorizedToUseBankAccountError: 'Debes ser un directivo con autorización para operar la cuenta bancaria de la empresa.',
};
