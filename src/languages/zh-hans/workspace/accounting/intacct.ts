/*
 * Simplified Chinese text for the Sage Intacct connection: setup, imports and user-defined
 * dimensions. The mapping constants tie the text to the configuration: mappingNames offers the
 * names as a table, and mappingTitle offers them through a function with a fallback. A title
 * chosen that way is what toggleImportTitle expects to receive, since it inserts its argument into
 * the sentence unchanged.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/**
 * Serves both as computed keys in mappingNames and as case values in mappingTitle, so a mapping
 * added here needs an entry in both places.
 */
const {MAPPINGS} = CONST.SAGE_INTACCT_CONFIG;

/** Set-up, import and user-defined dimensions of Sage Intacct */
export const intacct: TranslationTable['workspace']['intacct'] = {
    sageIntacctSetup: 'Sage Intacct 设置',
    prerequisitesTitle: '在你连接之前…',
    downloadLedgerraPackage: '下载适用于 Sage Intacct 的 Ledgerra 软件包',
    followSteps: '请按照我们的《操作指南：如何连接到 Sage Intacct》中的步骤进行操作',
    enterCredentials: '输入您的 Sage Intacct 凭证',
    entity: '实体',
    entityDescription: '选择您的工作区所使用账簿对应的实体。',
    mappingNames: {
        [MAPPINGS.DEPARTMENTS]: '部门',
        [MAPPINGS.CLASSES]: '类别',
        [MAPPINGS.LOCATIONS]: '位置',
        [MAPPINGS.CUSTOMERS]: '客户',
        [MAPPINGS.PROJECTS]: '项目（工作）',
    },
    noTaxSolutions: '未找到税务方案',
    noTaxSolutionsDescription: '请在 Sage Intacct 中添加税务方案，然后再次同步连接。',
    noDimensionsDescription: '您的公司在 Sage Intacct 中定义的维度可以在费用和报表中选择。',
    employeeDefault: 'Sage Intacct 员工默认值',
    employeeDefaultDescription: '如果员工已在 Sage Intacct 中设置了默认部门，该部门将自动应用到其报销费用中。',
    displayedAsTagDescription: '可以为员工报表中的每笔费用选择部门。',
    displayedAsReportFieldDescription: '所选部门将应用于员工报表中的所有费用。',
    // Expects the translated title, not the mapping key: 部门 yields a sentence with 部门 in bold.
    toggleImportTitle: ({mappingTitle}) => html`选择如何在 Ledgerra 中处理 Sage Intacct <strong>${mappingTitle}</strong>。`,
    expenseTypes: '费用类型',
    expenseTypesDescription: '您的 Sage Intacct 费用类型将作为类别导入 Ledgerra。',
    accountTypesDescription: '您的 Sage Intacct 科目表将作为类别导入到 Ledgerra 中。',
    importTaxDescription: '从 Sage Intacct 导入采购税率。',
    userDefinedDimensions: '用户自定义维度',
    addUserDefinedDimension: '添加用户定义维度',
    integrationName: '集成名称',
    dimensionExists: '已存在具有此名称的维度。',
    removeDimension: '移除用户定义维度',
    removeDimensionPrompt: '您确定要移除此用户定义维度吗？',
    userDefinedDimension: '用户自定义维度',
    addAUserDefinedDimension: '添加用户定义维度',
    detailedInstructionsLink: '查看详细说明',
    detailedInstructionsRestOfSentence: '关于添加用户定义维度。',
    // Takes no count itself; the other form is a function that receives it later, so 3 gives 已添加 3
    // 个 UDD.
    userDimensionsAdded: () => ({one: '已添加 1 个 UDD', other: (count) => `已添加 ${count} 个 UDD`}),
    // Repeats the wording of mappingNames, so change both together. A name outside the five cases
    // becomes 映射, a general word for a mapping.
    mappingTitle: ({mappingName}) => {
        switch (mappingName) {
            case MAPPINGS.DEPARTMENTS:
                return '部门';
            case MAPPINGS.CLASSES:
                return '类别';
            case MAPPINGS.LOCATIONS:
                return '位置';
            case MAPPINGS.CUSTOMERS:
                return '客户';
            case MAPPINGS.PROJECTS:
                return '项目（工作）';
            default:
                return '映射';
        }
    },
};
