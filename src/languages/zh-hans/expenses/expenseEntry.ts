/*
 * Texts for starting an expense, choosing its recipient and currency, and confirming a second
 * empty report. The recipient count, name and workspace are inserted unchanged.
 */
import type {TranslationTable} from '../../types';

export const expenseEntry: TranslationTable['expenseEntry'] = {
    paySomeone: '向他人付款',
    splitExpense: '拆分费用',
    sendInvoice: '发送发票',
    trackExpense: '仅为自己记录',
    flipSign: '在费用和退款之间切换',
    selectCurrency: '选择货币',
    chooseRecipient: '选择接收人',
    nobodyYet: '输入任何人的电子邮箱或电话号码。对方无需已有账户。',
    nextWith: ({count}) => `下一步（${count}）`,
    newWorkspace: '新建工作区',
    whatsItFor: '用途是什么？',
    payName: ({name}) => `向 ${name} 付款`,
    emptyReport: {
        title: '您已有一份空报表',
        prompt: ({workspaceName}) => `您确定要在 ${workspaceName} 中再创建一份报表吗？`,
        dontAskAgain: '不再询问',
    },
};
