/*
 * Labels a list's drag handles and explains keyboard reordering.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `移动 ${name}`,
    dragHint: '按空格键拿起，用方向键移动，再按空格键放下。',
};
