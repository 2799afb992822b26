/*
 * Supplies Dutch texts for reordering a list, by drag handle or with the keyboard.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `${name} verplaatsen`,
    dragHint: 'Druk op de spatiebalk om op te pakken, op de pijltoetsen om te verplaatsen en nogmaals op de spatiebalk om neer te zetten.',
};
