import type {TranslationTable} from '../../types';

/** The pages on which an approval workflow is made and changed. */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Nuovo flusso di approvazione',
    createSubtitle: 'Controlla chi approva, e in quale ordine.',
    editTitle: 'Modifica flusso di approvazione',
    editSubtitle: 'Cambia chi approva, e in quale ordine.',
    create: 'Aggiungi flusso',
    delete: 'Elimina flusso',
    deletePrompt: 'I suoi membri tornano al flusso predefinito. I report che hanno già inviato restano a chi li ha.',
    expensesFromSubtitle: 'Le spese di chi devono seguire questo percorso?',
    noMembers: 'Tutti hanno già un proprio flusso',
    noMembersSubtitle: 'Apri il flusso delle persone che cerchi e cambialo lì.',
    approverSubtitle: 'Chi deve approvare i loro report?',
    noApprovers: 'Nessun altro può approvare',
    noApproversSubtitle: 'Invita altre persone nel workspace per scegliere tra loro un approvatore.',
};
