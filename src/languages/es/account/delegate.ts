/*
 * Supplies the Spanish texts for letting other members act in one's account and for switching
 * between accounts. Access levels are matched against shared role constants, giving a short name
 * in one function and a full description in another. Some functions take an object and others a
 * bare string, so check the signature before calling.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Cambiar de cuenta:',
    offlineTitle: 'No tienes conexión',
    offlinePrompt: 'Podrás cambiar de cuenta en cuanto vuelvas a tener conexión.',
    copilotDelegatedAccess: 'Copiloto: acceso delegado',
    copilotDelegatedAccessDescription: 'Permite que otros miembros accedan a tu cuenta.',
    addCopilot: 'Añadir copiloto',
    membersCanAccessYourAccount: 'Estos miembros pueden acceder a tu cuenta:',
    youCanAccessTheseAccounts: 'Puedes acceder a estas cuentas:',
    // The default argument allows a call with nothing at all; the role is then undefined and the
    // result is an empty string.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Completo';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Limitado';
            default:
                return '';
        }
    },
    genericError: '¡Vaya! Algo ha ido mal. Inténtalo de nuevo.',
    // Takes the delegator as a plain string and starts in lower case, so it can continue a line.
    onBehalfOfMessage: (delegator) => `en nombre de ${delegator}`,
    accessLevel: 'Nivel de acceso',
    confirmCopilot: 'Comprueba los datos de tu nuevo copiloto.',
    accessLevelDescription: 'Elige lo que puede hacer tu copiloto. Con cualquiera de los niveles podrá leer todos tus chats y gastos.',
    // Must cover the same roles as the short name above. A role added to just one of them would
    // show a name without a description, or the reverse.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Permite que otro miembro realice todas las acciones en tu cuenta, en tu nombre. Incluye chat, envíos, aprobaciones, pagos, cambios de configuración y más.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Permite que otro miembro realice la mayoría de las acciones en tu cuenta, en tu nombre. Excluye aprobaciones, pagos, rechazos y retenciones.';
            // An unknown or missing role gives empty text rather than an error.
            default:
                return '';
        }
    },
    removeCopilot: 'Quitar copiloto',
    removeCopilotConfirmation: '¿Seguro que quieres quitar a este copiloto?',
    changeAccessLevel: 'Cambiar nivel de acceso',
    makeSureItIsYou: 'Confirma que eres tú',
    // For adding a copilot; the next entry is for changing the access level of an existing one.
    enterMagicCode: ({contactMethod}) => `Introduce el código mágico enviado a ${contactMethod} para añadir un copiloto. Debería llegar en uno o dos minutos.`,
    enterMagicCodeUpdate: ({contactMethod}) => `Introduce el código mágico enviado a ${contactMethod} para actualizar el nivel de acceso de tu copiloto.`,
    notAllowed: 'No tan rápido...',
    noAccessMessage: 'Como copiloto, no tienes acceso a esta página. ¡Lo sentimos!',
    // The argument is the email of the account's owner, not of the copilot who is reading the
    // message.
    notAllowedMessage: (accountOwnerEmail) =>
        html`Como <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">copiloto</a> de ${accountOwnerEmail}, no tienes permiso para realizar esta acción. ¡Lo sentimos!`,
    // Names the account that was left, since the user is back in their own by the time they read
    // this.
    accessEnded: (login: string) => `Ya no tienes acceso a la cuenta de ${login}. Vuelves a estar en tu propia cuenta.`,
    copilotAccess: 'Acceso de copiloto',
};
