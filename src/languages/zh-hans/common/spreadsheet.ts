/*
 * Texts for importing a spreadsheet, from choosing a file and matching its columns to the result.
 * Errors take the row and the offending value so the user can find the cell. Counted texts return
 * a one and an other form, and the success message for members builds its sentence from two
 * counts.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * Read once when the module loads, then placed in both hints about multi-level tags.
 */
const {MULTI_LEVEL_TAGS_ARTICLE_LINK} = CONST.IMPORT_SPREADSHEET;

export const spreadsheet: TranslationTable['spreadsheet'] = {
    // Returns both plural forms and leaves the choice to the caller. The count is grouped by
    // locale, so 12345 appears as 12,345.
    chooseColumns: () => ({
        one: '文件有 1 行。请检查每一列的内容。',
        other: (count) => `文件有 ${count.toLocaleString('zh-Hans')} 行。请检查每一列的内容。`,
    }),
    chooseSpreadsheet: '<muted-text>选择一个每行对应一个条目的文件。</muted-text>',
    chooseSpreadsheetMultiLevelTag: html`<muted-text>选择一个每列对应一个级别的文件。<a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">查看示例格式</a>。</muted-text>`,
    columnName: ({name}) => `${name} 列`,
    columns: {
        amount: '金额',
        approvesTo: '审批后转给',
        destination: '目的地',
        enabled: '已启用',
        ignored: '忽略此列',
        submitsTo: '提交给',
    },
    containsHeader: '第一行是标题',
    downloadCSV: '下载 CSV',
    dragAndDrop: '<muted-text>将每行对应一个条目的文件拖放到此处，或在下方选择。</muted-text>',
    dragAndDropMultiLevelTag: html`<muted-text>将每列对应一个级别的文件拖放到此处，或在下方选择。<a href="${MULTI_LEVEL_TAGS_ARTICLE_LINK}">查看示例格式</a>。</muted-text>`,
    // The row number is inserted unchanged, so any offset for the heading row must already be
    // included.
    emptyMappedField: ({fieldName, row}) => `哎呀！第 ${row} 行的“${fieldName}”字段为空。请填写后重试。`,
    emptySheet: '此文件的第一个工作表为空。请选择有内容的文件。',
    encoding: '有些字符显示不正确？请选择文件的来源地区。',
    encodings: {central: '中欧', chinese: '中国', japanese: '日本', mac: '旧版 Mac 软件', western: '西欧、美洲'},
    fieldNotMapped: ({fieldName}) => `哎呀！您尚未对应必填字段（“${fieldName}”）。请检查后重试。`,
    // A formula cell may be stored without a result; opening and saving the file in a spreadsheet
    // program calculates it.
    formula: ({row}) => `第 ${row} 行的公式没有计算结果。请用电子表格程序打开并保存该文件，然后重新选择。`,
    import: '导入电子表格',
    importCategoriesSuccessfulDescription: ({categories}) => `已添加 ${categories} 个类别。`,
    importFailedDescription: '请确保所有字段都已正确填写，然后重试。如果问题仍然存在，请联系 Dovetta。',
    importFailedTitle: '导入失败',
    importMultiLevelTagsSuccessfulDescription: '已添加多级标签。',
    importPerDiemRates: '导入每日津贴标准',
    importPerDiemRatesSuccessfulDescription: ({rates}) => `已添加 ${rates} 项每日津贴标准。`,
    importRows: () => ({one: '导入 1 行', other: (count) => `导入 ${count.toLocaleString('zh-Hans')} 行`}),
    importSpreadsheet: '导入电子表格',
    importSpreadsheetLibraryError: '无法加载电子表格读取器。请检查网络连接后重试。',
    importSuccessfulTitle: '导入成功',
    importTagsSuccessfulDescription: ({tags}) => `已添加 ${tags} 个标签。`,
    invalidFileMessage: '无法读取此文件。请确认它是有内容的电子表格，然后重试。',
    // An unquoted comma separates cells in a CSV file: 28,50 becomes two cells and makes the row
    // longer than the headings, hence the advice on quotation marks.
    longRow: ({row}) => `第 ${row} 行的单元格多于标题。请将带逗号的金额放在引号中，例如 "28,50"。`,
    neededColumns: ({columns}) => `必需的列：${columns}。`,
    noAmount: ({amount, row}) => `第 ${row} 行的金额“${amount}”不是数字。请按 12.50 的格式填写金额。`,
    noCurrency: ({currency, row}) => `第 ${row} 行的货币“${currency}”无效。请填写三个字母的代码，例如 EUR。`,
    noLogin: ({login, row}) => `第 ${row} 行的“${login}”既不是邮箱地址，也不是带国家代码的电话号码。`,
    // The accepted words are written in the text itself, so they must stay in step with what the
    // import reads.
    noRole: ({role, row}) => `第 ${row} 行的角色是“${role}”。请填写“管理员”、“审核员”或“成员”。`,
    noRows: '标题下方没有内容。请选择有数据行的文件，或说明第一行不是标题。',
    noYesOrNo: ({row, value}) => `第 ${row} 行的启用状态填写的是“${value}”。请填写“是”或“否”。`,
    // The currency shown is the one in the named row, which differs from that of earlier rows for
    // the same destination.
    severalCurrencies: ({currency, destination, row}) =>
        `第 ${row} 行中“${destination}”的货币是 ${currency}，但上面的行使用了其他货币。每个目的地请只使用一种货币。`,
    singleFieldMultipleColumns: ({fieldName}) => `哎呀！您将同一个字段（“${fieldName}”）对应到了多列。请检查后重试。`,
    sizeNotMet: '此文件为空。请选择其他文件。',
    textNeeded: '多级标签需从文本文件导入。请将电子表格另存为 CSV，然后选择该文件。',
    tooLarge: '此文件解压后远远超出列表所需的大小。请仅保存第一个工作表，然后重试。',
    tooManyRows: ({limit}) => `此文件超过 ${limit.toLocaleString('zh-Hans')} 行。请将其拆分为多个文件。`,
    // For amounts such as 1,234, where the mark can separate thousands or decimals. Two decimal
    // places settle the reading.
    unclearAmount: ({amount, row}) => `第 ${row} 行的“${amount}”可能表示两种金额。请保留两位小数，例如 1234.00。`,
    upload: '上传电子表格',
    // The count covers new members only; the text says that existing members get neither role
    // updates nor invitations.
    importMemberConfirmation: () => ({
        one: '请确认以下有关将在此次上传中添加的 1 位新的工作区成员的详细信息。现有成员不会收到任何角色更新或邀请消息。',
        other: (count) => `请确认以下有关将在此次上传中添加的 ${count} 位新的工作区成员的详细信息。现有成员不会收到任何角色更新或邀请消息。`,
    }),
    // Rules out the case of no changes first, then the case of both, so the later branches deal
    // with just one non-zero count. With added 0 and updated 3 the result is 已更新 3 名成员。
    importMembersSuccessfulDescription: ({added, updated}) => {
        if (!added && !updated) {
            return '尚未添加或更新任何成员。';
        }
        if (added && updated) {
            return `已添加 ${added} 名成员，已更新 ${updated} 名成员。`;
        }
        if (updated) {
            // Reached only when nobody was added and updated is not 0, so the singular wording
            // here stands for 1.
            return updated > 1 ? `已更新 ${updated} 名成员。` : '1 名成员已更新。';
        }
        return added > 1 ? `已添加 ${added} 名成员。` : '已添加 1 名成员。';
    },
};
