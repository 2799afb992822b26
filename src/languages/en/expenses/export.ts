/**
 * Names the kinds of export and tells the user the file follows later.
 */
export const exportTexts = {
    basicExport: 'Basic export',
    reportLevelExport: 'All Data - report level',
    expenseLevelExport: 'All Data - expense level',
    exportInProgress: 'Export in progress',
    dovettaWillSend: 'Dovetta will send you the file shortly.',
};
