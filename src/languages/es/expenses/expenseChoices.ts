import type {TranslationTable} from '../../types';

export const expenseChoices: TranslationTable['expenseChoices'] = {
    askAdmin: 'Un administrador del espacio de trabajo puede añadir opciones.',
    defaultWorkspace: 'Elige tu espacio de trabajo predeterminado',
    noCategories: 'No hay categorías para elegir',
    noTags: 'No hay etiquetas para elegir',
    noWorkspaces: 'No hay espacios de trabajo para elegir',
    noWorkspacesSubtitle: 'Las categorías pertenecen a un espacio de trabajo. Crea uno o pide que te inviten.',
    taxAmount: 'Importe del impuesto',
};
