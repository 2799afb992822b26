/*
 * Guides the review of possible duplicate expenses: keep all, or answer one question per differing
 * field. The two confirmations differ in effect, as one deletes the duplicates and the other holds
 * them for the submitter to delete.
 */
import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: '这些费用可能是同一笔消费。保留其中一笔；如果不是同一笔，请全部保留。',
    someAreSettled: '这些费用可能是同一笔消费。已获批或已付款的费用无法更改。',
    keepAll: '全部保留',
    questions: {
        merchant: '您想保留哪个商家？',
        category: '您想保留哪个类别？',
        tag: '您想保留哪个标签？',
        description: '您想保留哪个描述？',
        taxCode: '您想保留哪个税率？',
        billable: '此费用可计费吗？',
        reimbursable: '此费用可报销吗？',
    },
    confirmMerge: '将保留此费用，并删除其重复项。',
    confirmResolve: '将保留此费用。其重复项会被暂缓，由提交人删除。',
};
