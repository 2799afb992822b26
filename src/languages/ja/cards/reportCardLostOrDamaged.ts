/*
 * Supplies the Japanese wording for reporting a card as lost, stolen or damaged, from address and
 * reason to the closing message, which differs for damaged and stolen cards.
 */
import type {TranslationTable} from '../../types';

export const reportCardLostOrDamaged: TranslationTable['reportCardLostOrDamaged'] = {
    address: '配送先住所',
    cardDamaged: 'カードが破損しました',
    cardLostOrStolen: 'カードを紛失した、または盗まれました',
    // contactMethod is printed as passed, as the place the code was sent to.
    enterMagicCode: ({contactMethod}) => `新しいカードを注文するには、${contactMethod} に送信されたマジックコードを入力してください。`,
    error: {
        address: '新しいカードの送付先住所を追加してください。',
        reason: '理由を選択してください。',
    },
    reasonTitle: '新しいカードが必要な理由は何ですか？',
    success: {
        button: 'OK',
        damaged: '2～3営業日で届きます。お手元に届いたら、カードを有効化してください。',
        stolen: '古いカードは停止しました。新しいカードは2～3営業日で届きます。お手元に届いたら、カードを有効化してください。',
        title: '新しいカードを発送します！',
    },
    title: 'カードの紛失・破損を報告',
};
