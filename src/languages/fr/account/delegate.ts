/*
 * French texts for copilots, members who act in the account of another: switching accounts,
 * adding, changing or removing a copilot, and being refused an action. role and roleDescription
 * switch on the same CONST.DELEGATE_ROLE values, one for the short name of an access level and one
 * for what it permits, so a new level needs a case in both.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Changer de compte :',
    offlineTitle: 'Vous êtes hors ligne',
    offlinePrompt: 'Vous pourrez changer de compte dès que vous aurez de nouveau une connexion.',
    copilotDelegatedAccess: 'Copilot : accès délégué',
    copilotDelegatedAccessDescription: 'Autorisez d’autres membres à accéder à votre compte.',
    addCopilot: 'Ajouter un copilote',
    membersCanAccessYourAccount: 'Ces membres peuvent accéder à votre compte :',
    youCanAccessTheseAccounts: 'Vous pouvez accéder à ces comptes :',
    // The default {} allows a call without an argument; role is then undefined and ends in the
    // default case. A null argument doesn't trigger that default and would throw when
    // destructured.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Complet';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Limité';
            // An absent or unknown role gives an empty string instead of an error, so a level
            // without a case simply shows no name.
            default:
                return '';
        }
    },
    genericError: 'Un problème est survenu. Veuillez réessayer.',
    // A fragment in lower case without a full stop, meant to continue other text.
    onBehalfOfMessage: (delegator) => `au nom de ${delegator}`,
    accessLevel: 'Niveau d’accès',
    confirmCopilot: 'Vérifiez les détails de votre nouveau copilote.',
    accessLevelDescription: 'Choisissez ce que votre copilote peut faire. Dans les deux cas, il peut lire toutes vos discussions et vos dépenses.',
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Autorisez un autre membre à tout faire dans votre compte, en votre nom. Cela comprend les discussions, les envois, les approbations, les paiements, les changements de paramètres et plus encore.';
            // The exclusions are written out by hand, so a change in what this role may do has to
            // be carried over here.
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Autorisez un autre membre à faire presque tout dans votre compte, en votre nom. Cela exclut les approbations, les paiements, les rejets et les suspensions.';
            default:
                return '';
        }
    },
    removeCopilot: 'Retirer le copilote',
    removeCopilotConfirmation: 'Voulez-vous vraiment retirer ce copilote ?',
    changeAccessLevel: 'Changer le niveau d’accès',
    makeSureItIsYou: 'Confirmez que c’est bien vous',
    enterMagicCode: ({contactMethod}) =>
        `Saisissez le code magique envoyé à ${contactMethod} pour ajouter un copilote. Il devrait arriver d’ici une à deux minutes.`,
    // The same step as enterMagicCode, but for a copilot who already exists and whose access
    // changes.
    enterMagicCodeUpdate: ({contactMethod}) => `Saisissez le code magique envoyé à ${contactMethod} pour mettre à jour votre copilote.`,
    notAllowed: 'Pas si vite...',
    noAccessMessage: dedent(`
        En tant que copilote, vous n’avez pas accès à
        cette page. Désolé !
    `),
    // Takes the email as a bare string, not inside an object as the magic code texts do.
    notAllowedMessage: (accountOwnerEmail) =>
        html`En tant que <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">copilote</a> pour ${accountOwnerEmail}, vous n’avez pas l’autorisation d’effectuer cette action. Désolé !`,
    // login names the account that was lost, not the one the user is back in.
    accessEnded: (login: string) => `Vous n’avez plus accès au compte de ${login}. Vous êtes de retour dans votre propre compte.`,
    copilotAccess: 'Accès Copilot',
};
