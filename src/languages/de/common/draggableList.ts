/*
 * German texts for reordering a list, including by keyboard.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    // The item's name keeps the handles of different rows distinguishable.
    dragHandle: ({name}) => `${name} verschieben`,
    dragHint: 'Leertaste zum Aufnehmen, Pfeiltasten zum Verschieben, erneut Leertaste zum Ablegen.',
};
