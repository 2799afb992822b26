/*
 * Supplies the Italian texts for duplicating a workspace: naming the copy, choosing what to carry
 * over, and confirming. The countable features return the forms one and other, both with the
 * number inserted, and the caller picks the one that fits.
 */
import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Dai un nome al tuo nuovo workspace',
    copyName: ({name}) => `${name} (copia)`,
    currency: ({currency}) => `Valuta: ${currency}`,
    selectFeatures: 'Seleziona le funzioni da copiare',
    whichFeatures: 'Quali funzioni vuoi copiare nel tuo nuovo workspace?',
    confirmDuplicate: 'Vuoi continuare?',
    // A count of 1 gives "1 membro" and 4 gives "4 membri"; zero takes the plural in Italian, "0
    // membri".
    members: ({count}) => ({one: `${count} membro`, other: `${count} membri`}),
    reportFields: ({count}) => ({one: `${count} campo del report`, other: `${count} campi del report`}),
    categories: ({count}) => ({
        one: `${count} categoria e le tue regole di categorizzazione automatica`,
        other: `${count} categorie e le tue regole di categorizzazione automatica`,
    }),
    taxes: ({count}) => ({one: `${count} imposta`, other: `${count} imposte`}),
    rates: ({count}) => ({one: `${count} tariffa`, other: `${count} tariffe`}),
    perDiem: ({count}) => ({one: `${count} diaria`, other: `${count} diarie`}),
    // The string rules is placed after the colon unchanged, so the caller has to join the names of
    // the rules beforehand.
    rules: ({count, rules}) => ({
        one: `${count} regola del workspace: ${rules}`,
        other: `${count} regole del workspace: ${rules}`,
    }),
    reimbursementAccount: 'conto per i rimborsi',
    welcomeNote: 'Inizia a usare il mio nuovo workspace',
    delayedSubmission: 'invio posticipato',
    // Absent fields become an empty name and 0, but the object itself has to be passed, as it has
    // no default.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Stai per creare ${newWorkspaceName} e condividerlo con ${totalMembers} membri del workspace originale.`,
    error: 'Si è verificato un errore durante la duplicazione del tuo nuovo workspace. Riprova.',
};
