/*
 * Builds the Spanish text for merging one account into another, from entering the second login and
 * its magic code to success or refusal. Callers pick the entry for the outcome and pass the
 * address or link it needs. Messages with markup go through the html tag, while the two step
 * descriptions are plain strings. The mergeFailure and mergeSuccess paragraphs carry their own
 * muted, centred wrapper; the messages under results do not.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Entiendo que esto no se puede deshacer.',
        // login is the account that receives the other one's chats, expenses and workspaces.
        description: ({login}) =>
            `Introduce el inicio de sesión de la cuenta que quieres combinar con ${login}. Sus chats, gastos y espacios de trabajo vendrán con ella, y podrás entrar con cualquiera de los dos.`,
    },
    accountValidate: {
        // Here login is where the magic code went, so it names the account whose ownership is
        // being proved, unlike login in accountDetails.
        description: ({login}) => `Introduce el código mágico que hemos enviado a ${login}. Así sabemos que la cuenta es tuya.`,
        errors: {
            fallback: 'Algo ha ido mal. Inténtalo de nuevo más tarde.',
            incorrectMagicCode: 'Código mágico incorrecto o no válido. Inténtalo de nuevo o solicita otro código.',
        },
    },
    mergeAccount: 'Combinar cuentas',
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>No puedes combinar <strong>${email}</strong> con otras cuentas porque está bloqueada. Ponte <dovetta-link>en contacto con Dovetta</dovetta-link> para recibir ayuda.</centered-text></muted-text>`,
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>No puedes combinar <strong>${email}</strong> con otras cuentas porque el administrador de tu dominio la ha establecido como tu inicio de sesión principal. Combina otras cuentas con ella.</centered-text></muted-text>`,
    // The controlling domain is cut from the address: 'ana@dominio' splits into 'ana' and
    // 'dominio', and the second part is shown. Without an @ there is no second part, so the
    // fallback keeps the word undefined out of the text.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>No puedes combinar <strong>${email}</strong> porque está controlada por <strong>${email.split('@')[1] ?? ''}</strong>. Ponte <dovetta-link>en contacto con Dovetta</dovetta-link> para recibir ayuda.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        // email must be the account that has 2FA turned on, since the reader is told to turn it
        // off there.
        description: ({email}) =>
            html`<muted-text><centered-text>No puedes combinar las cuentas porque <strong>${email}</strong> tiene activada la autenticación de dos factores (2FA). Desactiva la 2FA de <strong>${email}</strong> e inténtalo de nuevo.</centered-text></muted-text>`,
    },
    // contactMethodLink lands inside a quoted href, so it must be a complete link target.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>No puedes combinar las cuentas porque <strong>${email}</strong> no tiene una cuenta de Ledgerra. En su lugar, <a href="${contactMethodLink}">añádela como método de contacto</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // Direction matters: the data of from moves into to, and swapping them would name the
        // wrong surviving account.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Has combinado todos los datos de <strong>${from}</strong> con los de <strong>${to}</strong>. A partir de ahora, puedes usar cualquiera de los dos inicios de sesión para esta cuenta.</centered-text></muted-text>`,
    },
    results: {
        accountUnvalidated: ({email, confirmLink}) =>
            html`<a href="${confirmLink}">Confirma <strong>${email}</strong></a> antes de combinar otras cuentas con ella.`,
        failureTitle: 'No se pueden combinar estas cuentas',
        invoicing: ({email}) => html`No puedes combinar <strong>${email}</strong> porque es propietaria de una suscripción que se paga por factura.`,
        lumireader: ({email}) => html`No puedes combinar <strong>${email}</strong> aquí. Hazlo en la aplicación clásica.`,
        openClassic: 'Abrir la aplicación clásica',
        sameAccount: ({email}) => html`<strong>${email}</strong> ya pertenece a esta cuenta.`,
        singleSignOn: ({email}) => html`No puedes combinar <strong>${email}</strong> porque inicia sesión a través de una empresa.`,
        successTitle: '¡Cuentas combinadas!',
        tooManyAttempts: 'Ha habido demasiados intentos. Inténtalo de nuevo más tarde.',
    },
};
