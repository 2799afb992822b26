/*
 * Simplified Chinese text explaining contact import before the user allows or postpones it.
 */
import type {TranslationTable} from '../../types';

export const contactPermissionModal: TranslationTable['contactPermissionModal'] = {
    title: '查找您认识的人',
    prompt: '当您查找联系人时，Ledgerra 可以显示通讯录中的人。在您选择之前，不会邀请任何人。',
    allow: '导入联系人',
    notNow: '以后再说',
};
