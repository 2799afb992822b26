import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Dai un nome al tuo nuovo workspace',
    copyName: ({name}) => `${name} (copia)`,
    selectFeatures: 'Seleziona le funzioni da copiare',
    whichFeatures: 'Quali funzioni vuoi copiare nel tuo nuovo workspace?',
    confirmDuplicate: 'Vuoi continuare?',
    categories: 'categorie e le tue regole di categorizzazione automatica',
    reimbursementAccount: 'conto per i rimborsi',
    welcomeNote: 'Inizia a usare il mio nuovo workspace',
    delayedSubmission: 'invio posticipato',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `Stai per creare ${newWorkspaceName} e condividerlo con ${totalMembers} membri del workspace originale.`,
    error: 'Si è verificato un errore durante la duplicazione del tuo nuovo workspace. Riprova.',
};
