/*
 * Errors for an invalid email or phone number, with an example format.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: '电子邮箱无效',
    errorMessageInvalidPhone: '请输入有效的电话号码。美国以外的号码需要加上国家/地区代码（例如 +49 30 901820）。',
};
