/*
 * Prompt for finding a person by name, email or phone.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: '姓名、电子邮箱或电话号码',
};
