import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Nazwij swoją nową przestrzeń roboczą',
    copyName: ({name}) => `${name} (kopia)`,
    currency: ({currency}) => `Waluta: ${currency}`,
    selectFeatures: 'Wybierz funkcje do skopiowania',
    whichFeatures: 'Które funkcje chcesz skopiować do swojego nowego workspace?',
    confirmDuplicate: 'Czy chcesz kontynuować?',
    members: ({count}) => ({one: `${count} członek`, other: `${count} członków`}),
    reportFields: ({count}) => ({one: `${count} pole raportu`, other: `${count} pola raportu`, many: `${count} pól raportu`}),
    categories: ({count}) => ({
        one: `${count} kategoria i Twoje zasady automatycznego kategoryzowania`,
        other: `${count} kategorie i Twoje zasady automatycznego kategoryzowania`,
        many: `${count} kategorii i Twoje zasady automatycznego kategoryzowania`,
    }),
    taxes: ({count}) => ({one: `${count} podatek`, other: `${count} podatki`, many: `${count} podatków`}),
    rates: ({count}) => ({one: `${count} stawka`, other: `${count} stawki`, many: `${count} stawek`}),
    perDiem: ({count}) => ({one: `${count} dieta`, other: `${count} diety`, many: `${count} diet`}),
    rules: ({count, rules}) => ({
        one: `${count} reguła przestrzeni roboczej: ${rules}`,
        other: `Reguły przestrzeni roboczej (${count}): ${rules}`,
    }),
    reimbursementAccount: 'konto zwrotu kosztów',
    welcomeNote: 'Proszę, zacznij używać mojego nowego workspace’u',
    delayedSubmission: 'opóźnione przesłanie',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Zaraz utworzysz i udostępnisz ${newWorkspaceName} z ${totalMembers} członkami z oryginalnego przestrzeni roboczej.`,
    error: 'Wystąpił błąd podczas duplikowania Twojej nowej przestrzeni roboczej. Spróbuj ponownie.',
};
