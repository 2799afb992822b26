/*
 * Polish texts for creating, editing and deleting an approval workflow, and for choosing its
 * members and approvers.
 */
import type {TranslationTable} from '../../types';

/**
 * The two empty states differ: noMembers means everyone already has a workflow and sends the user
 * there, while noApprovers means nobody is left to pick and suggests inviting people.
 */
export const workflowEditor: TranslationTable['workflowEditor'] = {
    createTitle: 'Nowy proces zatwierdzania',
    createSubtitle: 'Sprawdź, kto zatwierdza i w jakiej kolejności.',
    editTitle: 'Edytuj proces zatwierdzania',
    editSubtitle: 'Zmień, kto zatwierdza i w jakiej kolejności.',
    create: 'Dodaj proces',
    delete: 'Usuń proces',
    deletePrompt: 'Jego członkowie wrócą do domyślnego procesu. Przesłane już raporty zostaną u osób, które je mają.',
    expensesFromSubtitle: 'Czyje wydatki mają iść tą drogą?',
    noMembers: 'Każdy ma własny proces',
    noMembersSubtitle: 'Otwórz proces osób, których szukasz, i zmień go tam.',
    approverSubtitle: 'Kto ma zatwierdzać ich raporty?',
    noApprovers: 'Nie ma już kto zatwierdzać',
    noApproversSubtitle: 'Zaproś do przestrzeni roboczej więcej osób, aby wybrać spośród nich osobę zatwierdzającą.',
};
