/*
 * Texts for finding an address or the current position. Some are fragments: please,
 * allowPermission and tryAgain form one sentence when joined in that order.
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: '在设置中允许访问位置',
    notFound: '无法找到您的位置。请重试，或手动输入地址。',
    permissionDenied: '您似乎已拒绝位置访问权限。',
    please: '请',
    searchFailed: '地址搜索没有响应。请重试。',
    searchOffline: '地址建议需要联网。请输入完整地址，我们会在您恢复联网后查找。',
    useCurrent: '使用当前位置',
    tryAgain: '，然后重试。',
};
