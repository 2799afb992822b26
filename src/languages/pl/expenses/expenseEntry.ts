/*
 * Provides the Polish labels for starting an expense, payment or invoice and choosing whom it
 * concerns. Most entries are fixed, and the functions only insert a count or a name into a
 * sentence.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Zapłać komuś',
    splitExpense: 'Podziel wydatek',
    sendInvoice: 'Wyślij fakturę',
    trackExpense: 'Zapisz tylko dla siebie',
    flipSign: 'Przełącz między wydatkiem a zwrotem',
    selectCurrency: 'Wybierz walutę',
    chooseRecipient: 'Wybierz odbiorcę',
    nobodyYet: 'Wpisz czyjś e-mail lub numer telefonu. Ta osoba nie musi mieć jeszcze konta.',
    nextWith: ({count}) => `Dalej (${count})`,
    newWorkspace: 'Nowa przestrzeń robocza',
    whatsItFor: 'Na co to było?',
    // The colon keeps the name in its base form, as Polish would otherwise need it declined after
    // the verb.
    payName: ({name}) => `Zapłać: ${name}`,
    emptyReport: {
        title: 'Masz już pusty raport',
        prompt: ({workspaceName}) => `Czy na pewno chcesz utworzyć kolejny raport w ${workspaceName}?`,
        dontAskAgain: 'Nie pytaj ponownie',
    },
};
