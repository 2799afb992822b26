/*
 * Asks in Japanese for the bank account's country and currency, which must match the workspace's
 * currency.
 */
import type {TranslationTable} from '../../types';

export const countryStep: TranslationTable['countryStep'] = {
    changeCurrency: 'ワークスペースの通貨を変更',
    confirmCurrency: '通貨と国を確認',
    confirmDescription: '銀行口座の通貨は、ワークスペースの通貨と同じである必要があります。',
    findCountry: '国を検索',
    whereIsYourBank: '銀行口座はどこにありますか？',
};
