import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Gib deinem neuen Workspace einen Namen',
    copyName: ({name}) => `${name} (Kopie)`,
    selectFeatures: 'Funktionen zum Kopieren auswählen',
    whichFeatures: 'Welche Funktionen möchtest du in deinen neuen Workspace übernehmen?',
    confirmDuplicate: 'Möchtest du fortfahren?',
    categories: 'Kategorien und deine Regeln zur automatischen Kategorisierung',
    reimbursementAccount: 'Erstattungskonto',
    welcomeNote: 'Bitte nutze ab jetzt meinen neuen Workspace',
    delayedSubmission: 'Verzögerte Einreichung',
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `${newWorkspaceName} wird jetzt erstellt und mit ${totalMembers} Mitgliedern des ursprünglichen Workspaces geteilt.`,
    error: 'Beim Duplizieren deines neuen Workspaces ist ein Fehler aufgetreten. Bitte versuche es erneut.',
};
