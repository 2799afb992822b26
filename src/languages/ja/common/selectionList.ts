/*
 * Supplies the Japanese label for finding people by name, email or phone.
 */
import type {TranslationTable} from '../../types';

export const selectionList: TranslationTable['selectionList'] = {
    nameEmailOrPhoneNumber: '名前、メールアドレス、電話番号',
};
