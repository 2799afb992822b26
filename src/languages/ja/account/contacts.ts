/*
 * Supplies the Japanese wording for listing, adding, verifying and removing contact methods.
 * Failure messages are grouped by the action that failed, and the default method can't be removed
 * until another one takes its place.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const contacts: TranslationTable['contacts'] = {
    contactMethod: '連絡方法',
    contactMethods: '連絡方法',
    // For verifying the method itself: the code went to that same contactMethod.
    enterMagicCode: ({contactMethod}) => `${contactMethod} に送信されたマジックコードを入力してください。1～2分で届きます。`,
    // The two values must not be swapped: contactMethod is the one being added, while login is the
    // one that received the code.
    enterOwnMagicCode: ({contactMethod, login}) => `${contactMethod} を追加するには、${login} に送信されたマジックコードを入力してください。`,
    forgetRefused: 'この連絡方法は追加されませんでした。削除してから、もう一度お試しください。',
    failedNewContact: 'この連絡方法を追加できませんでした。',
    genericFailureMessages: {
        contactMethodRequired: '連絡方法は必須です。',
        deleteContactMethod: 'この連絡方法を削除できませんでした。Dovetta までお問い合わせください。',
        enteredMethodIsAlreadySubmitted: 'この連絡方法はすでに存在します。',
        invalidContactMethod: '連絡方法が無効です。',
        requestContactMethodValidateCode: '新しいマジックコードを送信できませんでした。しばらく待ってから、もう一度お試しください。',
        setDefaultContactMethod: '新しいデフォルトの連絡方法を設定できませんでした。Dovetta までお問い合わせください。',
        validateSecondaryLogin: 'マジックコードが正しくないか、無効です。もう一度お試しいただくか、新しいコードをリクエストしてください。',
    },
    getInTouch: 'ご連絡が必要なときは、この連絡方法を使用します。',
    // The email appears twice, as the mailto target and as the visible link text. The short code
    // for texting receipts comes from CONST.
    helpText: ({email}) =>
        html`サインインや Ledgerra への領収書の送信に使う方法を追加できます。<br/><br/>メールアドレスを追加すると、領収書を <a href="mailto:${email}">${email}</a> に転送できます。電話番号を追加すると、領収書を ${CONST.SMS.RECEIPT_SHORT_CODE} にテキストメッセージで送信できます（米国の番号のみ）。`,
    newContactMethod: '新しい連絡方法',
    pleaseVerify: 'この連絡方法を認証してください。',
    removeAreYouSure: 'この連絡方法を削除してもよろしいですか？この操作は元に戻せません。',
    removeContactMethod: '連絡方法を削除',
    setAsDefault: 'デフォルトに設定',
    yourDefaultContactMethod: 'これはデフォルトの連絡方法です。削除するには、先に別の連絡方法をデフォルトに設定してください。',
};
