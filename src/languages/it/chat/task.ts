/*
 * Supplies the Italian texts for tasks: field labels, buttons, errors and the messages that record
 * a change. In messages, completed, canceled and reopened begin with a verb, so the name of
 * whoever acted has to come before them.
 */
import type {TranslationTable} from '../../types';

export const task: TranslationTable['task'] = {
    task: 'Attività',
    title: 'Titolo',
    description: 'Descrizione',
    assignee: 'Assegnatario',
    completed: 'Completata',
    action: 'Completa',
    messages: {
        // A noun phrase built on the title, not a verb phrase like completed.
        created: ({title}) => `attività per ${title}`,
        completed: "ha segnato l'attività come completata",
        canceled: "ha eliminato l'attività",
        reopened: "ha segnato l'attività come da completare",
        error: "Non hai l'autorizzazione per eseguire l'azione richiesta",
    },
    markAsComplete: 'Segna come completata',
    markAsIncomplete: 'Segna come da completare',
    assigneeError: "Si è verificato un errore durante l'assegnazione di questa attività. Prova con un altro assegnatario.",
    genericCreateTaskFailureMessage: 'Si è verificato un errore durante la creazione di questa attività. Riprova più tardi.',
    deleteTask: 'Elimina attività',
    deleteConfirmation: 'Vuoi davvero eliminare questa attività?',
};
