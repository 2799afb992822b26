/*
 * Holds the Japanese texts on a workspace's distance rates, from the empty list to the prompts
 * before a rate is deleted. The object is typed by the matching part of TranslationTable, so
 * leaving out a required key is a type error.
 */
import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'メンバーが業務で運転した距離に対して支払う金額です。',
    findRate: 'レートを検索',
    empty: '距離レートはまだありません',
    addRate: 'レートを追加',
    enableRate: 'レートを有効にする',
    // Takes no count, since the Japanese wording is the same for one rate and for several.
    enableRates: () => 'レートを有効にする',
    disableRates: () => 'レートを無効にする',
    deleteRates: () => 'レートを削除',
    // A count of 1 gives このレート (this rate); every other count, 0 included, gives これらのレート (these
    // rates).
    deletePrompt: ({count}) =>
        `未提出または提出済みのレポートで${count === 1 ? 'このレート' : 'これらのレート'}を使用している経費は、別のレートが選択されるまで規定違反になります。`,
    oneRateNeeded: 'レートは1つ以上必要です',
    oneRateNeededPrompt: '距離は有効なレートで計算されます。このレートを使わない場合は、先に別のレートを有効にするか追加してください。',
    nameExists: 'この名前のレートはすでに存在します',
    unit: '単位',
    ratesKept: {
        title: '距離レートをご確認ください',
        // Puts price in as it comes, so the caller has to pass it already formatted with its
        // currency.
        prompt: ({price}) => `レートの数値はそのままなので、現在の単価は ${price} です。`,
        show: 'レートを見る',
        later: '後で',
    },
    defaultCategory: 'デフォルトカテゴリ',
    trackTax: '税金を追跡',
    trackTaxSubtitle: 'レートごとに、税還付の対象となる部分を設定します。',
    taxReclaimableOn: '税還付の対象額',
    taxReclaimableOnDescription: 'レートのうち、この部分だけが税還付の対象になります。',
};
