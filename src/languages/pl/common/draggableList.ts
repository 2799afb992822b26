/*
 * Describes drag handles and keyboard reordering in Polish.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    // The colon lets the name stay uninflected, whatever it is.
    dragHandle: ({name}) => `Przenieś: ${name}`,
    dragHint: 'Naciśnij spację, aby podnieść element, strzałki, aby go przesunąć, i ponownie spację, aby go upuścić.',
};
