/*
 * Gives the Chinese wording for Xero: choosing an organization, mapping its data and exporting
 * bills. Options and bill statuses are keyed by literal names, not CONST values, so a renamed key
 * has to change here by hand.
 */
import type {TranslationTable} from '../../../types';

export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: '选择您要从中导入数据的 Xero 组织。',
    noOrganizationsFound: '未找到组织',
    noOrganizationsFoundDescription: '请在 Xero 中添加组织，然后再次同步连接。',

    trackingCategories: '跟踪类别',
    trackingCategoriesDescription: '选择如何在 Ledgerra 中处理 Xero 跟踪类别。',
    // Ends on 导入为 ("import as"), so the chosen target is not part of this text.
    mapTrackingCategoryTo: (categoryName) => `将 ${categoryName} 导入为`,
    mapTrackingCategoryToDescription: (categoryName) => `选择为费用编码时在哪里找到 ${categoryName}。`,
    trackingCategoriesOptions: {
        DEFAULT: 'Xero 联系人默认值',
        TAG: '标签',
        REPORT_FIELD: '报表字段',
    },
    customers: '向客户计费',
    customersDescription: '选择是否在 Ledgerra 中向客户计费。您可以用 Xero 客户联系人标记费用。',

    purchaseBillDate: '采购账单日期',
    purchaseBillStatus: '采购账单状态',
    purchaseBillStatusDescription: '自付费用将导出为此状态的采购账单。',
    purchaseBillStatuses: {
        DRAFT: '草稿',
        AWAITING_APPROVAL: '等待审批',
        AWAITING_PAYMENT: '等待付款',
    },
    bankAccount: 'Xero 银行账户',
    bankAccountDescription: '公司卡费用将作为银行交易过账到此账户。',
};
