/*
 * Gives the Polish texts for picking a category, tag or workspace, mostly the messages for an
 * empty list, as fixed strings that take no values.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Może je dodać administrator przestrzeni roboczej.',
    defaultWorkspace: 'Wybierz domyślną przestrzeń roboczą',
    noCategories: 'Brak kategorii do wyboru',
    noTags: 'Brak tagów do wyboru',
    noWorkspaces: 'Brak przestrzeni roboczych do wyboru',
    noWorkspacesSubtitle: 'Kategorie są częścią przestrzeni roboczej. Utwórz ją lub poproś o zaproszenie.',
    taxAmount: 'Kwota podatku',
};
