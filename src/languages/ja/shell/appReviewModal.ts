/*
 * Asks in Japanese whether the user likes the app, with a way to answer later.
 */
import type {TranslationTable} from '../../types';

export const appReviewModal: TranslationTable['appReviewModal'] = {
    title: 'Ledgerra を気に入っていただけましたか？',
    description: 'ご意見をお聞かせください。アプリの改善に役立てます。',
    positive: 'はい、気に入っています',
    negative: 'あまり気に入っていません',
    skip: '後で回答する',
};
