/*
 * Holds the Brazilian Portuguese texts for signing in with a magic code, a two-factor code or a
 * recovery code, with errors for empty or wrong entries.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Código mágico incorreto ou inválido. Tente novamente ou solicite um novo código.',
        pleaseFillMagicCode: 'Insira seu código mágico.',
        pleaseFillTwoFactorAuth: 'Insira seu código de autenticação em duas etapas.',
    },
    magicCode: 'Código mágico',
    magicCodeNotReceived: 'Não recebeu um código mágico?',
    newCodeSent: 'Novo código mágico enviado!',
    // The time is inserted as given, without a unit, so it must arrive ready to read: "00:30"
    // gives "Solicite um novo código em 00:30".
    requestNewCode: ({timeRemaining}) => `Solicite um novo código em ${timeRemaining}`,
    signIn: 'Entrar',
    twoFactorCode: 'Código de duas etapas',
    useRecoveryCode: 'Usar um código de recuperação',
    useTwoFactorCode: 'Usar um código de duas etapas',
    verify: 'Verificar',
};
