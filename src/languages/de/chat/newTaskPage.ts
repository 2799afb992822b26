/*
 * Holds the German texts for creating and assigning a task, with errors for a missing title, a
 * missing destination, and one that asks for both.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Aufgabe zuweisen',
    assignMe: 'Mir zuweisen',
    confirmTask: 'Aufgabe bestätigen',
    confirmError: 'Bitte gib einen Titel ein und wähle aus, wo die Aufgabe geteilt werden soll',
    descriptionOptional: 'Beschreibung (optional)',
    pleaseEnterTaskName: 'Bitte gib einen Titel ein',
    pleaseEnterTaskDestination: 'Bitte wähle aus, wo du diese Aufgabe teilen möchtest',
};
