/*
 * Words the sign-in screen in Japanese, from the welcome text through code entry, single sign-on,
 * account creation and the unlinking of a login.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'チャットするだけで、経費精算が完了',
        body: '領収書を撮って送るだけで精算できます。どの経費についても、その場で話し合えます。',
    },
    getStarted: '始める',
    welcome: 'サインインするか、アカウントを作成してください。必要なのはメールアドレスまたは電話番号だけです。',
    checkInbox: 'メールを確認してください',
    checkMessages: 'メッセージを確認してください',
    // The wording fits email and phone logins alike, as it names no channel.
    codeSent: ({login}) => `${login} にマジックコードを送信しました。まもなく届きます。`,
    oneMoreStep: 'あと1ステップです',
    enterAuthenticatorCode: '認証アプリに表示されるコードを入力してください。',
    enterRecoveryCode: '保管しているリカバリーコードのいずれかを入力してください。各コードは1回だけ使えます。',
    otherPageOpen: '別のページでサインイン中です。そちらで完了するか、閉じてからここで続けてください。',
    deliveryFailure: 'ご連絡できません',
    singleSignOn: {
        title: 'サインイン方法を選択',
        description: 'あなたの会社ではシングルサインオンを利用できます。マジックコードも使えます。',
        useSingleSignOn: 'シングルサインオンを使う',
        useMagicCode: 'マジックコードを使う',
        opening: 'シングルサインオンのページを開いています…',
    },
    signUp: {
        title: 'はじめまして！',
        // Shown for a login that has no account yet, so it leads to the join button.
        description: ({login}) => `${login} は初めてのご利用です。アカウントを作成すると、すぐに使い始められます。`,
        join: 'アカウントを作成',
    },
    unlink: {
        title: 'あと少しです',
        // Both logins appear twice: the user can sign in with primaryLogin, or unlink login to use
        // it alone. Swapping the two would reverse that advice.
        description: ({login, primaryLogin}) =>
            `${login} は ${primaryLogin} のアカウントに追加されましたが、まだ認証されていません。${primaryLogin} でサインインするか、${login} のリンクを解除して単独で使用してください。`,
        unlink: 'リンクを解除',
    },
};
