import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Nu lid worden',
    askToJoin: 'Toegang aanvragen',
    requested: 'Aangevraagd',
    menu: ({name}) => `Meer over ${name}`,
};
