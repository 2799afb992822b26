/*
 * Spanish texts for the sign-in page, from the welcome through the code steps to the side paths:
 * single sign-on, a new account and a login that was never confirmed. The functions name the login
 * concerned, so the user can spot a mistyped one.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'Gastos resueltos mientras chateas',
        body: 'Fotografía un recibo, envíalo y recibe tu reembolso. Habla de cada gasto en el propio gasto.',
    },
    getStarted: 'Empezar',
    welcome: 'Inicia sesión o crea una cuenta. Solo necesitas tu correo electrónico o número de teléfono.',
    checkInbox: 'Revisa tu correo',
    checkMessages: 'Revisa tus mensajes',
    // Says "a" before the login and does not mention email or text message, so one sentence serves
    // an address and a phone number alike.
    codeSent: ({login}) => `Hemos enviado un código mágico a ${login}. Debería llegarte en un momento.`,
    oneMoreStep: 'Un paso más',
    enterAuthenticatorCode: 'Introduce el código que muestra tu aplicación de autenticación.',
    enterRecoveryCode: 'Introduce uno de los códigos de recuperación que guardaste. Cada uno sirve una vez.',
    otherPageOpen: 'Estás iniciando sesión en otra página. Termina allí o ciérrala para continuar aquí.',
    deliveryFailure: 'No podemos comunicarnos contigo',
    singleSignOn: {
        title: 'Elige cómo iniciar sesión',
        description: 'Tu empresa ofrece el inicio de sesión único. También puedes usar un código mágico.',
        useSingleSignOn: 'Usar el inicio de sesión único',
        useMagicCode: 'Usar un código mágico',
        opening: 'Abriendo tu página de inicio de sesión único...',
    },
    signUp: {
        title: '¡Mucho gusto!',
        description: ({login}) => `${login} es nuevo aquí. Crea tu cuenta y ya puedes empezar.`,
        join: 'Crear cuenta',
    },
    unlink: {
        title: 'Ya casi está',
        // Both logins appear twice and must not be swapped. With A as login and B as primaryLogin
        // it says that A was added to B's account, then offers signing in with B or unlinking A.
        description: ({login, primaryLogin}) =>
            `${login} se añadió a la cuenta de ${primaryLogin}, pero nunca se confirmó. Inicia sesión con ${primaryLogin} o desvincula ${login} para usarlo por separado.`,
        unlink: 'Desvincular',
    },
};
