/*
 * Supplies the Japanese wording for the referral program, with one text per way of inviting
 * someone.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * These constants serve as computed keys in texts, so a lookup must use the constant's value, not
 * the name written here.
 */
const {PAY_SOMEONE, REFER_FRIEND, SHARE_CODE, START_CHAT, SUBMIT_EXPENSE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;
export const referralProgram: TranslationTable['referralProgram'] = {
    copyLink: '招待リンクをコピー',
    title: 'Ledgerra を紹介する',
    texts: {
        [SUBMIT_EXPENSE]: '上司など、まだ Ledgerra を使っていない人に経費を提出してみましょう。招待も一緒に届きます。',
        [START_CHAT]: 'まだ Ledgerra を使っていない人とチャットを始めてみましょう。最初のメッセージが招待になります。',
        [PAY_SOMEONE]: 'まだ Ledgerra を使っていない人に支払ってみましょう。お金は、相手が登録するまで保管されます。',
        [REFER_FRIEND]: '今でも領収書を箱にためている知り合いはいませんか？リンクを送りましょう。',
        [SHARE_CODE]: 'コードを見せるかリンクを送ると、相手にはまずあなたとのチャットが表示されます。',
    },
};
