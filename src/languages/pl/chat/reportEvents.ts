/*
 * Words the Polish event lines of reports, rooms and workspaces, mostly as impersonal past forms
 * that need no subject and no gender. Fixed events are plain strings, while events with data are
 * functions. Two helpers carry the shared patterns: quoted appends the earlier value, and
 * withAmount builds the functions for submitting and approving when the object is created.
 */
import type {TranslationTable} from '../../types';

/**
 * Brings its own leading space, so callers attach it directly to the preceding text. An undefined
 * or empty value yields nothing, which leaves the sentence complete without the parenthesis.
 */
const quoted = (value: string | undefined) => (value ? ` (wcześniej „${value}”)` : '');
/**
 * Takes the verb first and returns the function that later receives the amount.
 * withAmount("przesłano") turns "50 zł" into "przesłano 50 zł" and an empty amount into "przesłano
 * ten raport".
 */
const withAmount = (verb: string) => (amount: string) => (amount ? `${verb} ${amount}` : `${verb} ten raport`);

export const reportEvents: TranslationTable['reportEvents'] = {
    unknown: 'Zaktualizuj aplikację, aby zobaczyć tę wiadomość',
    updatedReport: 'zaktualizowano ten raport',
    updatedRoom: 'zaktualizowano ten pokój',
    updatedWorkspace: 'zaktualizowano przestrzeń roboczą',
    needsAnswer: 'ma do Ciebie pytanie',
    wroteMessage: 'Wiadomość',

    created: 'rozpoczęto ten czat',
    createdReport: 'utworzono ten raport',
    renamedReport: ({newName, oldName}) => `zmieniono nazwę tego raportu na „${newName}”${quoted(oldName)}`,
    submitted: withAmount('przesłano'),
    approved: withAmount('zatwierdzono'),
    approvedByRules: 'zatwierdzono zgodnie z regułami przestrzeni roboczej',
    // Cannot use withAmount, because the noun "zatwierdzenie" requires the genitive "tego raportu"
    // where that helper writes "ten raport".
    unapproved: (amount) => (amount ? `cofnięto zatwierdzenie ${amount}` : 'cofnięto zatwierdzenie tego raportu'),
    rejected: 'odrzucono ten raport',
    retracted: 'wycofano',
    reopened: 'otwarto ponownie',
    closed: 'zamknięto ten raport',
    changedType: 'zmieniono typ tego raportu',
    editedTask: 'edytowano to zadanie',

    changed: 'zmieniono',
    set: 'ustawiono',
    removed: 'wyczyszczono',
    taxAmount: 'Kwota podatku',
    taxRate: 'Stawka podatku',
    markedAsCash: 'oznaczono ten paragon jako gotówkę',
    dismissedViolation: 'zignorowano naruszenie',

    reimbursed: 'opłacono ten raport',
    requestedReimbursement: 'poproszono o zwrot kosztów',
    setUpReimbursement: 'skonfigurowano zwroty kosztów',
    requestedReimbursementSetup: 'poproszono o skonfigurowanie zwrotów kosztów',
    donated: 'przekazano darowiznę',
    deletedAccount: 'usunięto swoje konto',
    // The digits are optional. With "1234" the text names the account "z końcówką 1234"; without
    // them the whole phrase drops out, along with its leading space.
    directorInformationRequired: (lastFour) =>
        `Aby można było płacić z konta bankowego${lastFour ? ` z końcówką ${lastFour}` : ''}, potrzebne są dane członka zarządu firmy.`,
    directorInformationGiven: 'Dodano dane członka zarządu firmy.',
    addPaymentCard: 'Dodaj kartę płatniczą, aby nadal korzystać ze swojej przestrzeni roboczej.',
    // The fallback covers an empty feed name as well as a missing one, and stands in the
    // instrumental case that "z" demands.
    cardConnectionBroken: (feedName) => `Połączenie z ${feedName || 'kanałem kart'} jest przerwane. Zaloguj się do banku, aby ponownie importować wydatki.`,
    trip: 'zarezerwowano podróż',
    travelUpdate: 'zaktualizowano rezerwację',

    room: {
        renamed: ({newName, oldName}) => `zmieniono nazwę tego pokoju na „${newName}”${quoted(oldName)}`,
        joined: 'dołączono do czatu',
        left: 'opuszczono czat',
        changedAvatar: 'zmieniono awatar pokoju',
        removedAvatar: 'usunięto awatar pokoju',
        setDescription: 'ustawiono opis pokoju:',
        clearedDescription: 'wyczyszczono opis pokoju',
    },
    workspace: {
        upgraded: 'ulepszono plan tej przestrzeni roboczej',
        downgraded: 'obniżono plan tej przestrzeni roboczej',
        // The old currency may be left out: "EUR" alone gives only the new value, while "EUR" and
        // "PLN" add "(wcześniej „PLN”)".
        changedCurrency: (newCurrency, oldCurrency?) => `zmieniono domyślną walutę na „${newCurrency}”${quoted(oldCurrency)}`,
        addedCategory: (name) => `dodano kategorię „${name}”`,
        removedCategory: (name) => `usunięto kategorię „${name}”`,
        // The flag describes the state after the change, so true reads "włączono".
        toggledCategory: (name, isEnabled) => `${isEnabled ? 'włączono' : 'wyłączono'} kategorię „${name}”`,
        renamedCategory: ({newName, oldName}) => `zmieniono nazwę kategorii na „${newName}”${quoted(oldName)}`,
        renamedTagList: ({newName, oldName}) => `zmieniono nazwę listy tagów na „${newName}”${quoted(oldName)}`,
        addedRate: ({customUnitName, rateName}) => `dodano stawkę ${customUnitName} „${rateName}”`,
        removedRate: ({customUnitName, rateName}) => `usunięto stawkę ${customUnitName} „${rateName}”`,
    },
};
