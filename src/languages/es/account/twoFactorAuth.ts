/*
 * Covers two-factor authentication in Spanish, from setup to turning it off. The setup texts deal
 * with saving recovery codes, scanning a code or typing a key, and entering six digits. Other
 * entries describe the enabled and disabled states, and the cases where a second code is required
 * before the reader can go on.
 */
import type {TranslationTable} from '../../types';

/**
 * The recovery texts rest on two rules: a code works once, and the codes are not shown again. That
 * is why copyCodesFirst asks for a copy or download before continuing. downloadFileName is a file
 * name, not prose, and has no accents, spaces or extension.
 */
export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Autenticación de dos factores',
    disableTwoFactorAuth: 'Desactivar la autenticación de dos factores',
    disabled: 'La autenticación de dos factores está desactivada',
    noAuthenticatorApp: 'Ya no necesitas una aplicación de autenticación para iniciar sesión en Ledgerra.',
    keepCodesSafe: 'Guarda bien estos códigos de recuperación',
    codesLoseAccess:
        'Si pierdes tu aplicación de autenticación, uno de estos códigos te permitirá iniciar sesión. Cada uno sirve una vez. Cópialos o descárgalos ahora: no volverás a verlos.',
    copy: 'Copiar',
    copyCodesFirst: 'Copia o descarga tus códigos antes de continuar.',
    downloadFileName: 'ledgerra-codigos-de-recuperacion',
    recoveryCodes: 'Códigos de recuperación',
    scanCode: 'Escanea este código con tu aplicación de autenticación',
    authenticatorAppSteps: 'Sirve cualquier aplicación de autenticación. Si no puedes escanear el código, escribe esta clave en la aplicación:',
    openAuthenticatorApp: 'Abre tu aplicación de autenticación',
    enterCode: 'Después, introduce las seis cifras que muestra la aplicación.',
    enabledTitle: 'La autenticación de dos factores está activada',
    enabledDescription: 'Cada vez que inicies sesión, te pediremos también un código de tu aplicación de autenticación.',
    successTitle: 'Tu cuenta está ahora más segura',
    enterCodeToDisable: 'Introduce un código de tu aplicación de autenticación para desactivar la autenticación de dos factores.',
    requiredTitle: 'Configura la autenticación de dos factores',
    requiredDescription: 'Tu cuenta debe estar protegida con un segundo código para que puedas continuar.',
    requiredByXero: 'Xero pide a quienes lo conectan a un espacio de trabajo que protejan su cuenta con un segundo código.',
    setUp: 'Configurar',
};
