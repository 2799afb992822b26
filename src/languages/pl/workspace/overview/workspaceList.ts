import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: 'Dołącz teraz',
    askToJoin: 'Poproś o dołączenie',
    requested: 'Wysłano prośbę',
    menu: ({name}) => `Więcej opcji: ${name}`,
};
