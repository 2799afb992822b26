import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Entrar agora',
    askToJoin: 'Pedir para entrar',
    requested: 'Solicitado',
    menu: ({name}) => `Mais sobre ${name}`,
};
