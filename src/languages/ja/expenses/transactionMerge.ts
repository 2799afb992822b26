/*
 * Guides the user in Japanese through merging two expenses, grouped by page: choose the other
 * expense, choose a receipt, settle differing details, then confirm a merge that cannot be undone.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: '経費を統合',
        // An empty merchant makes the inner expression an empty string, so the sentence starts at
        // the amount.
        intro: ({amount, merchant}) => `${merchant && `${merchant} での `}${amount} と統合する経費を選択してください。`,
        chooseOne: '経費を選択してください。',
        emptyTitle: '統合できる経費がありません',
        emptySubtitle: 'この経費と統合できる経費はほかにありません。',
    },
    receiptPage: {
        header: '領収書を選択',
        intro: '残す領収書を選択してください。',
        chooseOne: '領収書を選択してください。',
    },
    detailsPage: {
        header: '詳細を選択',
        intro: '2件の経費で次の内容が異なります。残すほうを選択してください。',
        chooseOne: 'どちらかを選択してください。',
        chooseAll: 'すべての項目で選択してください。',
    },
    confirmationPage: {
        header: '詳細を確認',
        intro: '2件の経費はこの1件にまとめられます。この操作は元に戻せません。',
    },
};
