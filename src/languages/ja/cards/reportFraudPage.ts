/*
 * Supplies the Japanese wording for blocking a virtual card after fraud and showing its
 * replacement.
 */
import type {TranslationTable} from '../../types';

export const reportFraudPage: TranslationTable['reportFraudPage'] = {
    button: 'カードを停止して再発行',
    // Asks for the code to block the card, not to order one.
    enterMagicCode: ({contactMethod}) => `カードを停止するには、${contactMethod} に送信されたマジックコードを入力してください。`,
    replacement: {
        button: '新しいカードを表示',
        text: '古いカードは完全に停止しました。定期的な支払いがある場合は、新しい番号を忘れずに伝えてください。',
        title: '新しいカードの準備ができました',
    },
    text: '誰かにカード番号を知られた場合は、すぐにカードを停止し、今すぐ使える新しいカードを発行します。',
    title: 'バーチャルカードの不正利用を報告',
};
