/*
 * Tells users in Japanese why they must sign in again: an ended session, an expired link or too
 * many attempts.
 */
import type {TranslationTable} from '../../types';

export const session: TranslationTable['session'] = {
    expired: 'セッションが終了しました。続けるには、もう一度サインインしてください。',
    linkExpired: 'このリンクの有効期限が切れています',
    linkExpiredDescription: 'すでに使用された可能性があります。サインインして続けてください。',
    signIn: 'サインイン',
    tooManyAttempts: '試行回数が多すぎます。しばらく待ってから、もう一度サインインしてください。',
};
