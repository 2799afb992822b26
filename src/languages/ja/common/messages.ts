/*
 * Supplies the Japanese errors for invalid email addresses and phone numbers.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'メールアドレスが無効です',
    errorMessageInvalidPhone: '有効な電話番号を入力してください。米国以外の番号には国番号が必要です（例：+49 30 901820）。',
};
