/*
 * Spanish texts for the form that takes a magic code, then a two-factor or recovery code, with
 * labels for switching between the last two.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Código mágico incorrecto o no válido. Inténtalo de nuevo o solicita otro código.',
        pleaseFillMagicCode: 'Introduce tu código mágico.',
        pleaseFillTwoFactorAuth: 'Introduce tu código de autenticación de dos factores.',
    },
    magicCode: 'Código mágico',
    magicCodeNotReceived: '¿No has recibido un código mágico?',
    newCodeSent: '¡Nuevo código mágico enviado!',
    // Adds no unit of its own, so the caller passes the remaining time already formatted; a bare
    // 30 would read "en 30".
    requestNewCode: ({timeRemaining}) => `Solicitar otro código en ${timeRemaining}`,
    signIn: 'Iniciar sesión',
    twoFactorCode: 'Código de dos factores',
    useRecoveryCode: 'Usar un código de recuperación',
    useTwoFactorCode: 'Usar un código de dos factores',
    verify: 'Verificar',
};
