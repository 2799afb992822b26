/*
 * Supplies the French texts for tasks: field labels, buttons, errors and the entries posted when a
 * task changes. The completed, canceled and reopened messages start with a verb in the third
 * person, so they need the name of the person who acted in front of them.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Tâche',
    title: 'Titre',
    description: 'Description',
    assignee: 'Responsable',
    completed: 'Terminée',
    action: 'Terminer',
    messages: {
        // A noun phrase, unlike the verb phrases beside it: the title "Devis" gives "tâche pour
        // Devis".
        created: ({title}) => `tâche pour ${title}`,
        completed: 'a marqué la tâche comme terminée',
        canceled: 'a supprimé la tâche',
        reopened: 'a marqué la tâche comme non terminée',
        error: 'Vous n’avez pas l’autorisation d’effectuer cette action',
    },
    markAsComplete: 'Marquer comme terminée',
    markAsIncomplete: 'Marquer comme non terminée',
    assigneeError: 'Une erreur est survenue lors de l’attribution de cette tâche. Veuillez essayer un autre responsable.',
    genericCreateTaskFailureMessage: 'Une erreur est survenue lors de la création de cette tâche. Veuillez réessayer plus tard.',
    deleteTask: 'Supprimer la tâche',
    deleteConfirmation: 'Voulez-vous vraiment supprimer cette tâche ?',
};
