/*
 * Simplified Chinese text for the NetSuite connection, from token setup to export and advanced
 * settings. Option texts are keyed by the constants that name the option values, so a stored
 * setting can index its label directly. Import texts live in netsuiteImport and are attached here
 * as one branch. Setup descriptions quote NetSuite menu paths and role names in English, to match
 * what the user looks for there. Those spanning several lines are template literals whose later
 * lines start at the margin, because leading spaces would become part of the text.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * The three kinds of record a report can become in NetSuite. Each has a label and a description
 * under export.destinations.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * Decides whether Ledgerra creates the invoice item at the first invoice export or the user picks
 * an existing one; invoiceItemMissing asks for that pick.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * One journal line for each expense, or one for the report total. These two options carry a label
 * without a description.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Reports have four levels, because supervisor and accounting approval can be given separately or
 * together.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Bills have three levels: the NetSuite default, pending, and approved for posting.
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * Journals show the same three labels as bills but have their own constants, so neither group can
 * index the other's table by assumption.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * The annotation makes the compiler check this object against the translation table, so a renamed
 * key has to change in the type as well.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: '选择您要从中导入数据的 NetSuite 子公司。',
    noSubsidiariesFound: '未找到子公司',
    noSubsidiariesFoundDescription: '请在 NetSuite 中添加子公司，然后再次同步连接。',
    export: {
        reimbursable: '自付费用',
        nonReimbursable: '公司卡费用',
        destinations: {
            [EXPENSE_REPORT]: {label: '报销报告', description: '每份报表都会成为其提交人在 NetSuite 中的报销报告。'},
            [VENDOR_BILL]: {label: '供应商账单', description: '每份报表都会成为应付给 NetSuite 中供应商的账单。'},
            [JOURNAL_ENTRY]: {label: '日记分录', description: '每份报表都会成为日记分录，过账到您选择的账户。'},
        },
        expenseReportsTitle: '将公司卡费用导出为报销报告？',
        expenseReportsPrompt: 'NetSuite 中的报销报告使用每位员工的公司卡账户。您为单张公司卡设置的账户将不再有效。',
        journalPostingAccount: '日记分录应付账户',
        journalPostingAccountDescription: '日记分录将过账到此账户。',
        journalPostingPreference: '日记分录过账偏好',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: '每笔费用单独一行'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: '报表总额合并为一行'},
        },
        receivableAccount: '发票应收账户',
        receivableAccountDescription: '导出的发票将过账到此账户。',
        invoiceItem: '发票品目',
        invoiceItemMissing: '请选择品目',
        invoiceItemPreferences: {
            [CREATE]: {label: '为我创建一个', description: 'Ledgerra 会在导出第一张发票时为发票明细创建品目。'},
            [SELECT]: {label: '选择现有品目', description: '发票明细将使用您在下方选择的品目。'},
        },
        noItemsFound: '未找到发票品目',
        noItemsFoundDescription: '请在 NetSuite 中添加该品目，然后再次同步连接。',
        taxPostingAccount: '税费过账账户',
        taxPostingAccountDescription: '导出费用的税费将过账到此账户。',
        provincialTaxPostingAccount: '省税过账账户',
        provincialTaxPostingAccountDescription: '导出费用的省税将过账到此账户。',
        foreignCurrencyAmount: '导出外币金额',
        foreignCurrencyAmountDescription: '报销报告会保留每笔费用的原始货币。',
        nextOpenPeriod: '导出到下一个未结期间',
        nextOpenPeriodDescription: '已结期间的报表会归入下一个未结期间。',
    },
    advancedConfig: {
        defaultApprovalAccount: 'NetSuite 默认值',
        reimbursementAccount: '报销付款账户',
        reimbursementAccountDescription: '选择您用于报销付款的银行账户，我们会在 NetSuite 中创建付款。',
        collectionAccount: '收款账户',
        collectionAccountDescription: '发票付款后，我们会使用此账户在 NetSuite 中创建付款。',
        approvalAccount: '应付账款审批账户',
        approvalAccountDescription: '选择在 NetSuite 中用于审批交易的账户。如果您同步已报销的报表，账单付款也会以此账户创建。',
        expenseReportApproval: '报销报告审批级别',
        expenseReportApprovalDescription: '报销报告到达 NetSuite 时的审批状态。',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'NetSuite 默认偏好'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: '仅主管已批准'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: '仅会计已批准'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: '主管和会计均已批准'},
        },
        vendorBillApproval: '供应商账单审批级别',
        vendorBillApprovalDescription: '供应商账单到达 NetSuite 时的审批状态。',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'NetSuite 默认偏好'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: '待审批'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: '已批准过账'},
        },
        journalEntryApproval: '日记分录审批级别',
        journalEntryApprovalDescription: '日记分录到达 NetSuite 时的审批状态。',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'NetSuite 默认偏好'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: '待审批'},
            [JOURNALS.JOURNALS_APPROVED]: {label: '已批准过账'},
        },
        customFormID: '自定义表单 ID',
        customFormIDDescription: '除非您为导出内容设置了表单，否则 Ledgerra 会使用 NetSuite 中的首选表单。',
        // Joins destination straight to the following text, so it must be a translated label such
        // as those in export.destinations: 报销报告 gives 报销报告的表单 ID.
        customFormIDOf: ({destination}) => `${destination}的表单 ID`,
    },
    tokenInput: {
        title: 'NetSuite 设置',
        formSteps: {
            enableTokenAuthentication: {
                title: '启用基于令牌的身份验证',
                description: `在 NetSuite 中，前往 *Setup > Company > Enable Features > SuiteCloud*。

开启 *Token-based authentication* 和 *SOAP web services*，然后保存。`,
            },
            installBundle: {
                title: '安装 Ledgerra 软件包',
                description: `在 NetSuite 中，前往 *Customization > SuiteBundler > Search & Install Bundles*。

搜索“Ledgerra”，并安装找到的软件包。`,
            },
            assignRole: {
                title: '为用户分配角色',
                description: `在 NetSuite 中，前往 *Lists > Employees*，并打开将要连接 Ledgerra 的用户。

在 *Access* 下，添加角色 *Ledgerra Integration*。该角色可以使用 Web 服务和访问令牌。`,
            },
            createAccessToken: {
                title: '创建访问令牌',
                description: `在 NetSuite 中，前往 *Setup > Users/Roles > Access Tokens > New*。

选择应用 *Ledgerra* 以及上一步中的用户和角色，然后保存。

NetSuite 只显示一次 *Token ID* 和 *Token secret*。在输入这两项之前，请勿关闭页面。`,
            },
            enterCredentials: {
                title: '输入您的令牌',
                formInputs: {
                    netSuiteAccountID: 'NetSuite 账户 ID',
                    netSuiteTokenID: '令牌 ID',
                    netSuiteTokenSecret: '令牌密钥',
                },
                netSuiteAccountIDDescription: '在 NetSuite 中，可在 *Setup > Company > Company Information* 下找到。',
            },
        },
    },
};
