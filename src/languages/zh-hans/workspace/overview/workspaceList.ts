import type {TranslationTable} from '../../../types';

export const workspaceList: TranslationTable['workspace']['workspaceList'] = {
    joinNow: '立即加入',
    askToJoin: '申请加入',
    requested: '已申请',
    menu: ({name}) => `${name} 的更多选项`,
};
