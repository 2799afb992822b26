/*
 * Supplies the Japanese labels and errors for private details such as legal name, birth date and
 * address.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: '住所',
    city: '市区町村',
    dateOfBirth: '生年月日',
    enterDateOfBirth: '生年月日を入力してください',
    enterLegalName: '法的氏名を入力してください',
    enterPhoneNumber: '電話番号を入力してください',
    error: {
        // The wording excludes dateString itself, so it suits a strict lower limit;
        // dateShouldBeBefore is strict in the same way.
        dateShouldBeAfter: (dateString) => `${dateString}より後の日付にしてください。`,
        dateShouldBeBefore: (dateString) => `${dateString}より前の日付にしてください。`,
        hasInvalidCharacter: '名前に使用できるのはラテン文字のみです。',
        // Works without an argument. When zipFormat is missing or empty, the hint about the
        // accepted format is dropped and only the first sentence remains.
        incorrectZipFormat: ({zipFormat} = {}) => `郵便番号の形式が正しくありません。${zipFormat ? `使用できる形式：${zipFormat}` : ''}`,
        invalidPhoneNumber: '有効な電話番号かどうか確認してください（例：+81 3-1234-5678）。',
    },
    isMyDataSafe: '私のデータは安全ですか？',
    legalFirstName: '法的氏名の名',
    legalLastName: '法的氏名の姓',
    postalCode: '郵便番号',
    province: '州または準州',
    region: '都道府県・地域',
    regionOptional: '都道府県・地域（任意）',
    searchCountry: '国を検索',
    searchState: '州を検索',
    street: '番地',
    streetSecondLine: '部屋番号、階、会社名',
    zipCode: '郵便番号',
};
