/*
 * Gives the Polish texts for tasks: field labels, the actions for completing and reopening, and
 * the failure messages. The messages group describes what has happened to a task, while the labels
 * outside it name actions still to be taken, so similar wording in the two places is not
 * interchangeable.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Zadanie',
    title: 'Tytuł',
    description: 'Opis',
    assignee: 'Wykonawca',
    completed: 'Ukończone',
    action: 'Ukończ',
    messages: {
        created: ({title}) => `zadanie dla ${title}`,
        completed: 'oznaczono jako ukończone',
        canceled: 'usunięte zadanie',
        reopened: 'oznaczono jako niekompletne',
        error: 'Nie masz uprawnień do wykonania żądanej akcji',
    },
    markAsComplete: 'Oznacz jako ukończone',
    markAsIncomplete: 'Oznacz jako nieukończone',
    assigneeError: 'Wystąpił błąd podczas przypisywania tego zadania. Spróbuj wybrać innego wykonawcę.',
    genericCreateTaskFailureMessage: 'Wystąpił błąd podczas tworzenia tego zadania. Spróbuj ponownie później.',
    deleteTask: 'Usuń zadanie',
    deleteConfirmation: 'Czy na pewno chcesz usunąć to zadanie?',
};
