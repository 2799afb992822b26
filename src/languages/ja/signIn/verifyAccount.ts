/*
 * Asks the user to prove ownership of the account with a code.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'アカウントを認証',
    description: '続ける前に、ご本人のアカウントであることを確認してください。',
    codeSent: ({login}) => `${login} に送信されたマジックコードを入力してください。1～2分で届きます。`,
};
