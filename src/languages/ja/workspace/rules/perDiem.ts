/*
 * Supplies the Japanese texts on daily travel allowances, which are set by destination.
 */
import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: '出張1日ごとにメンバーに支払う金額を、目的地別に設定します。',
    amount: '金額',
    currencyOfDestination: 'この目的地のすべてのレートに共通の通貨です。',
    defaultCategory: 'デフォルトカテゴリ',
    // Returns both wordings, one for a single rate and other for several, and leaves the choice to
    // the caller.
    deletePrompt: () => ({one: 'このレートを削除してもよろしいですか？', other: '選択したレートを削除してもよろしいですか？'}),
    // Both forms are equal because the Japanese noun has no plural, but the caller still expects
    // the pair.
    deleteRates: () => ({one: 'レートを削除', other: 'レートを削除'}),
    destination: '目的地',
    empty: '日当レートはまだありません',
    emptySubtitle: '会社の目的地と金額を記載したスプレッドシートをインポートしてください。',
    findRate: '目的地を検索',
    nameOfDestination: 'この目的地のすべてのレートに新しい名前が適用されます。',
    subrate: 'レート',
};
