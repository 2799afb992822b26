/*
 * Gives the Chinese wording for QuickBooks Online exports, arranged as maps that are looked up by
 * account type. A value from CONST finds the short label, and the same value with a suffix finds
 * the explanation or the error that belongs to it. Sentences shared with QuickBooks Desktop come
 * from ./quickbooks, while those that name the Online product are written out in place.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * The bare values key the labels in accounts and also the sentences in outOfPocketDescriptions and
 * the two exportDestination maps, which cover VENDOR_BILL, JOURNAL_ENTRY and CHECK alike. A
 * further reimbursable type needs a text in each of these maps where it can be looked up.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * DEBIT_CARD and CREDIT_CARD fill three keys each: the value itself, the value with Description
 * and the value with AccountDescription. These values must differ from the reimbursable ones,
 * because a computed key that occurs twice in an object literal keeps only the last text.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: '账户',
    accountsPayable: '应付账款',
    bankAccount: '银行账户',
    creditCardAccount: '信用卡账户',
    outOfPocketTaxEnabledDescription: 'QuickBooks Online 不支持在日记账分录导出中包含税费。由于您在工作区中启用了税费功能，此导出选项不可用。',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: '借记卡',
        [NON_REIMBURSABLE.CREDIT_CARD]: '信用卡',
        [REIMBURSABLE.VENDOR_BILL]: '供应商账单',
        [REIMBURSABLE.JOURNAL_ENTRY]: '日记分录',
        [REIMBURSABLE.CHECK]: '检查',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            '我们会自动将借记卡交易上的商户名称与 QuickBooks 中任何相应的供应商进行匹配。如果不存在供应商，我们将创建一个“Debit Card Misc.”供应商以进行关联。',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: '选择借记卡交易的导出目标位置。',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: '选择将信用卡交易导出到哪里。',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: '我们会为每一份 Ledgerra 报告创建一条分项日记账分录，并将其过账到下方的账户。',
        [REIMBURSABLE.CHECK]: '我们将为每份 Ledgerra 报告创建一张分项支票，并从下面的银行账户发送。',
    },
    exportInvoices: '将发票导出到',
    exportInvoicesDescription: '选择导出发票的过账账户。',
    locationsLineItemsRestriction: '地点只能导入为报表字段。要将其用作标签，请将自付费用导出为日记分录，并将公司卡费用导出为信用卡分录。',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: '为供应商账单导出选择一个有效的账户',
        [REIMBURSABLE.JOURNAL_ENTRY]: '为日记账导出选择一个有效账户',
        [REIMBURSABLE.CHECK]: '为支票导出选择一个有效的账户',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: '若要使用供应商账单导出功能，请在 QuickBooks Online 中设置一个应付账款科目',
        [REIMBURSABLE.JOURNAL_ENTRY]: '若要使用分录导出功能，请在 QuickBooks Online 中设置一个日记账账户',
        [REIMBURSABLE.CHECK]: '要使用支票导出，请在 QuickBooks Online 中设置一个银行账户',
    },
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '在 QuickBooks Online 中添加该账户，然后再次同步连接。',
    accountingMethods,
};
