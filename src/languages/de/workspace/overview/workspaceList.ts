import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Jetzt beitreten',
    askToJoin: 'Beitritt anfragen',
    requested: 'Angefragt',
    menu: ({name}) => `Mehr zu ${name}`,
};
