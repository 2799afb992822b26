/*
 * Supplies the Polish form texts for creating, assigning and sharing a task, including the prompts
 * for a missing title or destination.
 */
import type {TranslationTable} from '../../types';

export const newTaskPage: TranslationTable['newTaskPage'] = {
    assignTask: 'Przypisz zadanie',
    assignMe: 'Przypisz do mnie',
    confirmTask: 'Potwierdź zadanie',
    confirmError: 'Wprowadź tytuł i wybierz miejsce udostępniania',
    descriptionOptional: 'Opis (opcjonalnie)',
    pleaseEnterTaskName: 'Wprowadź tytuł',
    pleaseEnterTaskDestination: 'Wybierz, gdzie chcesz udostępnić to zadanie',
};
