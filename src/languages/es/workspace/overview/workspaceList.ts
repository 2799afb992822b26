import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Unirse ahora',
    askToJoin: 'Solicitar acceso',
    requested: 'Solicitado',
    menu: ({name}) => `Más opciones para ${name}`,
};
