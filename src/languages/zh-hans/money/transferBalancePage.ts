/*
 * Gives the Chinese texts for moving a wallet balance to a bank account or debit card.
 */
import type {TranslationTable} from '../../types';

export const transferBalancePage: TranslationTable['transferBalancePage'] = {
    account: '账户',
    arrives: '到账金额',
    empty: '您的钱包中没有可转出的余额。',
    fee: '手续费',
    feeTakesAll: '手续费将用尽全部余额。请选择银行账户。',
    noAccount: '还没有可接收余额的账户。',
    sent: '您的资金已转出',
    sentToBank: '将在三个工作日后到达您的银行账户。',
    sentToCard: '将在几分钟内到达您的借记卡。',
    toBank: '转到银行账户',
    toBankHint: '三个工作日后到账，不收手续费。',
    toCard: '转到借记卡',
    // Adds the percent sign but no currency: 1.5 and $0.25 give 手续费为 1.5%，最低 $0.25.
    toCardHint: ({rate, least}) => `几分钟内到账。手续费为 ${rate}%，最低 ${least}。`,
    transfer: ({amount}) => `转出 ${amount}`,
};
