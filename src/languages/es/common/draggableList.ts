import type {TranslationTable} from '../../types';

export const draggableList: TranslationTable['draggableList'] = {
    dragHandle: ({name}) => `Mover ${name}`,
    dragHint: 'Pulsa espacio para levantar el elemento, las flechas para moverlo y espacio otra vez para soltarlo.',
};
