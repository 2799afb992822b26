/*
 * Gives the Chinese texts for merging two expenses, page by page from choice to final
 * confirmation.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: '合并费用',
        // An empty merchant makes && yield the empty string, so the sentence goes on to the amount
        // alone.
        intro: ({amount, merchant}) => `选择要与${merchant && ` ${merchant} 的`} ${amount} 合并的费用。`,
        chooseOne: '请选择一笔费用。',
        emptyTitle: '没有可合并的费用',
        emptySubtitle: '没有其他费用可以与此费用合并。',
    },
    receiptPage: {
        header: '选择收据',
        intro: '选择要保留的收据。',
        chooseOne: '请选择一张收据。',
    },
    detailsPage: {
        header: '选择详细信息',
        intro: '这两笔费用在以下方面不同。请选择要保留的内容。',
        chooseOne: '请选择一项。',
        chooseAll: '请为每个字段做出选择。',
    },
    confirmationPage: {
        header: '确认详情',
        intro: '这两笔费用将合并为以下这一笔。此操作无法撤销。',
    },
};
