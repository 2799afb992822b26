/*
 * Form texts; the error count is used only in the plural wording.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    fixErrors: () => ({one: '请先修正上方的错误，然后继续。', other: (count) => `请先修正上方的 ${count} 处错误，然后继续。`}),
    hidePassword: '隐藏输入内容',
    showPassword: '显示输入内容',
};
