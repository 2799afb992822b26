/*
 * Holds Dutch texts for choosing a category, tag or workspace, chiefly for when there is nothing
 * to choose. They point to an admin or a new workspace as the way forward.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Een beheerder van de werkruimte kan ze toevoegen.',
    defaultWorkspace: 'Kies je standaardwerkruimte',
    noCategories: 'Geen categorieën om uit te kiezen',
    noTags: 'Geen tags om uit te kiezen',
    noWorkspaces: 'Geen werkruimtes om uit te kiezen',
    noWorkspacesSubtitle: 'Categorieën horen bij een werkruimte. Maak er een, of vraag om een uitnodiging.',
    taxAmount: 'Belastingbedrag',
};
