/*
 * Names the handle that moves a list item and explains its keyboard use.
 */
import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `Mover ${name}`,
    dragHint: 'Pressione espaço para pegar, as teclas de seta para mover e espaço novamente para soltar.',
};
