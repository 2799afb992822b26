/*
 * Words the collection of signer details for a business bank account in Japanese. The texts cover
 * the user's own role, naming one or two directors, asking a director by email and waiting for the
 * answers. Accounts in Australian dollars need two directors, as twoDirectors says.
 */
import type {TranslationTable} from '../../types';

export const signerInfoStep: TranslationTable['signerInfoStep'] = {
    alreadyGiven: 'あなたの情報はすでに送信されています。',
    areYouDirector: ({companyName}) => `あなたは ${companyName} の取締役または上級役員ですか？`,
    director: '会社の取締役',
    enterDetails: '情報を入力',
    error: {
        sameSigner: '別の人を指定してください。',
    },
    fullName: '法的氏名',
    /** Follows the name of the member who connects the account. */
    isConnecting: ({bankAccountLastFour, currency}) =>
        `は、${currency} で従業員に支払うため、末尾が ${bankAccountLastFour} の ${currency} 建て法人口座を Ledgerra に接続しています。次のステップには、取締役の署名者情報が必要です。`,
    jobTitle: '役職',
    lawWantsSigner: '法律により、銀行は事業の署名者を把握する必要があります。',
    reminderSent: 'リマインダーを送信しました。',
    sendReminder: 'リマインダーを送信',
    signerEmail: '取締役のメールアドレス',
    signerInfo: '署名者情報',
    thankYou: 'ありがとうございます！',
    thankYouDescription: 'これ以上の手続きは必要ありません。全員の回答がそろうと、銀行口座の審査が始まります。',
    twoDirectors: 'オーストラリアドルの口座には、2人の取締役の署名が必要です。',
    waiting: '取締役の回答を待っています',
    // さん follows the address directly, so the sentence fits one recipient.
    waitingDescription: ({email}) => `${email} さんに情報の入力を依頼しました。入力は約5分で終わり、回答があるとすぐに続けられます。`,
    waitingForYou: 'あなたの情報が必要です',
    waitingForYouDescription: 'あなたは会社を代表して署名する取締役に指定されています。情報を入力していただくと、銀行口座の設定を進められます。',
    whatsYourAddress: '自宅の住所を入力してください',
    whatsYourDOB: '生年月日を入力してください',
    whatsYourJobTitle: '役職を入力してください',
    whatsYourName: '名前を入力してください',
    // The number two is part of the text, so this question suits only accounts that need two
    // signers; whoIsDirector is the wording for one.
    whoAreDirectors: ({companyName}) => `${companyName} のどの2人の取締役または上級役員が署名しますか？`,
    whoIsDirector: ({companyName}) => `${companyName} の取締役または上級役員は誰ですか？`,
    // Presumes that one director is already known, as it asks only for the other.
    whoIsOtherDirector: ({companyName}) => `${companyName} のもう1人の取締役は誰ですか？`,
};
