/*
 * Gives the Chinese wording for connecting, importing from and exporting to QuickBooks Desktop as
 * one typed object. Labels for export dates and account types sit under keys computed from CONST,
 * so code that holds one of those values can look up its text directly. The texts imported from
 * ./quickbooks are used for QuickBooks Online too, so an edit there changes both. setupErrorBody
 * is the one function written here and builds its message when it is called; the other texts are
 * settled while the module loads, so CONST has to be ready by then.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * Besides plain labels, these values are the stems of longer keys, made by adding Description,
 * AccountDescription or Error. If VENDOR_BILL had the value X, its texts would sit at X,
 * XDescription, XAccountDescription and XError. The "as const" on such a key keeps its literal
 * type; without it the template would count as a plain string and the key could not be checked
 * against the translation table.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * CREDIT_CARD is read from this set, but CHECK is read from both: its label, AccountDescription
 * and Error use the reimbursable value, and its Description uses this one. The four keys share one
 * stem only while both CHECK values are equal, so changing one of them alone would move part of
 * the check texts to another key.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: '设置自掏腰包报销如何导出到 QuickBooks Desktop。',
    exportOutOfPocketExpensesCheckToggle: '将支票标记为“稍后打印”',
    exportDescription: '配置 Ledgerra 数据导出到 QuickBooks Desktop 的方式。',
    date: '导出日期',
    exportInvoices: '将发票导出到',
    exportLedgerraCard: '将 Ledgerra Card 交易导出为',
    account: '账户',
    accountDescription: '选择日记分录的过账账户。',
    accountsPayable: '应付账款',
    accountsPayableDescription: '选择在哪里创建供应商账单。',
    bankAccount: '银行账户',
    notConfigured: '未配置',
    bankAccountDescription: '选择从哪里发送支票。',
    creditCardAccount: '信用卡账户',
    exportDate: {
        label: '导出日期',
        description: '将导出报表到 QuickBooks Desktop 时使用此日期。',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: '上次报销日期',
                description: '报表中最新报销日期。',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: '导出日期',
                description: '报表导出到 QuickBooks Desktop 的日期。',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: '提交日期',
                description: '报告提交审批的日期。',
            },
        },
    },
    exportCheckDescription: '我们将为每份 Ledgerra 报告创建一张分项支票，并从下面的银行账户发送。',
    exportJournalEntryDescription: '我们会为每一份 Ledgerra 报告创建一条分项日记账分录，并将其过账到下方的账户。',
    exportVendorBillDescription:
        '我们会为每份 Ledgerra 报告创建一张分项供应商账单，并将其添加到账户如下所示。如果本期间已关闭，我们将记入下一个开放期间的第 1 天。',
    outOfPocketTaxEnabledDescription: 'QuickBooks Desktop 不支持在日记账分录导出中包含税费。由于您在工作区中启用了税费功能，此导出选项不可用。',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: '信用卡',
        [REIMBURSABLE.VENDOR_BILL]: '供应商账单',
        [REIMBURSABLE.JOURNAL_ENTRY]: '日记分录',
        [REIMBURSABLE.CHECK]: '检查',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]: '我们将为每份 Ledgerra 报告创建一张分项支票，并从下面的银行账户发送。',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: '选择将信用卡交易导出到哪里。',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: '选择从哪里发送支票。',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '在 QuickBooks Desktop 中添加该账户，然后再次同步连接',
    qbdSetup: 'QuickBooks Desktop 设置',
    requiredSetupDevice: {
        title: '无法通过此设备连接',
        body1: '您需要在存放 QuickBooks Desktop 公司文件的计算机上设置此连接。',
        body2: '连接后，您可以在任何地方同步和导出。',
    },
    showSetupLink: '显示设置链接',
    setupPage: {
        title: '打开此链接以连接',
        body: '要完成设置，请在运行 QuickBooks Desktop 的电脑上打开以下链接。',
        setupErrorTitle: '出了点问题',
        // A function, because the link is known only when the message is shown. As html is a
        // template tag, it receives the link as a value apart from the surrounding markup. The
        // link lands between the quotes of href, so it has to be a complete address.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>QuickBooks Desktop 连接当前无法使用。请稍后重试，或在问题持续存在时<a href="${dovettaLink}">联系 Dovetta</a>。</centered-text></muted-text>`,
    },
    importDescription: '选择要从 QuickBooks Desktop 导入到 Ledgerra 的编码配置。',
    classes: '分类',
    items: '品目',
    customers: '客户/项目',
    exportCompanyCardsDescription: '设置公司信用卡消费导出到 QuickBooks Desktop 的方式。',
    defaultVendorDescription: '设置一个默认供应商，导出时应用于所有信用卡交易。',
    accountsDescription: '您的 QuickBooks Desktop 科目表将作为类别导入到 Ledgerra 中。',
    accountsSwitchTitle: '选择将新科目导入为已启用还是已禁用的类别。',
    accountsSwitchDescription: '成员创建费用时可以选择已启用的类别。',
    classesDescription: '选择在 Ledgerra 中如何处理 QuickBooks Desktop 类别。',
    tagsDisplayedAsDescription: '费用明细级别',
    reportFieldsDisplayedAsDescription: '报表级别',
    customersDescription: '选择如何在 Ledgerra 中处理 QuickBooks Desktop 客户/项目。',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra 将会每天自动与 QuickBooks Desktop 同步。',
        createEntities: '自动创建实体',
        createEntitiesDescription: '如果供应商在 QuickBooks Desktop 中尚不存在，Ledgerra 会自动创建这些供应商。',
    },
    itemsDescription: '选择如何在 Ledgerra 中处理 QuickBooks Desktop 项目。',
    accountingMethods,
};
