/*
 * Supplies the Japanese wording for the profile page, which separates public details from private
 * ones. The display name is public, while the legal name is described as used for travel and
 * cards.
 */
import type {TranslationTable} from '../../types';

export const profilePage: TranslationTable['profilePage'] = {
    public: '公開',
    publicSubtitle: '誰でも閲覧できます。',
    private: '非公開',
    privateSubtitle: 'あなただけが閲覧できます。',
    displayName: '表示名',
    displayNameText: 'チャットや経費で全員に表示される名前です。',
    firstName: '名',
    lastName: '姓',
    legalName: '法的氏名',
    legalNameText: 'パスポートや身分証明書に記載されている氏名です。出張の予約やカードに使用されます。',
    pronouns: '代名詞',
    pronounsText: '名前の横に表示されます。表示しない場合は、選択中のものをもう一度押してください。',
    birthdayInFuture: '生年月日に未来の日付は指定できません。',
};
