/*
 * Gives the Chinese wording for importing tags from a spreadsheet, with one level or several.
 * Clearing happens before a file is chosen, replacing only after the import, so their warnings
 * differ. With ledger codes each level takes two columns: three levels fill six.
 */
import type {TranslationTable} from '../../../types';

export const tagImport: TranslationTable['workspace']['tagImport'] = {
    choose: '您的标签如何组织？',
    singleLevel: '一个标签列表',
    singleLevelDescription: '文件的每一行是一个标签。每笔费用使用其中一个。',
    multiLevel: '多级标签',
    multiLevelDescription: '文件的每一列是一个级别。每笔费用在每个级别各使用一个标签。',
    clearTitle: '删除现有标签？',
    clearPrompt: '在您选择文件之前，此工作区的所有标签将立即删除。建议您先下载这些标签。',
    clearConfirm: '删除标签并继续',
    replaceTitle: '替换现有标签？',
    replacePrompt: '导入后，文件中的级别和标签将取代所有现有内容。建议您先下载现有标签。',
    download: '下载现有标签',
    settingsTitle: '标签级别',
    containsHeader: '第一行是级别名称',
    containsHeaderDescription: '如果没有名称，级别将命名为“标签 1”、“标签 2”，依此类推。',
    isIndependent: '各级别相互独立',
    isIndependentDescription: '如果某个级别的标签只能与上一级别的特定标签搭配使用，请关闭此选项。',
    isGLAdjacent: '每个标签旁边都有总账代码',
    isGLAdjacentDescription: '此时每个级别占用文件中的两列。',
};
