/*
 * Italian texts for creating a task, where a title and a place to share it are required and the
 * description is optional.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Assegna attività',
    assignMe: 'Assegna a me',
    confirmTask: 'Conferma attività',
    confirmError: 'Inserisci un titolo e seleziona dove condividere',
    descriptionOptional: 'Descrizione (facoltativa)',
    pleaseEnterTaskName: 'Inserisci un titolo',
    pleaseEnterTaskDestination: 'Seleziona dove vuoi condividere questa attività',
};
