import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Un admin de l’espace de travail peut en ajouter.',
    defaultWorkspace: 'Choisissez votre espace de travail par défaut',
    noCategories: 'Aucune catégorie à choisir',
    noTags: 'Aucun tag à choisir',
    noWorkspaces: 'Aucun espace de travail à choisir',
    noWorkspacesSubtitle: 'Les catégories font partie d’un espace de travail. Créez-en un ou demandez à être invité(e).',
    taxAmount: 'Montant de la taxe',
};
