/*
 * Supplies the Japanese wording for the inbox's priority mode. The keys default and gsd name the
 * two modes, and the notice explains a switch to focus mode because of many chats.
 */
import type {TranslationTable} from '../../types';

export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: '優先モード',
    explainerText: '受信トレイにすべてのチャットを表示するか、対応が必要なチャットだけを表示するかを選択してください。',
    priorityModes: {
        default: {label: '新しい順', description: 'すべてのチャットを新しい順に表示'},
        gsd: {label: 'フォーカス', description: '未読とピン留めのチャットだけを名前順に表示'},
    },
    notice: {
        title: 'フォーカスモードへようこそ',
        prompt: 'チャットが多いため、受信トレイには未読、ピン留め、対応待ちのチャットだけが表示されるようになりました。この設定は「アカウント > 環境設定 > 優先モード」でいつでも変更できます。',
    },
};
