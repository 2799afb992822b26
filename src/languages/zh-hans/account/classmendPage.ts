/*
 * Simplified Chinese texts for introducing a teacher or a principal, including the request for a
 * school email address.
 */
import type {TranslationTable} from '../../types';

/**
 * The three email errors cover different cases: nothing entered, a malformed address, and an
 * address that should be replaced by another.
 */
export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: '请先添加您的学校邮箱',
    addSchoolEmailText: '我们需要您的学校邮箱，以确认您在那里任教。您可以将其添加到联系方式，并设为默认。',
    contactMethods: '前往联系方式',
    emailOrPhone: '电子邮箱或电话号码',
    error: {
        enterEmail: '请输入电子邮箱。',
        enterPhoneEmail: '请输入有效的电子邮箱或电话号码。',
        enterValidEmail: '请输入有效的电子邮箱。',
        tryDifferentEmail: '请尝试其他电子邮箱。',
    },
    iAmATeacher: '我是老师',
    iKnowATeacher: '我认识一位老师',
    introducePrincipal: '介绍您的校长',
    introducePrincipalText: '您将获得一个用于课堂费用的聊天。',
    principalEmail: '校长的电子邮箱',
    principalFirstName: '校长的名字',
    principalLastName: '校长的姓氏',
    tellUsWho: '告诉我们这位老师是谁，我们会与其联系。',
};
