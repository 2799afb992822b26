/*
 * Supplies the Simplified Chinese prompts, field labels and errors for private details such as
 * birth date and address.
 */
import type {TranslationTable} from '../../types';

export const privatePersonalDetails: TranslationTable['privatePersonalDetails'] = {
    address: '地址',
    city: '城市',
    dateOfBirth: '出生日期',
    enterDateOfBirth: '您的出生日期是？',
    enterLegalName: '您的法定姓名是？',
    enterPhoneNumber: '您的电话号码是？',
    error: {
        // The date is inserted as given, so it must arrive already formatted for display.
        dateShouldBeAfter: (dateString) => `日期应晚于 ${dateString}。`,
        dateShouldBeBefore: (dateString) => `日期应早于 ${dateString}。`,
        hasInvalidCharacter: '姓名只能包含拉丁字母。',
        // The default empty object lets this be called without an argument; destructuring
        // undefined would throw. Without zipFormat the second sentence is left out.
        incorrectZipFormat: ({zipFormat} = {}) => `邮政编码格式不正确。${zipFormat ? `可接受的格式：${zipFormat}。` : ''}`,
        invalidPhoneNumber: '请确保电话号码有效（例如 +86 10 1234 5678）。',
    },
    isMyDataSafe: '我的数据安全吗？',
    legalFirstName: '法定名字',
    legalLastName: '法定姓氏',
    postalCode: '邮政编码',
    province: '省或地区',
    region: '省/地区',
    regionOptional: '省/地区（选填）',
    searchCountry: '搜索国家/地区',
    searchState: '搜索州',
    street: '街道地址',
    streetSecondLine: '公寓、楼层或公司',
    zipCode: '邮政编码',
};
