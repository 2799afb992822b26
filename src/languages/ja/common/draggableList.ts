/*
 * Supplies Japanese drag handle labels and keyboard instructions for reordering lists.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `${name} を移動`,
    dragHint: 'スペースキーで持ち上げ、矢印キーで移動し、もう一度スペースキーを押して置きます。',
};
