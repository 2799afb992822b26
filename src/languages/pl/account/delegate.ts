/*
 * Holds the Polish texts for delegated account access: switching accounts, granting a copilot a
 * level of access, and refusing actions a copilot may not take. Role names and role descriptions
 * come from two parallel switches over CONST.DELEGATE_ROLE, so a new role needs a case in both.
 * Other messages are plain strings or insert the login or address they are given.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'Przełącz konto:',
    offlineTitle: 'Jesteś offline',
    offlinePrompt: 'Możesz przełączyć konto, gdy tylko odzyskasz połączenie.',
    copilotDelegatedAccess: 'Copilot: Dostęp delegowany',
    copilotDelegatedAccessDescription: 'Zezwól innym członkom na dostęp do Twojego konta.',
    addCopilot: 'Dodaj kopilota',
    membersCanAccessYourAccount: 'Ci członkowie mają dostęp do Twojego konta:',
    youCanAccessTheseAccounts: 'Masz dostęp do tych kont:',
    // The default parameter lets this be called with no argument; role is then undefined and the
    // switch falls through to the empty string.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Pełny';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Ograniczone';
            // An unlisted role gives an empty label rather than throwing, so the gap shows up as
            // blank text.
            default:
                return '';
        }
    },
    genericError: 'Ups, coś poszło nie tak. Spróbuj ponownie.',
    onBehalfOfMessage: (delegator) => `w imieniu ${delegator}`,
    accessLevel: 'Poziom dostępu',
    confirmCopilot: 'Potwierdź swojego Copilota poniżej.',
    accessLevelDescription: 'Wybierz, co może robić Twój kopilot. Na obu poziomach może czytać wszystkie Twoje czaty i wydatki.',
    // Must stay in step with role above: the full level here covers approving and paying, while
    // the submitter level excludes approving, paying, rejecting and holding.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'Pozwól innemu członkowi wykonywać w Twoim imieniu wszystkie działania na Twoim koncie. Obejmuje to czat, składanie wniosków, zatwierdzanie, płatności, aktualizacje ustawień i więcej.';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'Pozwól innemu członkowi wykonywać w Twoim imieniu większość działań na Twoim koncie. Nie obejmuje to zatwierdzania, płatności, odrzucania i wstrzymywania.';
            default:
                return '';
        }
    },
    removeCopilot: 'Usuń Copilot',
    removeCopilotConfirmation: 'Czy na pewno chcesz usunąć tego kopilota?',
    changeAccessLevel: 'Zmień poziom dostępu',
    makeSureItIsYou: 'Potwierdź, że to Ty',
    enterMagicCode: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}, aby dodać współpilota. Powinien dotrzeć w ciągu minuty lub dwóch.`,
    enterMagicCodeUpdate: ({contactMethod}) => `Wprowadź magiczny kod wysłany na ${contactMethod}, aby zaktualizować swojego copilota.`,
    notAllowed: 'Nie tak szybko...',
    noAccessMessage: dedent(`
        Jako kopilot nie masz dostępu do
        tej strony. Przepraszamy!
    `),
    // accountOwnerEmail is positional, unlike the named parameters of the code prompts, and names
    // the account's owner, not the copilot who reads the message.
    notAllowedMessage: (accountOwnerEmail) =>
        html`Jako <a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">współpilot</a> użytkownika ${accountOwnerEmail} nie masz uprawnień do wykonania tej akcji. Przepraszamy!`,
    accessEnded: (login: string) => `Nie masz już dostępu do konta ${login}. Jesteś z powrotem na swoim koncie.`,
    copilotAccess: 'Dostęp do Copilot',
};
