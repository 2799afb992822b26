/*
 * Holds the German texts for a task: its fields, its history and its errors. The entries under
 * messages mostly continue a person's name, such as "hat die Aufgabe gelöscht", while the labels
 * outside stand alone. Completing a task has separate wording for the button, the menu entry and
 * the history.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Aufgabe',
    title: 'Titel',
    description: 'Beschreibung',
    assignee: 'Zuständig',
    completed: 'Erledigt',
    action: 'Erledigen',
    messages: {
        created: ({title}) => `Aufgabe für ${title}`,
        completed: 'hat die Aufgabe als erledigt markiert',
        canceled: 'hat die Aufgabe gelöscht',
        reopened: 'hat die Aufgabe wieder geöffnet',
        error: 'Du hast keine Berechtigung für diese Aktion',
    },
    markAsComplete: 'Als erledigt markieren',
    markAsIncomplete: 'Als unerledigt markieren',
    assigneeError: 'Beim Zuweisen dieser Aufgabe ist ein Fehler aufgetreten. Bitte versuche es mit einer anderen Person.',
    genericCreateTaskFailureMessage: 'Beim Erstellen dieser Aufgabe ist ein Fehler aufgetreten. Bitte versuche es später erneut.',
    deleteTask: 'Aufgabe löschen',
    deleteConfirmation: 'Möchtest du diese Aufgabe wirklich löschen?',
};
