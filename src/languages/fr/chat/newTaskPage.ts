/*
 * Supplies the French wording for creating a task, with errors for a missing title, a missing
 * place to share it, or both.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Attribuer la tâche',
    assignMe: 'Me l’attribuer',
    confirmTask: 'Confirmer la tâche',
    confirmError: 'Veuillez saisir un titre et choisir où partager la tâche',
    descriptionOptional: 'Description (facultatif)',
    pleaseEnterTaskName: 'Veuillez saisir un titre',
    pleaseEnterTaskDestination: 'Veuillez choisir où partager cette tâche',
};
