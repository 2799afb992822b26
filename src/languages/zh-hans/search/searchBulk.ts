/*
 * Simplified Chinese text for acting on many search results at once and for arranging table
 * columns.
 */
import type {TranslationTable} from '../../types';

export const searchBulk: TranslationTable['searchBulk'] = {
    offline: '此操作需要联网。您的选择会保留，恢复联网后可以重试。',
    exportAllTitle: '导出所有匹配项',
    exportAllPrompt: '内容过多，无法在此处下载。Dovetta 可以通过聊天将文件发送给您。',
    exportAllConfirm: '将文件发送给我',
    // Returns both plural forms; the singular has its number written out, so count appears just in
    // the other form.
    deleteConfirmation: ({count}) => ({
        one: '您确定要删除此费用吗？',
        other: `您确定要删除这 ${count} 笔费用吗？`,
    }),
    payApart: {
        title: '请逐个工作区付款',
        prompt: '这些报表属于不同的工作区，而您尚未在每个工作区中付过款。请先选择一个工作区的报表并选择付款方式。之后，您就可以一起支付。',
    },
    payWays: {
        elsewhere: '标记为已付款',
        businessAccount: '企业银行账户',
        personalAccount: '个人账户',
    },
    columns: {
        explanation: '选择表格显示的内容。拖动列，或按 Alt 键加方向键来移动。',
        reset: '恢复默认列',
        required: '始终显示',
        avatar: '头像',
        // Position is printed as given, so it must count from one: position 2 of total 5 gives 第 2
        // 列，共 5 列.
        moved: ({column, position, total}) => `${column} 现在是第 ${position} 列，共 ${total} 列`,
    },
};
