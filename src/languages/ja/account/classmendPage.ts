/*
 * Supplies the Japanese wording for a page where teachers identify themselves, or where someone
 * names a teacher or introduces a principal. The school address text asks for two steps, adding it
 * as a contact method and then making it the default, before the person goes on.
 */
import type {TranslationTable} from '../../types';

export const classmendPage: TranslationTable['classmendPage'] = {
    addSchoolEmail: '先に学校のメールアドレスを追加してください',
    addSchoolEmailText: 'その学校の先生であることを確認するため、学校のメールアドレスが必要です。連絡方法に追加して、デフォルトに設定してください。',
    contactMethods: '連絡方法へ移動',
    emailOrPhone: 'メールアドレスまたは電話番号',
    error: {
        enterEmail: 'メールアドレスを入力してください。',
        enterPhoneEmail: '有効なメールアドレスまたは電話番号を入力してください。',
        enterValidEmail: '有効なメールアドレスを入力してください。',
        tryDifferentEmail: '別のメールアドレスをお試しください。',
    },
    iAmATeacher: '私は教師です',
    iKnowATeacher: '教師の知り合いがいます',
    introducePrincipal: '校長先生を紹介',
    introducePrincipalText: '教室の経費のためのチャットが用意されます。',
    principalEmail: '校長先生のメールアドレス',
    principalFirstName: '校長先生の名',
    principalLastName: '校長先生の姓',
    tellUsWho: 'どなたか教えてください。こちらからご連絡します。',
};
