import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} y su configuración desaparecerán para todos sus miembros. Sus chats e informes se conservan, solo para lectura.`,
    refused: ({name}) => `${name} no se ha eliminado`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `Salir de ${name}`,
};
