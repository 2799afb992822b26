/*
 * Describes in Italian how to reorder a list by handle or keyboard.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `Sposta ${name}`,
    dragHint: 'Premi spazio per prendere, le frecce per spostare e di nuovo spazio per rilasciare.',
};
