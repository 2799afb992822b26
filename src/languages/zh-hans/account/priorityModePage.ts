/*
 * Supplies the Simplified Chinese texts for choosing what the inbox shows. Each mode pairs a label
 * with its description, and the notice explains a switch to the focused mode.
 */
import type {TranslationTable} from '../../types';

export const priorityModePage: TranslationTable['priorityModePage'] = {
    priorityMode: '优先模式',
    explainerText: '选择收件箱显示所有聊天，还是仅显示等待您处理的聊天。',
    priorityModes: {
        default: {label: '最新', description: '显示所有聊天，最新的在前'},
        gsd: {label: '专注', description: '仅显示未读和已置顶的聊天，按名称排序'},
    },
    notice: {
        title: '欢迎使用专注模式',
        prompt: '您的聊天很多，因此收件箱现在仅显示未读、已置顶或等待您处理的聊天。您可以随时在“账户 > 偏好设置 > 优先模式”中更改。',
    },
};
