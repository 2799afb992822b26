/*
 * Describes the drag handle of a list item and its keyboard use in French.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `Déplacer ${name}`,
    dragHint: 'Appuyez sur espace pour saisir, sur les flèches pour déplacer, puis de nouveau sur espace pour déposer.',
};
