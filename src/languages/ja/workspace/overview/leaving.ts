import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} とその設定は、すべてのメンバーから削除されます。チャットとレポートは閲覧専用として残ります。`,
    refused: ({name}) => `${name} は削除されませんでした`,
};
export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `${name} を退出`,
};
