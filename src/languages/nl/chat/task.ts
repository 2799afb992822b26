/*
 * Dutch texts for creating, completing and deleting tasks. The top level holds form labels,
 * buttons and errors, while the messages group holds the short lines that report what happened to
 * a task. Only the created message takes a value, the title.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Taak',
    title: 'Titel',
    description: 'Beschrijving',
    assignee: 'Toegewezen aan',
    completed: 'Voltooid',
    action: 'Voltooien',
    messages: {
        // The title is inserted as it comes, without quotes or a fallback for an empty one.
        created: ({title}) => `taak voor ${title}`,
        completed: 'Gemarkeerd als voltooid',
        canceled: 'verwijderde taak',
        reopened: 'gemarkeerd als onvolledig',
        error: 'Je hebt geen toestemming om de gevraagde actie uit te voeren',
    },
    markAsComplete: 'Markeren als voltooid',
    markAsIncomplete: 'Markeren als niet voltooid',
    assigneeError: 'Er is een fout opgetreden bij het toewijzen van deze taak. Probeer een andere toegewezene.',
    genericCreateTaskFailureMessage: 'Er is een fout opgetreden bij het maken van deze taak. Probeer het later opnieuw.',
    deleteTask: 'Taak verwijderen',
    deleteConfirmation: 'Weet je zeker dat je deze taak wilt verwijderen?',
};
