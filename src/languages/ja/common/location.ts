/*
 * Supplies the Japanese wording for address search and current location, covering denied
 * permission, failed lookups and searching while offline.
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: '設定で位置情報へのアクセスを許可して',
    notFound: '現在地を見つけられませんでした。もう一度お試しいただくか、住所を手動で入力してください。',
    permissionDenied: '位置情報へのアクセスが拒否されているようです。',
    please: 'お手数ですが、',
    searchFailed: '住所検索が応答していません。もう一度お試しください。',
    searchOffline: '候補の表示には接続が必要です。住所をすべて入力しておけば、オンラインに戻ったときに検索します。',
    useCurrent: '現在地を使用',
    tryAgain: 'もう一度お試しください。',
};
