/*
 * Spanish texts for failures around signing in, linked logins, copilots and codes. Similar
 * messages differ in what the user should do next: codeExpired and tooManyWrongCodes ask for a new
 * code, tooManyTries asks for an hour's wait, and setUpElsewhere sends the user back because newer
 * codes have replaced these. Keep that advice when rewording.
 */
import type {TranslationTable} from '../../types';

export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod: 'No se puede añadir este método de contacto. Si tienes otra cuenta con él, combina las dos cuentas en Seguridad.',
    cannotBeCopilot: 'Esta persona no puede ser tu copiloto.',
    cannotUnlink: 'No se puede desvincular este inicio de sesión.',
    codeExpired: 'Este código mágico ha caducado. Solicita uno nuevo.',
    loginTaken: 'Ya hay una cuenta con estos datos. Vuelve atrás e inicia sesión.',
    needsSingleSignOn: 'Inicia sesión con el inicio de sesión único.',
    noLongerCopilot: 'Esta persona ya no es tu copiloto.',
    setUpElsewhere: 'Has vuelto a empezar en otro dispositivo, así que estos códigos ya no sirven. Vuelve atrás para obtener otros nuevos.',
    signInFailed: 'No se ha podido iniciar sesión. Inténtalo de nuevo.',
    tooManyTries: 'Demasiados códigos incorrectos. Inténtalo de nuevo dentro de una hora.',
    tooManyWrongCodes: 'Demasiados códigos incorrectos. Solicita uno nuevo.',
    unknownLogin: 'No hemos encontrado ninguna cuenta con estos datos.',
    wrongTwoFactorCode: 'El código de dos factores no es correcto. Inténtalo de nuevo.',
};
