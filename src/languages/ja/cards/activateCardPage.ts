/*
 * Supplies the Japanese wording for activating a card by its last four digits. The PIN text warns
 * that it is displayed only once.
 */
import type {TranslationTable} from '../../types';

export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: '有効化',
    error: {
        thatDidNotMatch: 'カード番号の下4桁と一致しませんでした。もう一度お試しください。',
    },
    gotIt: 'OK',
    lastFour: 'カード番号の下4桁',
    pinText: 'カードでの支払いに必要な暗証番号です。一度しか表示されませんので、忘れないようにしてください。',
    pinTitle: '暗証番号',
    pleaseEnterLastFour: 'カード番号の下4桁を入力してください。カードの裏面に記載されています。',
    title: 'カードを有効化',
};
