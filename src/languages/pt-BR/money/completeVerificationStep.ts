/*
 * Covers the last confirmation before a business bank account is verified. Both statements have a
 * partner key ending in Error that asks for the missing consent. The description promises three
 * small deposits, a number that connectBankAccountStep repeats and must share.
 */
import type {TranslationTable} from '../../types';

export const completeVerificationStep: TranslationTable['completeVerificationStep'] = {
    certifyTrueAndAccurate: 'Certifico que as informações fornecidas são verdadeiras e corretas',
    certifyTrueAndAccurateError: 'Certifique que as informações são verdadeiras e corretas.',
    completeVerification: 'Concluir verificação',
    confirmAgreements: 'Confirme as declarações abaixo.',
    confirmAgreementsDescription: 'Depois, sua conta bancária recebe três pequenos depósitos, com os quais você confirma que ela é sua.',
    isAuthorizedToUseBankAccount: 'Tenho autorização para usar esta conta bancária empresarial para gastos da empresa',
    isAuthorizedToUseBankAccountError: 'Você precisa ser um responsável legal com autorização para movimentar a conta bancária empresarial.',
};
