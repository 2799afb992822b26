/*
 * Supplies the Simplified Chinese texts of the profile, which separate what everyone sees from
 * what only the user sees. The legal name has its own explanation because it differs from the
 * display name.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: '公开',
    publicSubtitle: '所有人都可以看到。',
    private: '私人',
    privateSubtitle: '只有您可以看到。',
    displayName: '显示名称',
    displayNameText: '所有人在聊天和费用中看到的您的姓名。',
    firstName: '名字',
    lastName: '姓氏',
    legalName: '法定姓名',
    legalNameText: '您在护照或身份证件上的姓名。差旅预订和卡片会使用此姓名。',
    pronouns: '人称代词',
    pronounsText: '显示在您的姓名旁边。再次点击已选中的选项即可不显示。',
    birthdayInFuture: '出生日期不能是将来的日期。',
};
