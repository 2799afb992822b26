import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Nazwij swoją nową przestrzeń roboczą',
    copyName: ({name}) => `${name} (kopia)`,
    selectFeatures: 'Wybierz funkcje do skopiowania',
    whichFeatures: 'Które funkcje chcesz skopiować do swojego nowego workspace?',
    confirmDuplicate: 'Czy chcesz kontynuować?',
    categories: 'kategorie i Twoje zasady automatycznego kategoryzowania',
    reimbursementAccount: 'konto zwrotu kosztów',
    welcomeNote: 'Proszę, zacznij używać mojego nowego workspace’u',
    delayedSubmission: 'opóźnione przesłanie',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Zaraz utworzysz i udostępnisz ${newWorkspaceName} z ${totalMembers} członkami z oryginalnego przestrzeni roboczej.`,
    error: 'Wystąpił błąd podczas duplikowania Twojej nowej przestrzeni roboczej. Spróbuj ponownie.',
};
