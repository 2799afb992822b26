/*
 * Texts for dividing an expense by amount, percentage or date. Positions are inserted unchanged,
 * so the first split must be passed as 1.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: '添加拆分',
    amountOf: ({place}) => `第 ${place} 笔拆分的金额`,
    datesExplanation: '费用将平均分配，每天一笔。这会替换您现有的拆分。',
    edit: ({place}) => `编辑第 ${place} 笔拆分`,
    makeEven: '平均拆分',
    percentageOf: ({place}) => `第 ${place} 笔拆分的百分比`,
    remove: '移除拆分',
    scanning: '正在读取收据。您可以等待，或自行输入详细信息。',
    scanningForOthers: '正在读取收据。完成后将显示分摊金额。',
    // Without a merchant only the amount remains, which avoids a dangling 的.
    subtitle: ({amount, merchant}) => (merchant ? `${merchant} 的 ${amount}` : amount),
    waitingForPayer: '无法读取收据。付款人输入详细信息后，将显示分摊金额。',
};
