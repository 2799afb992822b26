/*
 * Collects the Brazilian Portuguese messages for refused sign-ins, codes, logins and copilot
 * changes. Each is a fixed string that states the problem, and many add the next step.
 */
import type {TranslationTable} from '../../types';

/**
 * tooManyTries and tooManyWrongCodes open alike but advise differently: the first asks for an
 * hour's wait, the second for a new code.
 */
export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod: 'Este método de contato não pode ser adicionado. Se você tem outra conta com ele, mescle as duas contas em Segurança.',
    cannotBeCopilot: 'Esta pessoa não pode ser seu copiloto.',
    cannotUnlink: 'Este login não pode ser desvinculado.',
    codeExpired: 'Este código mágico expirou. Solicite um novo.',
    loginTaken: 'Já existe uma conta com este login. Volte e entre.',
    needsSingleSignOn: 'Entre com o login único.',
    noLongerCopilot: 'Esta pessoa não é mais seu copiloto.',
    setUpElsewhere: 'Você recomeçou em outro dispositivo, então estes códigos não valem mais. Volte para receber novos.',
    signInFailed: 'Não foi possível entrar. Tente novamente.',
    tooManyTries: 'Muitos códigos incorretos. Tente novamente em uma hora.',
    tooManyWrongCodes: 'Muitos códigos incorretos. Solicite um novo.',
    unknownLogin: 'Não encontramos uma conta com este login.',
    wrongTwoFactorCode: 'Código de duas etapas incorreto. Tente novamente.',
};
