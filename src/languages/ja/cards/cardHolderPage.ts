import type {TranslationTable} from '../../types';

/** Who holds a card, and where it is sent. */
export const cardHolderPage: TranslationTable['cardHolderPage'] = {
    address: '自宅の住所を入力してください',
    confirm: 'この内容でよろしいですか？',
    enterMagicCode: ({contactMethod}) => `詳細を確定するには、${contactMethod} に送信されたマジックコードを入力してください。`,
    shipped: {
        button: 'OK',
        text: '2～3営業日で届きます。お手元に届いたら、カードを有効化してください。',
        title: 'カードを発送します！',
    },
    title: '配送先を追加',
};
