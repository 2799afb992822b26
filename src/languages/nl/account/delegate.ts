/*
 * Supplies the Dutch texts for giving other members access to an account and for acting in
 * somebody else's. Access levels are turned into a short name and a longer description by two
 * functions that switch on the same constants. Other texts cover switching accounts, the codes
 * that confirm a change, and the messages shown when an action is refused or access has ended.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The names that role returns, Volledig and Beperkt, come back in accessLevelDescription as
 * Volledige and Beperkte, so a renamed level has to be changed there too.
 */
export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Wisselen van account:',
    offlineTitle: 'Je bent offline',
    offlinePrompt: 'Je kunt van account wisselen zodra je weer verbinding hebt.',
    copilotDelegatedAccess: 'Copilot: gedelegeerde toegang',
    copilotDelegatedAccessDescription: 'Geef andere leden toegang tot je account.',
    addCopilot: 'Copilot toevoegen',
    membersCanAccessYourAccount: 'Deze leden hebben toegang tot je account:',
    youCanAccessTheseAccounts: 'Je hebt toegang tot deze accounts:',
    // The default {} lets the function be called without an argument, where taking role out of
    // undefined would throw.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Volledig';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Beperkt';
            // A missing or unknown role gives an empty string, so the caller shows no name instead
            // of a wrong one.
            default:
                return '';
        }
    },
    genericError: 'Oeps, er is iets misgegaan. Probeer het opnieuw.',
    // Takes the delegator as a bare value, not in an object, and starts in lower case to continue
    // a line.
    onBehalfOfMessage: (delegator) => `namens ${delegator}`,
    accessLevel: 'Toegangsniveau',
    confirmCopilot: 'Controleer de gegevens van je nieuwe copilot.',
    accessLevelDescription:
        'Kies hieronder een toegangsniveau. Zowel Volledige als Beperkte toegang geven copilots de mogelijkheid om alle gesprekken en uitgaven te bekijken.',
    // Has the same cases as role above; a new access level needs a branch in both, or its name or
    // description stays empty.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Sta een ander lid toe om alle acties in jouw account namens jou uit te voeren. Inclusief chatten, indienen, goedkeuren, betalingen, het bijwerken van instellingen en meer.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Sta een ander lid toe om de meeste acties in je account uit te voeren, namens jou. Goedkeuringen, betalingen, afwijzingen en blokkeringen zijn uitgesloten.';
            default:
                return '';
        }
    },
    removeCopilot: 'Copilot verwijderen',
    removeCopilotConfirmation: 'Weet je zeker dat je deze copilot wilt verwijderen?',
    changeAccessLevel: 'Toegangsniveau wijzigen',
    makeSureItIsYou: 'Bevestig dat jij het bent',
    enterMagicCode: ({contactMethod}) =>
        `Voer de magische code in die naar ${contactMethod} is gestuurd om een copilot toe te voegen. Deze zou binnen een minuut of twee moeten aankomen.`,
    // Used for changing an existing delegate, where enterMagicCode is worded for adding a new one.
    enterMagicCodeUpdate: ({contactMethod}) => `Voer de magische code in die naar ${contactMethod} is gestuurd om je copilot bij te werken.`,
    notAllowed: 'Niet zo snel...',
    noAccessMessage: dedent(`
        Als copiloot heb je geen toegang tot
        deze pagina. Sorry!
    `),
    // Takes the owner's address as a bare value and links the word for the delegate to a help
    // article.
    notAllowedMessage: (accountOwnerEmail) =>
        html`Als <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">copilot</a> voor ${accountOwnerEmail} heb je geen toestemming om deze actie uit te voeren. Sorry!`,
    // Here login is the account that was left, not the user's own.
    accessEnded: (login: string) => `Je hebt geen toegang meer tot het account van ${login}. Je bent weer in je eigen account.`,
    copilotAccess: 'Copilot-toegang',
};
