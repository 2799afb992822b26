/*
 * Names what to choose for an expense and explains an empty list, pointing to a workspace
 * administrator or to creating a workspace as the way forward.
 */
import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Um administrador do workspace pode adicionar algumas.',
    defaultWorkspace: 'Escolha seu workspace padrão',
    noCategories: 'Nenhuma categoria para escolher',
    noTags: 'Nenhuma tag para escolher',
    noWorkspaces: 'Nenhum workspace para escolher',
    noWorkspacesSubtitle: 'As categorias vêm com um workspace. Crie um ou peça um convite.',
    taxAmount: 'Valor do imposto',
};
