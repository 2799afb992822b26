/*
 * Supplies the German texts for letting another member act in an account and for switching between
 * accounts. Two functions turn the same role constants into a short label and a longer
 * explanation, so both must be kept in step. Other functions insert an address or name into a
 * sentence, and the refusal messages cover both a page and a single action.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Konto wechseln:',
    offlineTitle: 'Du bist offline',
    offlinePrompt: 'Du kannst das Konto wechseln, sobald du wieder eine Verbindung hast.',
    copilotDelegatedAccess: 'Copilot: Delegierter Zugriff',
    copilotDelegatedAccessDescription: 'Erlaube anderen Mitgliedern den Zugriff auf dein Konto.',
    addCopilot: 'Copilot hinzufügen',
    membersCanAccessYourAccount: 'Diese Mitglieder haben Zugriff auf dein Konto:',
    youCanAccessTheseAccounts: 'Du hast Zugriff auf diese Konten:',
    // The default of {} lets this be called with no argument; role is then undefined and the
    // result is an empty string.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Vollständig';
            // SUBMITTER reads "Begrenzt", which matches the exclusions listed for the same role in
            // roleDescription.
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Begrenzt';
            // An unknown role yields an empty string instead of an error, so a newly added role
            // would appear without a label until it gets a case here.
            default:
                return '';
        }
    },
    genericError: 'Hoppla, etwas ist schiefgelaufen. Bitte versuche es erneut.',
    // A lower-case fragment for use inside or after other text; it takes the name as a plain
    // argument, not in an object.
    onBehalfOfMessage: (delegator) => `im Namen von ${delegator}`,
    accessLevel: 'Zugriffsebene',
    confirmCopilot: 'Prüfe die Angaben zu deinem neuen Copiloten.',
    accessLevelDescription: 'Wähle aus, was dein Copilot tun darf. Auf beiden Ebenen kann er alle deine Chats und Ausgaben lesen.',
    // Takes the same cases as role, so a new role needs an entry in both switches.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Erlaube einem anderen Mitglied, in deinem Namen alle Aktionen in deinem Konto auszuführen. Dazu gehören Chats, Einreichungen, Genehmigungen, Zahlungen, Änderungen an Einstellungen und mehr.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Erlaube einem anderen Mitglied, in deinem Namen die meisten Aktionen in deinem Konto auszuführen. Ausgenommen sind Genehmigungen, Zahlungen, Ablehnungen und Zurückstellungen.';
            default:
                return '';
        }
    },
    removeCopilot: 'Copilot entfernen',
    removeCopilotConfirmation: 'Möchtest du diesen Copiloten wirklich entfernen?',
    changeAccessLevel: 'Zugriffsebene ändern',
    makeSureItIsYou: 'Bestätige, dass du es bist',
    enterMagicCode: ({contactMethod}) =>
        `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde, um einen Copiloten hinzuzufügen. Er sollte in ein bis zwei Minuten ankommen.`,
    // Differs from enterMagicCode in its purpose, updating an existing copilot instead of adding
    // one, and leaves out the remark about the waiting time.
    enterMagicCodeUpdate: ({contactMethod}) => `Bitte gib den Magic-Code ein, der an ${contactMethod} gesendet wurde, um deinen Copiloten zu aktualisieren.`,
    notAllowed: 'Nicht so schnell …',
    noAccessMessage: dedent(`
        Als Copilot hast du keinen Zugriff auf
        diese Seite. Entschuldigung!
    `),
    // Receives the address of the account being acted for, not that of the copilot reading the
    // message.
    notAllowedMessage: (accountOwnerEmail) =>
        html`Als <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">Copilot</a> für ${accountOwnerEmail} hast du keine Berechtigung für diese Aktion. Entschuldigung!`,
    // The login belongs to the account that was left; the second sentence tells the reader that
    // they are back in their own.
    accessEnded: (login: string) => `Du hast keinen Zugriff mehr auf das Konto von ${login}. Das hier ist wieder dein eigenes Konto.`,
    copilotAccess: 'Copilot-Zugriff',
};
