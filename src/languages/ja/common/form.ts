/*
 * Supplies Japanese form wording for errors and hidden input.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    // Returns both forms and leaves the choice to the caller.
    fixErrors: () => ({one: '続けるには上のエラーを修正してください。', other: (count: number) => `続けるには上の ${count} 件のエラーを修正してください。`}),
    hidePassword: '入力内容を隠す',
    showPassword: '入力内容を表示',
};
