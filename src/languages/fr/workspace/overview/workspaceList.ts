import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Rejoindre',
    askToJoin: 'Demander à rejoindre',
    requested: 'Demandé',
    menu: ({name}) => `Plus d’options pour ${name}`,
};
