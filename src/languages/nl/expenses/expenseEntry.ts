/*
 * Holds Dutch texts for starting an expense: what to do with it, who receives it and in which
 * currency. It also covers the warning before a second empty report is made.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: 'Iemand betalen',
    splitExpense: 'Uitgave splitsen',
    sendInvoice: 'Factuur versturen',
    trackExpense: 'Voor mezelf bijhouden',
    flipSign: 'Wisselen tussen uitgave en terugbetaling',
    selectCurrency: 'Kies een valuta',
    chooseRecipient: 'Ontvanger kiezen',
    nobodyYet: 'Typ het e-mailadres of telefoonnummer van wie je maar wilt. Een account is nog niet nodig.',
    // The count in brackets is shown for any value, zero included.
    nextWith: ({count}) => `Volgende (${count})`,
    newWorkspace: 'Nieuwe werkruimte',
    whatsItFor: 'Waar is het voor?',
    payName: ({name}) => `${name} betalen`,
    emptyReport: {
        title: 'Je hebt al een leeg rapport',
        // The workspace is named because the question concerns a new report in that workspace.
        prompt: ({workspaceName}) => `Weet je zeker dat je nog een rapport wilt maken in ${workspaceName}?`,
        dontAskAgain: 'Niet meer vragen',
    },
};
