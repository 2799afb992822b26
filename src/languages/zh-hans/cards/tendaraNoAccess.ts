/*
 * Supplies the Simplified Chinese refusal shown to support staff, naming the blocked command.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: '没那么快……',
    descriptionWithCommand: ({command}) => `以支持人员身份登录时，您无权执行此操作（命令：${command}）。只有账户所有者可以执行。`,
};
