/*
 * Holds German texts for picking a workspace, category or tag, mostly for empty lists, where the
 * reader learns who can add entries or how to get a workspace.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Ein Admin des Workspaces kann welche hinzufügen.',
    defaultWorkspace: 'Wähle deinen Standard-Workspace',
    noCategories: 'Keine Kategorien zur Auswahl',
    noTags: 'Keine Tags zur Auswahl',
    noWorkspaces: 'Keine Workspaces zur Auswahl',
    noWorkspacesSubtitle: 'Kategorien gehören zu einem Workspace. Erstelle einen oder lass dich einladen.',
    taxAmount: 'Steuerbetrag',
};
