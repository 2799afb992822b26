/*
 * Gives the Chinese wording for exporting to Sage Intacct and for its automatic sync. The choices
 * for export date and expense type are maps keyed by CONST values, each with its own description
 * beside the values. Reimbursable and non-reimbursable expenses have separate maps with separate
 * constants, so the vendor bill label is written in both and has to be changed in both.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: '首选导出人',
    taxSolution: '税务方案',
    notConfigured: '未配置',
    exportDate: {
        label: '导出日期',
        description: '将导出报表至 Sage Intacct 时使用此日期。',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: '上次报销日期',
                description: '报表中最新报销日期。',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: '导出日期',
                description: '报表导出到 Sage Intacct 的日期。',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: '提交日期',
                description: '报告提交审批的日期。',
            },
        },
    },
    reimbursableExpenses: {
        description: '设置自付费用导出到 Sage Intacct 的方式。',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: '报销报告',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: '供应商账单',
        },
    },
    nonReimbursableExpenses: {
        description: '设置公司卡消费导出到 Sage Intacct 的方式。',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: '信用卡',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: '供应商账单',
        },
    },
    creditCardAccount: '信用卡账户',
    defaultVendor: '默认供应商',
    // One sentence serves both kinds of expense, and the flag decides only whether the negating 非
    // is put before 可报销. With true it reads 可报销费用, with false 非可报销费用. A missing flag is falsy and
    // so gives the non-reimbursable wording.
    defaultVendorDescription: (isReimbursable) => `为 ${isReimbursable ? '' : '非'}可报销费用设置一个默认供应商，用于在 Sage Intacct 中没有匹配供应商的费用。`,
    exportDescription: '配置 Ledgerra 数据导出到 Sage Intacct 的方式。',
    exportPreferredExporterNote: '首选导出人可以是任何工作区管理员；但如果您在“域名设置”中为单张公司卡设置了不同的导出账户，则必须同时是域名管理员。',
    exportPreferredExporterSubNote: '设置后，首选导出人会在自己的账户中看到待导出的报表。',
    noAccountsFound: '未找到账户',
    noAccountsFoundDescription: '请在 Sage Intacct 中添加该账户，然后再次同步连接',
    autoSync: '自动同步',
    autoSyncDescription: 'Ledgerra 将每天自动与 Sage Intacct 同步。',
    inviteEmployees: '邀请员工',
    inviteEmployeesDescription: '导入 Sage Intacct 员工记录，并邀请员工加入此工作区。您的审批流程将默认由经理审批，并可在“成员”页面进一步配置。',
    syncReimbursedReports: '同步已报销的报表',
    syncReimbursedReportsDescription: '每当通过 Ledgerra ACH 支付报表时，将在下方的 Sage Intacct 账户中创建相应的账单付款。',
    paymentAccount: 'Sage Intacct 付款账户',
    accountingMethods,
};
