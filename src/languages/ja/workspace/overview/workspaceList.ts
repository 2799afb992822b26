import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: '今すぐ参加',
    askToJoin: '参加を申請',
    requested: '申請済み',
    menu: ({name}) => `${name} のメニュー`,
};
