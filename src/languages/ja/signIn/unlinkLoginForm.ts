/*
 * Confirms that an unlink message was sent or that unlinking succeeded.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'リンクを送信しました！',
    successfullyUnlinkedLogin: 'サブのログイン情報のリンクを解除しました！',
};
