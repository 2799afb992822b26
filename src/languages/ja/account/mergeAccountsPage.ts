/*
 * Supplies the Japanese wording for merging one account into another: entering the other login,
 * confirming it with a magic code, and reading the result. Failures have one message per cause,
 * because the way out differs. Some texts carry markup tags, so they need a renderer that
 * understands them.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'この操作は元に戻せないことを理解しました。',
        // The login here is the account that stays; the one typed into the form is merged into it.
        description: ({login}) =>
            `${login} に統合するアカウントのログイン情報を入力してください。チャット、経費、ワークスペースも引き継がれ、どちらのログイン情報でもサインインできます。`,
    },
    accountValidate: {
        // In this step login is where the code was sent, which the user must be able to read to
        // prove ownership.
        description: ({login}) => `ご本人のアカウントであることを確認するため、${login} に送信されたマジックコードを入力してください。`,
        errors: {
            fallback: '問題が発生しました。後でもう一度お試しください。',
            incorrectMagicCode: 'マジックコードが正しくないか、無効です。もう一度お試しいただくか、新しいコードをリクエストしてください。',
        },
    },
    mergeAccount: 'アカウントを統合',
    // The dovetta-link tag carries no target of its own, so the renderer has to supply one.
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text><strong>${email}</strong> はロックされているため、ほかのアカウントに統合できません。<dovetta-link>Dovetta にお問い合わせください</dovetta-link>。</centered-text></muted-text>`,
    // Only this direction of the merge is refused, so the text suggests merging the other account
    // into this one.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text><strong>${email}</strong> はドメイン管理者によってメインのログイン情報に設定されているため、ほかのアカウントに統合できません。代わりに、ほかのアカウントをこのアカウントに統合してください。</centered-text></muted-text>`,
    // The domain is the part after the first "@", so "x@y" gives "y". Without an "@" there is no
    // second piece, and the fallback shows an empty string instead of "undefined".
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text><strong>${email.split('@')[1] ?? ''}</strong> によって管理されているため、<strong>${email}</strong> を統合できません。<dovetta-link>Dovetta までお問い合わせください</dovetta-link>。</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}) =>
            html`<muted-text><centered-text><strong>${email}</strong> で2要素認証（2FA）が有効になっているため、アカウントを統合できません。<strong>${email}</strong> の 2FA を無効にしてから、もう一度お試しください。</centered-text></muted-text>`,
    },
    // With no account behind the email there is nothing to merge, so contactMethodLink leads to
    // adding it as a contact method.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text><strong>${email}</strong> には Ledgerra アカウントがないため、アカウントを統合できません。代わりに<a href="${contactMethodLink}">連絡先方法として追加</a>してください。</centered-text></muted-text>`,
    mergeSuccess: {
        // Order matters: data moved out of from and into to.
        description: ({from, to}) =>
            html`<muted-text><centered-text><strong>${from}</strong> から <strong>${to}</strong> へ、すべてのデータを統合しました。今後は、どちらのログイン情報でもこのアカウントを使用できます。</centered-text></muted-text>`,
    },
    results: {
        // The whole phrase around the email is the link, and confirmLink is its target.
        accountUnvalidated: ({email, confirmLink}) =>
            html`ほかのアカウントを統合する前に、<a href="${confirmLink}"><strong>${email}</strong> を認証</a>してください。`,
        failureTitle: 'これらのアカウントは統合できません',
        invoicing: ({email}) => html`<strong>${email}</strong> は請求書払いのサブスクリプションの所有者であるため、統合できません。`,
        // Goes with openClassic, since the text tells the user to do the merge in the classic app.
        lumireader: ({email}) => html`ここでは <strong>${email}</strong> を統合できません。クラシック版のアプリで統合してください。`,
        openClassic: 'クラシック版のアプリを開く',
        sameAccount: ({email}) => html`<strong>${email}</strong> はすでにこのアカウントのものです。`,
        singleSignOn: ({email}) => html`<strong>${email}</strong> は会社経由でサインインしているため、統合できません。`,
        successTitle: 'アカウントを統合しました！',
        tooManyAttempts: '試行回数が多すぎます。後でもう一度お試しください。',
    },
};
