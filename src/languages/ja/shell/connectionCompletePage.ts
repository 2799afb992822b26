/*
 * Confirms a connection and sends the user back to the app.
 */
import type {TranslationTable} from '../../types';

export const connectionCompletePage: TranslationTable['connectionCompletePage'] = {
    title: '接続しました',
    supportingText: 'このウィンドウを閉じて、Ledgerra アプリに戻ってください。',
};
