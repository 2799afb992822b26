/*
 * Texts for areas with nothing to show: an inbox with no messages left and a pane with no open
 * chat.
 */
import type {TranslationTable} from '../../types';

export const emptyAreas: TranslationTable['emptyAreas'] = {
    inbox: {
        title: '您已处理完所有消息',
        subtitle: '通过搜索查找聊天，或点击 + 按钮开始新聊天。',
    },
    noChat: {
        title: '未打开任何聊天',
        subtitle: '从收件箱中选择一个聊天，即可在此处阅读。',
    },
};
