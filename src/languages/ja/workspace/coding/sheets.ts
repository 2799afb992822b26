import type {TranslationTable} from '../../../types';

/** Lists that go to a spreadsheet and back. */
export const sheets: TranslationTable['workspace']['sheets'] = {
    needConnection: 'スプレッドシートのインポートとダウンロードには接続が必要です。オンラインに戻ってから、もう一度お試しください。',
};
