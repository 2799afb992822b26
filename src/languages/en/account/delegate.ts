/*
 * Words delegated access, where one member, the copilot, acts in the account of another. Two
 * lookups turn a role constant into its short name and its description, and the remaining
 * functions put a login or address into a sentence. Some functions take an object and others a
 * bare string, so callers have to match the form of the text they ask for.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';

/**
 * The noAccessMessage is indented to fit the source. dedent drops the outer line breaks and the
 * shared eight spaces, which leaves two lines with the break between them kept.
 */
export const delegate = {
    switchAccount: 'Switch accounts:',
    offlineTitle: "You're offline",
    offlinePrompt: 'You can switch accounts as soon as you have a connection again.',
    copilotDelegatedAccess: 'Copilot: Delegated access',
    copilotDelegatedAccessDescription: 'Allow other members to access your account.',
    addCopilot: 'Add copilot',
    membersCanAccessYourAccount: 'These members can access your account:',
    youCanAccessTheseAccounts: 'You can access these accounts:',
    // The default of an empty object lets this be called without arguments. A missing or unknown
    // role then falls through to the empty string instead of throwing.
    role: ({role}: {role?: string} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Full';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Limited';
            default:
                return '';
        }
    },
    genericError: 'Oops, something went wrong. Please try again.',
    onBehalfOfMessage: (delegator: string) => `on behalf of ${delegator}`,
    accessLevel: 'Access level',
    confirmCopilot: 'Check the details of your new copilot.',
    accessLevelDescription: 'Choose what your copilot may do. With either level they can read all of your chats and expenses.',
    // Matches the same two constants as role above. A new role needs a case in both functions, or
    // its name or description comes out empty.
    roleDescription: ({role}: {role?: string} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Allow another member to take all actions in your account, on your behalf. Includes chat, submissions, approvals, payments, settings updates, and more.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Allow another member to take most actions in your account, on your behalf. Excludes approvals, payments, rejections, and holds.';
            default:
                return '';
        }
    },
    removeCopilot: 'Remove copilot',
    removeCopilotConfirmation: 'Are you sure you want to remove this copilot?',
    changeAccessLevel: 'Change access level',
    makeSureItIsYou: "Confirm that it's you",
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod} to add a copilot. It should arrive within a minute or two.`,
    enterMagicCodeUpdate: ({contactMethod}: {contactMethod: string}) => `Please enter the magic code sent to ${contactMethod} to update your copilot.`,
    notAllowed: 'Not so fast...',
    noAccessMessage: dedent(`
        As a copilot, you don't have access to
        this page. Sorry!
    `),
    // Takes the owner's email as a bare string, not inside an object as enterMagicCode does.
    notAllowedMessage: (accountOwnerEmail: string) =>
        html`As a <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">copilot</a> for ${accountOwnerEmail}, you don't have permission to take this action. Sorry!`,
    accessEnded: (login: string) => `You can't access the account of ${login} any more. This is your own account again.`,
    copilotAccess: 'Copilot access',
};
