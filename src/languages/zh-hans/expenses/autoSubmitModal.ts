/*
 * Explains what happened after expenses were submitted automatically: submitted ones go to the
 * approver, while card expenses still processing stay on a separate report until posted.
 */
import type {TranslationTable} from '../../types';

export const autoSubmitModal: TranslationTable['autoSubmitModal'] = {
    title: '您的费用已提交',
    description: '所有警告和违规已被清除，因此：',
    submittedExpensesTitle: '已提交的费用',
    submittedExpensesDescription: '这些费用已发送给您的审批人。在获批之前，您仍可编辑。',
    pendingExpensesTitle: '待入账的费用',
    pendingExpensesDescription: '仍在处理中的卡片费用会留在单独的报表中，直到入账。',
};
