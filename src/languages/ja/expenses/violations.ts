/*
 * Turns expense rule violations into Japanese messages. Fixed violations are plain strings, and
 * the others are functions that build a sentence from the violation's data, often with defaults so
 * that missing data still gives a readable sentence. Several limit messages share over for the
 * per-person wording, and prohibitedExpense translates its type keys through PROHIBITED_EXPENSES.
 * Messages with links use the html tag.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * prohibitedExpense looks types up by these exact keys; a type that is not listed is shown
 * untranslated.
 */
const PROHIBITED_EXPENSES: Readonly<Record<string, string>> = {
    alcohol: 'アルコール',
    gambling: 'ギャンブル',
    tobacco: 'たばこ',
    adultEntertainment: 'アダルトエンターテインメント',
    hotelIncidentals: 'ホテル付帯費用',
};
/**
 * With limit 5,000円 and rest 上限 this gives 1人あたり 5,000円 の上限; an undefined or empty limit gives
 * just 上限. The callers put 金額が before it and を超えています after it.
 */
const over = (limit: string | undefined, rest: string) => (limit ? `1人あたり ${limit} の${rest}` : rest);
export const violations: TranslationTable['violations'] = {
    adminBrokenConnectionError: ({workspaceCompanyCardRoute}) =>
        html`銀行接続の不具合により、領収書が必要です。<a href="${workspaceCompanyCardRoute}">会社カード</a>で解決してください。`,
    allTagLevelsRequired: 'すべてのタグが必要です',
    autoReportedRejectedExpense: 'この経費は却下されました。',
    billableExpense: '請求可能の設定が無効になりました',
    brokenConnection530Error: '銀行接続の不具合により、領収書の照合待ちです',
    // The = {} default allows a call without arguments, and the message then leaves out the
    // amount.
    cashExpenseWithNoReceipt: ({formattedLimit} = {}) => (formattedLimit ? `${formattedLimit} を超えるため領収書が必要です` : '領収書が必要です'),
    categoryOutOfPolicy: 'カテゴリが無効になりました',
    companyCardRequired: '会社カードでの購入が必要です',
    conversionSurcharge: ({surcharge = 0} = {}) => `${surcharge}% の換算手数料が適用されました`,
    customRules: ({message = ''} = {}) => message,
    customUnitOutOfPolicy: 'このワークスペースでは無効なレートです',
    duplicatedTransaction: '重複の可能性',
    fieldRequired: 'レポートフィールドは必須です',
    futureDate: '未来の日付は使用できません',
    hold: 'この経費は保留にされました',
    invoiceMarkup: ({invoiceMarkup = 0} = {}) => `${invoiceMarkup}% 上乗せされています`,
    keepThisOne: 'これを残す',
    // An omitted canEdit counts as true, so the request to enter the details by hand is dropped
    // only when a falsy value is passed.
    lumireadFailed: ({canEdit = true} = {}) => `領収書のスキャンに失敗しました。${canEdit ? '詳細を手動で入力してください。' : ''}`,
    markAsCashToIgnore: '無視して支払いを申請するには、現金としてマークしてください。',
    maxAge: ({maxAge = 0} = {}) => `日付が ${maxAge} 日より前です`,
    memberBrokenConnectionError: '銀行接続の不具合により、領収書が必要です。ワークスペースの管理者に解決を依頼してください。',
    missingCategory: 'カテゴリがありません',
    missingComment: '選択したカテゴリには説明が必要です',
    // Only null or undefined falls back to the generic タグ.
    missingTag: ({tagName} = {}) => `${tagName ?? 'タグ'} がありません`,
    modifiedDate: '日付がスキャンした領収書と異なります',
    nonCorvanaExpense: 'Corvana 以外の経費',
    none: 'なし',
    overAutoApprovalLimit: ({formattedLimit} = {}) => `経費が自動承認の上限${formattedLimit ? `（${formattedLimit}）` : ''}を超えています`,
    overCategoryLimit: ({formattedLimit} = {}) => `金額が${over(formattedLimit, 'カテゴリ上限')}を超えています`,
    overLimit: ({formattedLimit} = {}) => `金額が${over(formattedLimit, '上限')}を超えています`,
    overLimitAttendee: ({formattedLimit} = {}) => `金額が${over(formattedLimit, '上限')}を超えています`,
    // Does not use over, because this limit is worded per trip, not per person: 出張1回あたり 5,000円
    // の上限, or 出張の上限 without a limit.
    overTripLimit: ({formattedLimit} = {}) => `金額が出張${formattedLimit ? `1回あたり ${formattedLimit} ` : ''}の上限を超えています`,
    perDayLimit: ({formattedLimit} = {}) => `金額が${over(formattedLimit, '1日のカテゴリ上限')}を超えています`,
    receiptGeneratedWithAI: 'AI で生成された領収書の可能性があります',
    receiptNotLumireaded: '領収書はスキャン待ちです',
    resolvedDuplicates: '重複を解決しました',
    reviewRequired: '確認が必要です',
    someTagLevelsRequired: ({tagName} = {}) => `${tagName ?? 'タグ'} がありません`,
    tagOutOfPolicy: ({tagName} = {}) => `${tagName ?? 'タグ'} が無効になりました`,
    taxAmountChanged: '税額が変更されました',
    taxOutOfPolicy: ({taxName} = {}) => `${taxName ?? '税金'} が無効になりました`,
    taxRateChanged: '税率が変更されました',
    taxRequired: '税率がありません',
    modifiedAmount: ({type, displayPercentVariance}) => {
        switch (type) {
            case 'distance':
                return '計算された距離から算出された金額と異なります';
            case 'card':
                return 'カード取引額を超えています';
            default:
                // A variance of 12 gives 12%多い金額; 0 or a missing value takes the text without a
                // percentage.
                return displayPercentVariance ? `スキャンされたレシートより${displayPercentVariance}%多い金額` : 'スキャンしたレシートの金額を超えています';
        }
    },
    prohibitedExpense: ({prohibitedExpenseTypes}) => {
        // A single type may arrive as a bare string, so it is wrapped in an array, and a missing
        // value becomes an empty array. The filter then drops empty entries: ['alcohol', ''] ends
        // as 禁止経費: アルコール. With no names left, only the heading remains.
        const types = typeof prohibitedExpenseTypes === 'string' ? [prohibitedExpenseTypes] : (prohibitedExpenseTypes ?? []);
        const names = types.filter(Boolean).map((type) => PROHIBITED_EXPENSES[type] ?? type);
        return names.length ? `禁止経費: ${names.join(', ')}` : '禁止経費:';
    },
    receiptRequired: ({formattedLimit, category}) => {
        // category only switches the wording between a category limit and a general one; its own
        // value is not shown.
        if (formattedLimit) {
            return category ? `領収書が必要です（カテゴリ上限 ${formattedLimit} を超過）` : `${formattedLimit}を超えるため領収書が必要です`;
        }
        return category ? 'カテゴリ上限を超えたため領収書が必要です' : '領収書が必要';
    },
    rter: ({brokenBankConnection, isAdmin, isTransactionOlderThan7Days, member = '', rterType, companyCardPageURL = ''}) => {
        // Tested first, so this error keeps its own text even when brokenBankConnection is also
        // set.
        if (rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION_530) {
            return '銀行連携の不具合により、領収書を自動照合できません';
        }
        if (brokenBankConnection || rterType === CONST.RTER_VIOLATION_TYPES.BROKEN_CARD_CONNECTION) {
            return isAdmin
                ? html`銀行接続が切断されました。<a href="${companyCardPageURL}">領収書と照合するために再接続</a>`
                : '銀行接続が切断されています。管理者に依頼して再接続し、領収書と照合してください。';
        }
        // Reached only when the connection is not reported broken. The result is empty because the
        // 7 days named in the admin text below have already passed.
        if (isTransactionOlderThan7Days) {
            return '';
        }
        return isAdmin ? `${member} に現金としてマークするよう依頼するか、7日間待ってからもう一度お試しください` : 'カード取引との統合を待機中です。';
    },
};
