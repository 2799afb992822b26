/*
 * German texts for creating, editing and deleting an approval workflow, and for the empty lists of
 * members and approvers.
 */
import type {TranslationTable} from '../../types';

/**
 * `deletePrompt` promises that members return to the default workflow and that submitted reports
 * stay put. If deletion ever works differently, this text has to change with it.
 */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Neuer Genehmigungsworkflow',
    createSubtitle: 'Prüfe, wer genehmigt und in welcher Reihenfolge.',
    editTitle: 'Genehmigungsworkflow bearbeiten',
    editSubtitle: 'Ändere, wer genehmigt und in welcher Reihenfolge.',
    create: 'Workflow hinzufügen',
    delete: 'Workflow löschen',
    deletePrompt: 'Seine Mitglieder kehren zum Standardworkflow zurück. Bereits eingereichte Berichte bleiben dort, wo sie sind.',
    expensesFromSubtitle: 'Wessen Ausgaben sollen diesen Weg gehen?',
    noMembers: 'Alle haben einen eigenen Workflow',
    noMembersSubtitle: 'Öffne den Workflow der Personen, die du suchst, und ändere ihn dort.',
    approverSubtitle: 'Wer soll ihre Berichte genehmigen?',
    noApprovers: 'Niemand mehr zum Genehmigen',
    noApproversSubtitle: 'Lade weitere Personen in den Workspace ein, damit jemand von ihnen genehmigen kann.',
};
