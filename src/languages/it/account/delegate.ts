/*
 * Holds the Italian texts for copilots, members who may act in someone else's account. They cover
 * both sides: the owner who adds, changes or removes a copilot and confirms it with a magic code,
 * and the copilot who switches accounts and meets pages or actions that are refused. The role
 * decides between two labels and two matching descriptions.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Cambia account:',
    offlineTitle: 'Sei offline',
    offlinePrompt: 'Potrai cambiare account appena avrai di nuovo una connessione.',
    copilotDelegatedAccess: 'Copilot: accesso delegato',
    copilotDelegatedAccessDescription: 'Consenti ad altri membri di accedere al tuo account.',
    addCopilot: 'Aggiungi copilot',
    membersCanAccessYourAccount: 'Questi membri possono accedere al tuo account:',
    youCanAccessTheseAccounts: 'Puoi accedere a questi account:',
    // The default {} allows a call without an argument, which would otherwise throw while
    // destructuring. The role is then undefined and ends in the default case.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Completo';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Limitato';
            // An absent or unknown role gives an empty string, so the result can always be used as
            // text.
            default:
                return '';
        }
    },
    genericError: 'Ops, qualcosa è andato storto. Riprova.',
    // Takes the delegator as a bare string, unlike role and enterMagicCode, which take an object.
    onBehalfOfMessage: (delegator) => `per conto di ${delegator}`,
    accessLevel: 'Livello di accesso',
    confirmCopilot: 'Controlla i dettagli del tuo nuovo copilot.',
    accessLevelDescription: 'Scegli che cosa può fare il tuo copilot. Con entrambi i livelli può leggere tutte le tue chat e le tue spese.',
    // Uses the same cases as role, so that label and explanation belong together. A new role needs
    // a case in both, or it shows up as empty text.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Consenti a un altro membro di eseguire tutte le azioni nel tuo account, per tuo conto. Comprende chat, invii, approvazioni, pagamenti, modifiche alle impostazioni e altro.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Consenti a un altro membro di eseguire la maggior parte delle azioni nel tuo account, per tuo conto. Sono esclusi approvazioni, pagamenti, rifiuti e messe in attesa.';
            default:
                return '';
        }
    },
    removeCopilot: 'Rimuovi copilot',
    removeCopilotConfirmation: 'Vuoi davvero rimuovere questo copilot?',
    changeAccessLevel: 'Cambia livello di accesso',
    makeSureItIsYou: 'Conferma che sei tu',
    // The contact method is where the code was sent, not the copilot being added. The update text
    // below uses it in the same way.
    enterMagicCode: ({contactMethod}) =>
        `Per aggiungere un copilot, inserisci il codice magico inviato a ${contactMethod}. Dovrebbe arrivare entro uno o due minuti.`,
    enterMagicCodeUpdate: ({contactMethod}) => `Per aggiornare il tuo copilot, inserisci il codice magico inviato a ${contactMethod}.`,
    notAllowed: 'Non così in fretta...',
    noAccessMessage: dedent(`
        Come copilot, non hai accesso a
        questa pagina. Spiacenti!
    `),
    // The owner's email is a bare string, and html encodes it together with the link address. The
    // anchor remains markup because it is in the literal part of the template.
    notAllowedMessage: (accountOwnerEmail) =>
        html`Come <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">copilot</a> per ${accountOwnerEmail}, non hai l'autorizzazione per eseguire questa azione. Spiacenti!`,
    accessEnded: (login: string) => `Non hai più accesso all'account di ${login}. Sei di nuovo nel tuo account.`,
    copilotAccess: 'Accesso copilot',
};
