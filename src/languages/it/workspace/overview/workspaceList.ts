import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Entra ora',
    askToJoin: 'Chiedi di entrare',
    requested: 'Richiesto',
    menu: ({name}) => `Altro su ${name}`,
};
