/*
 * Simplified Chinese text for what is imported from NetSuite: departments, classes, locations,
 * customers, projects, tax groups, custom segments, records and lists. It becomes the import
 * branch of the NetSuite texts. Small functions build sentences from names that are already
 * translated, while customSegments and customLists hold the text for their lists, add forms and
 * removal prompts. The add forms follow the fields objects, which name the same values once an
 * entry exists.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/** What comes from NetSuite into a workspace */
export const netsuiteImport: TranslationTable['workspace']['netsuite']['import'] = {
    departments: '部门',
    classes: '分类',
    locations: '地点',
    // Field is a translated name such as 部门, which gives 选择如何在 Ledgerra 中处理 NetSuite 部门。
    mappingDescription: ({field}) => `选择如何在 Ledgerra 中处理 NetSuite ${field}。`,
    customersAndProjects: '客户和项目',
    customersAndProjectsDescription: '选择如何在 Ledgerra 中处理 NetSuite 客户和项目。',
    importCustomers: '导入客户',
    importJobs: '导入项目',
    crossSubsidiaryCustomers: '所有子公司的客户',
    crossSubsidiaryCustomersDescription: '同时导入其他子公司的客户。',
    taxesDescription: '从 NetSuite 导入税组。',
    customersOrJobs: {
        customers: '客户',
        jobs: '项目',
        // Expects translated words, not keys. With 客户 and 项目 imported as 标签 it gives 客户和项目，标签;
        // with one field the joining 和 disappears. An empty list would leave the text starting
        // with the comma.
        label: ({importFields, importType}) => `${importFields.join('和')}，${importType}`,
    },
    importTypes: {
        TAG: {label: '标签', description: '费用明细级别'},
        REPORT_FIELD: {label: '报表字段', description: '报表级别'},
        NETSUITE_DEFAULT: {label: 'NetSuite 员工默认值', description: '不导入 Ledgerra，导出时应用'},
    },
    importCustomFields: {
        // Joins the types in the order given: 标签 and 报表字段 give 导入为标签和报表字段. A single type is shown
        // without 和.
        label: ({importedTypes}) => `导入为${importedTypes.join('和')}`,
        chooseOptionBelow: '请在下方选择一项：',
        confirmTitle: '请再次核对',
        // Puts fieldName directly after the verb, so a label from the fields objects fits: 名称
        // gives 请输入名称.
        requiredFieldError: ({fieldName}) => `请输入${fieldName}`,
        customSegments: {
            title: '自定义分段/记录',
            addText: '添加自定义分段/记录',
            recordTitle: '自定义分段/记录',
            emptyTitle: '没有自定义分段或记录',
            emptySubtitle: '添加后，其值将在下次同步时导入您的工作区。',
            helpLink: CONST.NETSUITE_CUSTOM_SEGMENTS_HELP_URL,
            helpLinkText: '查看详细说明',
            helpText: '，了解如何导入自定义分段和记录。',
            removeTitle: '移除自定义分段/记录',
            removePrompt: '您确定要移除此自定义分段/记录吗？其值将不再导入。',
            fields: {segmentName: '名称', internalID: '内部 ID', scriptID: '脚本 ID', mapping: '显示为'},
            addForm: {
                segmentRecordType: '您要添加自定义分段还是自定义记录？',
                segmentType: '类型',
                segmentTitle: '自定义分段',
                recordTitle: '自定义记录',
                customSegmentNameTitle: '自定义分段的名称是什么？',
                customRecordNameTitle: '自定义记录的名称是什么？',
                customSegmentNameHelp: '可在 NetSuite 的 *Customizations > Links, Records & Fields > Custom Segments* 下找到。',
                customRecordNameHelp: '在 NetSuite 的全局搜索中输入 *Transaction Column Field* 即可找到。',
                customSegmentInternalIDTitle: '内部 ID 是什么？',
                customRecordInternalIDTitle: '内部 ID 是什么？',
                customSegmentInternalIDHelp: '在 NetSuite 的 *Home > Set Preferences > Show Internal ID* 下开启内部 ID，之后 ID 会显示在自定义分段列表中。',
                customRecordInternalIDHelp: '在 NetSuite 的全局搜索中输入“Transaction Line Fields”，并打开自定义记录。其内部 ID 显示在左侧。',
                customSegmentScriptIDTitle: '脚本 ID 是什么？',
                customRecordScriptIDTitle: '交易列 ID 是什么？',
                customSegmentScriptIDHelp: `在 NetSuite 中打开自定义分段。

如果显示为 *标签*，请使用 *Application and Sourcing > Transaction Columns* 下的 *Field ID*。如果显示为 *报表字段*，请使用 *Transactions* 下的 ID。`,
                customRecordScriptIDHelp: '在 NetSuite 的 *Transaction Line Fields* 下打开自定义记录。其 ID 以“custcol”开头。',
                customSegmentMappingTitle: '此自定义分段在 Ledgerra 中应如何显示？',
                customRecordMappingTitle: '此自定义记录在 Ledgerra 中应如何显示？',
            },
            errors: {
                // One message covers segments and records alike, since both are kept in the same
                // section. For the label 脚本 ID it says that a segment or record using this script
                // ID already exists.
                uniqueFieldError: ({fieldName}) => `已存在使用此${fieldName}的自定义分段或记录`,
            },
        },
        customLists: {
            title: '自定义列表',
            addText: '添加自定义列表',
            recordTitle: '自定义列表',
            emptyTitle: '没有自定义列表',
            emptySubtitle: '添加后，其值将在下次同步时导入您的工作区。',
            helpLink: CONST.NETSUITE_CUSTOM_LISTS_HELP_URL,
            helpLinkText: '查看详细说明',
            helpText: '，了解如何导入自定义列表。',
            removeTitle: '移除自定义列表',
            removePrompt: '您确定要移除此自定义列表吗？其值将不再导入。',
            fields: {listName: '名称', internalID: '内部 ID', transactionFieldID: '交易字段 ID', mapping: '显示为'},
            addForm: {
                listNameTitle: '选择自定义列表',
                noListsFound: '未找到自定义列表',
                noListsFoundDescription: '请在 NetSuite 中添加该列表，然后再次同步连接。',
                transactionFieldIDTitle: '交易字段 ID 是什么？',
                transactionFieldIDHelp: `在 NetSuite 的全局搜索中输入“Transaction Line Fields”，并打开使用该列表的字段。

其 ID 显示在左侧，以“custcol”开头。`,
                mappingTitle: '此自定义列表在 Ledgerra 中应如何显示？',
            },
        },
    },
};
