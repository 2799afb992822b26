/*
 * Supplies the Japanese wording for turning two-factor authentication on and off. Setup runs from
 * saving the recovery codes, through scanning a code or typing a key, to entering six digits from
 * the app. The recovery codes can't be shown again, which is why copyCodesFirst asks the user to
 * copy or download them before going on.
 */
import type {TranslationTable} from '../../types';

export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: '2要素認証',
    disableTwoFactorAuth: '2要素認証を無効にする',
    disabled: '2要素認証は無効になりました',
    noAuthenticatorApp: 'Ledgerra へのサインインに認証アプリは不要になりました。',
    keepCodesSafe: 'これらのリカバリーコードを安全に保管してください',
    codesLoseAccess:
        '認証アプリを使えなくなった場合、これらのコードのいずれかでサインインできます。各コードは1回だけ使えます。再表示はできませんので、今すぐコピーまたはダウンロードしてください。',
    copy: 'コピー',
    copyCodesFirst: '先に進む前に、コードをコピーまたはダウンロードしてください。',
    downloadFileName: 'ledgerra-recovery-codes',
    recoveryCodes: 'リカバリーコード',
    scanCode: '認証アプリでこのコードをスキャンしてください',
    authenticatorAppSteps: 'どの認証アプリでも使えます。コードをスキャンできない場合は、代わりにこのキーをアプリに入力してください：',
    openAuthenticatorApp: '認証アプリを開く',
    enterCode: '次に、アプリに表示される6桁の数字を入力してください。',
    enabledTitle: '2要素認証はオンです',
    enabledDescription: 'サインインのたびに、認証アプリのコードも必要になります。',
    successTitle: 'アカウントがより安全になりました',
    enterCodeToDisable: '2要素認証をオフにするには、認証アプリのコードを入力してください。',
    requiredTitle: '2要素認証を設定してください',
    requiredDescription: '続けるには、もう1つのコードでアカウントを保護する必要があります。',
    requiredByXero: 'Xero では、ワークスペースに接続するすべての人に、もう1つのコードによるアカウントの保護を求めています。',
    setUp: '設定する',
};
