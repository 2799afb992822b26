/*
 * Fills Italian pickers for categories, tags and workspaces when there is nothing to choose, and
 * says who can help: an administrator, or the user by creating a workspace.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Può aggiungerne un amministratore del workspace.',
    defaultWorkspace: 'Scegli il tuo workspace predefinito',
    noCategories: 'Nessuna categoria da scegliere',
    noTags: 'Nessun tag da scegliere',
    noWorkspaces: 'Nessun workspace da scegliere',
    noWorkspacesSubtitle: 'Le categorie fanno parte di un workspace. Creane uno, o chiedi un invito.',
    taxAmount: "Importo dell'imposta",
};
