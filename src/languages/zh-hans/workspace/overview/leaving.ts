/*
 * Gives the Chinese wording for deleting a workspace and for leaving one. The deletion texts are
 * separate sentences per consequence, so a caller can show those that apply.
 */
import type {TranslationTable} from '../../../types';

export const deletion: TranslationTable['workspace']['deletion'] = {
    prompt: ({name}) => `${name} 及其设置将对所有成员删除。其聊天和报表会保留，但只能阅读。`,
    // The one form gives the amount of that single report; the other form marks it 共, a total, so
    // the caller passes the sum.
    openReports: ({count, amount}) => ({
        one: `有 1 份金额为 ${amount} 的报表尚未批准或付款。它将退回给提交人，您将无法再在此付款。`,
        other: `有 ${count} 份报表（共 ${amount}）尚未批准或付款。它们将退回给各自的提交人，您将无法再在此付款。`,
    }),
    unpaidInvoices: ({count, amount}) => ({
        one: `有 1 张金额为 ${amount} 的发票尚未付款。删除此工作区后，任何人都无法再在此付款。`,
        other: `有 ${count} 张发票（共 ${amount}）尚未付款。删除此工作区后，任何人都无法再在此付款。`,
    }),
    ledgerraCards: ({count}) => ({one: '1 张 Ledgerra Card 将被停用。', other: `${count} 张 Ledgerra Card 将被停用。`}),
    bankCards: ({count}) => ({
        one: '1 张公司卡将取消分配。请让银行冻结该卡。',
        other: `${count} 张公司卡将取消分配。请让银行冻结这些卡。`,
    }),
    refused: ({name}) => `${name} 未删除`,
};

export const leave: TranslationTable['workspace']['leave'] = {
    title: ({name}) => `离开 ${name}`,
};
