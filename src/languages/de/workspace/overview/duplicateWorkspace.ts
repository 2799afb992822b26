/*
 * Supplies the German wording for copying a workspace: naming it, choosing which features to take
 * along, and confirming. Features that are counted return a singular and a plural form with the
 * number already filled in.
 */
import type {TranslationTable} from '../../../types';

export const duplicateWorkspace: TranslationTable['workspace']['duplicateWorkspace'] = {
    title: 'Gib deinem neuen Workspace einen Namen',
    copyName: ({name}) => `${name} (Kopie)`,
    currency: ({currency}) => `Währung: ${currency}`,
    selectFeatures: 'Funktionen zum Kopieren auswählen',
    whichFeatures: 'Welche Funktionen möchtest du in deinen neuen Workspace übernehmen?',
    confirmDuplicate: 'Möchtest du fortfahren?',
    // Both forms are finished strings because the count is passed in up front: 4 makes the plural
    // "4 Mitglieder".
    members: ({count}) => ({one: `${count} Mitglied`, other: `${count} Mitglieder`}),
    reportFields: ({count}) => ({one: `${count} Berichtsfeld`, other: `${count} Berichtsfelder`}),
    categories: ({count}) => ({
        one: `${count} Kategorie und deine Regeln zur automatischen Kategorisierung`,
        other: `${count} Kategorien und deine Regeln zur automatischen Kategorisierung`,
    }),
    taxes: ({count}) => ({one: `${count} Steuer`, other: `${count} Steuern`}),
    rates: ({count}) => ({one: `${count} Satz`, other: `${count} Sätze`}),
    perDiem: ({count}) => ({one: `${count} Tagespauschale`, other: `${count} Tagespauschalen`}),
    // The rules text is appended unchanged, so a list must arrive already joined: 2 and "A, B"
    // give "2 Workspace-Regeln: A, B".
    rules: ({count, rules}) => ({
        one: `${count} Workspace-Regel: ${rules}`,
        other: `${count} Workspace-Regeln: ${rules}`,
    }),
    reimbursementAccount: 'Erstattungskonto',
    welcomeNote: 'Bitte nutze ab jetzt meinen neuen Workspace',
    delayedSubmission: 'Verzögerte Einreichung',
    // Defaults cover missing properties, but the object itself is required.
    confirmTitle: ({newWorkspaceName = '', totalMembers = 0}) =>
        `${newWorkspaceName} wird jetzt erstellt und mit ${totalMembers} Mitgliedern des ursprünglichen Workspaces geteilt.`,
    error: 'Beim Duplizieren deines neuen Workspaces ist ein Fehler aufgetreten. Bitte versuche es erneut.',
};
