/*
 * Supplies the Japanese wording for the life of an expense and its report: creating, splitting,
 * moving, holding, approving and paying. Small helpers at the top build the parts that may be
 * missing, such as amount, comment, payer and last four digits, and the table entries combine them
 * so that an absent value leaves no stray particle or empty bracket. Texts with links or mentions
 * go through the html tag, and counted texts return a one/other pair for the caller to choose
 * from.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {joinWords} from '../../words';

/**
 * The amount arrives already formatted as text; the helpers here do no number or currency
 * formatting.
 */
type Comment = {formattedAmount: string; comment?: string};
/**
 * An empty comment counts as missing. An amount of ¥500 with the comment "lunch" gives
 * "¥500（lunch）", and without it just "¥500".
 */
const withComment = ({formattedAmount, comment}: Comment) => (comment ? `${formattedAmount}（${comment}）` : formattedAmount);
/**
 * Adds the object particle を for a following verb. The space before it appears after a bare amount
 * but not after a closing full-width bracket, so the two cases are written separately.
 */
const asObject = (details: Comment) => (details.comment ? `${withComment(details)}を` : `${details.formattedAmount} を`);
/**
 * Returns the whole bracket or nothing, so it can be placed straight after an account name: "1234"
 * gives "（末尾 1234）".
 */
const endingIn = (lastFour = '') => (lastFour ? `（末尾 ${lastFour}）` : '');
/** The amount that something is done with comes first, and is often left out. */
const withAmount = (amount: string | undefined, verb: string) => (amount ? `${amount} を${verb}` : verb);
/**
 * Takes a noun, since の makes the payer its owner; sentences with a verb need が instead, as in
 * payerPaidAmount.
 */
const byPayer = (payer: string | undefined, rest: string) => (payer ? `${payer} の${rest}` : rest);
export const iou: TranslationTable['iou'] = {
    addExpense: '経費を追加',
    addUnreportedExpense: '未レポートの経費を追加',
    // Without a workspace name the text says instead that the payment was made before the report
    // was moved here.
    adminCanceledPaymentElsewhere: ({workspaceName}) =>
        workspaceName ? `${workspaceName} で行われた支払いをキャンセルしました` : 'レポートがここに移動される前に行われた支払いをキャンセルしました',
    adminCanceledRequest: '支払いをキャンセルしました',
    amount: '金額',
    // The default empty object lets this be called with no argument, which gives just "承認"; with
    // ¥500 it gives "¥500 を承認".
    approve: ({formattedAmount} = {}) => withAmount(formattedAmount, '承認'),
    approved: '承認済み',
    // The label is a state, not an action, so withAmount and its を would not fit.
    approvedAmount: (amount) => joinWords(amount, '承認済み'),
    attendees: '参加者',
    // Both values are optional and drop out independently. For ¥500 and "1234" the ending reads
    // "法人口座（末尾 1234）で¥500 を支払いました".
    automaticallyPaidWithBusinessBankAccount: (amount, lastFour) =>
        `ワークスペースのルールにより、法人口座${endingIn(lastFour)}で${withAmount(amount, '支払いました')}`,
    paidWithLedgerra: (amount) => `Ledgerra で${withAmount(amount, '支払いました')}`,
    automaticallyPaidWithLedgerra: (amount) => `ワークスペースのルールにより、Ledgerra で${withAmount(amount, '支払いました')}`,
    business: '法人',
    businessBankAccount: (amount, lastFour) => `法人口座${endingIn(lastFour)}で${withAmount(amount, '支払いました')}`,
    canceled: '支払いはキャンセルされました',
    // The name and the amount have separate fallbacks: a missing name becomes the word for
    // submitter, without さん, and a missing amount removes its の as well.
    canceledRequest: (amount, submitterDisplayName) =>
        `${submitterDisplayName ? `${submitterDisplayName} さん` : '提出者'}が期限内に受け取れなかったため、${amount ? `${amount} の` : ''}支払いをキャンセルしました`,
    card: 'カード',
    cash: '現金',
    changeApprover: {
        title: '承認者を変更',
        subtitle: 'このレポートの承認者をどのように変更しますか？',
        description: ({workflowSettingLink}) =>
            html`<a href="${workflowSettingLink}">ワークフロー設定</a>で、すべてのレポートの承認者を恒久的に変更することもできます。`,
        // The manager is given as an account ID inside a mention tag, not as a display name.
        changedApproverMessage: (managerID) => html`承認者を <mention-user accountID="${managerID}"/> に変更しました`,
        actions: {
            addApprover: '承認者を追加',
            addApproverSubtitle: 'このレポートの承認をもう1人に依頼します。',
            bypassApprovers: '承認者をスキップ',
            bypassApproversSubtitle: '自分を最終承認者にして、まだ承認していない人をすべてスキップします。',
        },
        addApprover: {
            subtitle: 'このレポートに追加する承認者を選択してください。',
        },
    },
    changePolicyEducational: {
        reCategorize: '経費のカテゴリを確認してください。新しいワークスペースではカテゴリが異なる場合があります。',
        workflows: '今後このレポートには、新しいワークスペースの承認ワークフローが適用されます。',
    },
    changedTheExpense: '経費を変更しました',
    chooseWorkspace: 'ワークスペースを選択',
    createExpense: '経費を作成',
    date: '日付',
    defaultRate: 'デフォルトレート',
    deleteConfirmation: () => ({one: 'この経費を削除してもよろしいですか？', other: '選択した経費を削除してもよろしいですか？'}),
    // Both forms read the same because the Japanese noun does not change with number; the pair
    // keeps the shape of the other counted texts.
    deleteExpense: () => ({one: '経費を削除', other: '経費を削除'}),
    deleteReport: 'レポートを削除',
    deleteReportConfirmation: 'このレポートを削除してもよろしいですか？',
    // The bracket is added if either value exists, and filter(Boolean) drops the absent one so no
    // lone separator remains. ¥500 and "Cafe" give "（¥500、Cafe）", while ¥500 alone gives "（¥500）".
    deletedTransaction: ({amount, merchant}) => `経費を削除しました${amount || merchant ? `（${[amount, merchant].filter(Boolean).join('、')}）` : ''}`,
    didSplitAmount: (details) => `${asObject(details)}分割しました`,
    done: '完了',
    // The flag changes the step that is blocked: approval once the report is submitted, submission
    // before that.
    duplicateTransaction: (isSubmitted) =>
        isSubmitted
            ? '重複の可能性がある経費が見つかりました。承認できるようにするには、内容を確認してください。'
            : '重複の可能性がある経費が見つかりました。提出できるようにするには、内容を確認してください。',
    error: {
        endDateBeforeStartDate: '終了日は開始日より前にできません。',
        endDateSameAsStartDate: '終了日は開始日と同じ日にできません。',
        genericCreateFailureMessage: 'この経費の提出中に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericDeleteFailureMessage: 'この経費の削除中に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericEditFailureMessage: 'この経費の編集中に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericHoldExpenseFailureMessage: 'この経費を保留にする際に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericLumireadFailureMessage: '領収書のスキャンに失敗しました。詳細を手動で入力してください。',
        genericMergeFailureMessage: '経費の統合中に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericMoveFailureMessage: 'この経費の移動中に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericRejectExpenseFailureMessage: 'この経費の却下中に予期しないエラーが発生しました。後でもう一度お試しください。',
        genericUnholdExpenseFailureMessage: 'この経費の保留を解除する際に予期しないエラーが発生しました。後でもう一度お試しください。',
        invalidAmount: '続けるには有効な金額を入力してください。',
        invalidCategoryLength: 'カテゴリ名が長すぎます。短くするか、別のカテゴリを選択してください。',
        invalidIntegerAmount: '続けるには整数の金額を入力してください。',
        invalidMerchant: '有効な支払先を入力してください。',
        invalidQuantity: '有効な数量を入力してください。',
        invalidSubrateLength: 'サブレートは1件以上必要です。',
        invalidTagLength: 'タグ名が長すぎます。短くするか、別のタグを選択してください。',
        invalidTaxAmount: ({amount}) => `税額の上限は ${amount} です。`,
        noParticipantSelected: '参加者を選択してください。',
        other: '予期しないエラーが発生しました。後でもう一度お試しください。',
        quantityGreaterThanZero: '数量は 0 より大きくしてください。',
        receiptDeleteFailureError: 'この領収書の削除中に予期しないエラーが発生しました。後でもう一度お試しください。',
        receiptFailureMessageShort: '領収書のアップロード中にエラーが発生しました。',
    },
    expense: '経費',
    expenseAmount: (details) => withComment(details),
    // Builds the status part from its own two counts, then returns forms that take the total
    // separately. With 2 scanning, 1 pending and a total of 5, the result starts with "5件の経費" and
    // lists both statuses in the bracket.
    expenseCountWithStatus: ({scanningReceipts = 0, pendingReceipts = 0}) => {
        // A count of zero makes its entry false, which the filter removes, so a status is listed
        // only when it applies.
        const statuses = [
            scanningReceipts > 0 && `${scanningReceipts} 件のレシートをスキャン中`,
            pendingReceipts > 0 && `${pendingReceipts} 件の保留中`,
        ].filter(Boolean);
        // With no status left, the bracket is omitted rather than shown empty.
        return statuses.length
            ? {one: `1件の経費（${statuses.join(', ')}）`, other: (count: number) => `${count}件の経費（${statuses.join(', ')}）`}
            : {one: '1 件の経費', other: (count: number) => `${count}件の経費`};
    },
    fieldPending: '処理中…',
    firstDayText: () => ({one: '初日：1時間', other: (count: number) => `初日：${count}時間`}),
    headsUp: 'ご注意ください！',
    heldExpense: 'この経費を保留にしました',
    holdEducationalTitle: '保留とは？',
    holdIsLeftBehind: '保留中の経費は、レポートの残りが承認または支払いされてもそのまま残ります。',
    individual: '個人',
    invalidDomainError: '入力されたドメインは無効です。続けるには有効なドメインを入力してください。',
    invoiceBusinessBank: (lastFour) => `法人口座${endingIn(lastFour)}`,
    invoicePersonalBank: (lastFour) => `個人口座${endingIn(lastFour)}`,
    invoiceReportName: ({linkedReportID}) => (linkedReportID ? `請求書レポート #${linkedReportID}` : '請求書レポート'),
    lastDayText: () => ({one: '最終日：1時間', other: (count: number) => `最終日：${count}時間`}),
    leftReport: {
        held: ({expense}) => html`保留中の ${expense} を除外しました`,
        moved: ({expense}) => html`${expense} をこのレポートから移動しました`,
        // This is a bracketed addition giving the present location, not a full sentence.
        nowIn: ({reportUrl, reportName}) => html`（現在は <a href="${reportUrl}">${reportName}</a> にあります）`,
        rejected: ({expense}) => html`${expense} を却下しました`,
    },
    managerApproved: ({manager}) => (manager ? `${manager} が承認` : '承認済み'),
    // Manager and amount may each be missing; with neither, "承認しました" remains.
    managerApprovedAmount: ({manager, amount}) => `${manager ? `${manager} が` : ''}${withAmount(amount, '承認しました')}`,
    moveExpenses: () => ({one: '経費を移動', other: '経費を移動'}),
    moveExpensesError: 'これらの経費はそのレポートに移動できません。別のレポートを選択してください。',
    // The flag removes just the link on the report itself; the link to the new workspace stays in
    // both forms.
    movedAction: ({shouldHideMovedReportUrl, movedReportUrl, newParentReportUrl, toPolicyName}) =>
        shouldHideMovedReportUrl
            ? html`このレポートを<a href="${newParentReportUrl}">${toPolicyName}</a>ワークスペースに移動しました`
            : html`この<a href="${movedReportUrl}">レポート</a>を<a href="${newParentReportUrl}">${toPolicyName}</a>ワークスペースに移動しました`,
    // The workspace name wins when both are given. The report name is used only without it, so it
    // must be present in that case. The space before the workspace name sits inside its branch
    // because the quoted report name needs none.
    movedFromPersonalSpace: ({workspaceName, reportName}) =>
        `経費を個人スペースから${workspaceName ? ` ${workspaceName} とのチャット` : `「${reportName}」`}に移動しました`,
    movedFromReport: ({reportName}) => (reportName ? `「${reportName}」から経費を移動しました` : '経費を移動しました'),
    movedOutOfTheirSpace: 'この経費を個人スペースから移動しました',
    movedToPersonalSpace: 'この経費を個人スペースに移動しました',
    // Without a report name there is no text to carry the link, so the URL is ignored and a plain
    // sentence is returned.
    movedTransactionFrom: ({reportUrl, reportName}) =>
        reportName ? html`この経費を <a href="${reportUrl}">${reportName}</a> から移動しました` : 'この経費を移動しました',
    movedTransactionTo: ({reportUrl, reportName}) =>
        reportName ? html`この経費を <a href="${reportUrl}">${reportName}</a> に移動しました` : 'この経費を移動しました',
    movedUnreportedTransaction: ({reportUrl}) => html`この経費を<a href="${reportUrl}">個人スペース</a>から移動しました`,
    name: '名前',
    newReport: '新しいレポート',
    paidElsewhere: (amount) => withAmount(amount, '支払い済みにしました'),
    // This is the action still to be taken, whereas paidElsewhere reports it as done; both put the
    // optional amount first.
    payElsewhere: ({formattedAmount} = {}) => withAmount(formattedAmount, '支払い済みにする'),
    payWithPolicy: ({policyName, formattedAmount}) => `${policyName} で${withAmount(formattedAmount, '支払う')}`,
    payerOwes: ({payer}) => byPayer(payer, '支払い待ち'),
    // The amount follows the noun phrase here, as in "A の支払予定額 ¥500", and is expected to be
    // present.
    payerOwesAmount: (amount, payer) => `${byPayer(payer, '支払予定額')} ${amount}`,
    payerPaid: ({payer}) => byPayer(payer, '支払額'),
    // The payer takes が as the subject of the verb, so byPayer is not used.
    payerPaidAmount: (amount, payer) => `${payer ? `${payer} が` : ''}${withAmount(amount, '支払いました')}`,
    payerSettled: (amount) => joinWords(amount, '支払い済み'),
    payerSettledWithMissingBankAccount: (amount) => `${withAmount(amount, '支払いました')}。受け取るには銀行口座を追加してください。`,
    payerSpent: ({payer}) => byPayer(payer, '支出'),
    payerSpentAmount: (amount, payer) => `${byPayer(payer, '支出')} ${amount}`,
    pending: '処理中',
    pendingMatch: '照合待ち',
    percent: '割合',
    publicDomainError: '公開ドメインが入力されました。続けるには非公開のドメインを入力してください。',
    qty: '数量',
    rates: 'レート',
    receiptMissingDetails: '領収書の詳細が不足しています',
    receiptScanning: () => ({one: '領収書をスキャン中…', other: '領収書をスキャン中…'}),
    receiptScanningFailed: '領収書のスキャンに失敗しました。詳細を手動で入力してください。',
    receiptStatusTitle: 'スキャン中…',
    reject: {
        reportActions: {
            markedAsResolved: '却下理由を解決済みにしました',
            rejectedExpense: 'この経費を却下しました',
        },
    },
    removeThisExpense: 'この経費を削除',
    removedTheRequest: ({valueName, oldValueToDisplay}) => `${valueName}（以前は ${oldValueToDisplay}）`,
    // The spaces around a connection name are part of its branch, so the Japanese fallback for
    // accounting system joins the sentence without gaps.
    reopenExportedReportConfirmation: ({connectionName}) =>
        `このレポートはすでに${connectionName ? ` ${connectionName} ` : '会計システム'}にエクスポートされています。これから行う変更はそちらに反映されません。それでも再オープンしますか？`,
    reopenReport: 'レポートを再オープン',
    routedDueToDEW: ({to}) => `カスタム承認ワークフローにより、レポートを ${to} に転送しました`,
    selectUnreportedExpense: 'レポートに追加する経費を1件以上選択してください。',
    setTheDistanceMerchant: ({translatedChangedField, newMerchant, newAmountToDisplay}) =>
        `${translatedChangedField}を ${newMerchant} に設定し、金額が ${newAmountToDisplay} になりました`,
    // Ends in the particle に with no verb, so it is a fragment; updatedTheRequest follows the same
    // pattern and adds the old value in brackets.
    setTheRequest: ({valueName, newValueToDisplay}) => `${valueName}を ${newValueToDisplay} に`,
    // The wording before the amount changes too, from paying as a business to paying from a
    // business account, so withAmount alone cannot produce both forms.
    settleBusiness: ({formattedAmount} = {}) => (formattedAmount ? `法人として ${formattedAmount} を支払う` : '法人口座で支払う'),
    settleInvoiceBusiness: (amount, lastFour) => `法人口座${endingIn(lastFour)}で${withAmount(amount, '支払いました')}`,
    settleInvoicePersonal: (amount, lastFour) => `個人口座${endingIn(lastFour)}で${withAmount(amount, '支払いました')}`,
    settlePersonal: ({formattedAmount} = {}) => (formattedAmount ? `個人として ${formattedAmount} を支払う` : '個人口座で支払う'),
    settleWallet: ({formattedAmount} = {}) => `ウォレットで${withAmount(formattedAmount, '支払う')}`,
    settledLedgerra: '支払い済み',
    split: '分割',
    splitDone: '分割済み',
    splitByDate: '日付で分割',
    // The number of days is passed in, not worked out from the dates, so the caller must keep the
    // three consistent.
    splitDateRange: ({startDate, endDate, count}) => `${startDate}～${endDate}（${count}日間）`,
    splitDates: '分割する日付',
    splitExpenseOfCard: '分割額はカードの支払額を超えられません。',
    splitExpenseOneMoreSplit: '分割をもう1件以上追加してください。',
    splitExpenseZeroAmount: '各分割には 0 以外の金額が必要です。',
    submitsTo: ({name}) => `提出先：${name}`,
    taxRate: '税率',
    // Brackets are used only when both parts exist: ¥500 and "lunch" give "¥500（lunch）". Otherwise
    // joinWords receives at most one non-empty part.
    threadExpenseReportName: ({formattedAmount, comment}) =>
        formattedAmount && comment ? `${formattedAmount}（${comment}）` : joinWords(formattedAmount, comment),
    // The amount is the difference from the original, not the total. The direction is in the
    // wording, so it should be passed without a minus sign, as for totalAmountLessThanOriginal.
    totalAmountGreaterThanOriginal: ({amount}) => `合計金額が元の経費より ${amount} 多くなっています。`,
    totalAmountLessThanOriginal: ({amount}) => `合計金額が元の経費より ${amount} 少なくなっています。`,
    trackDistance: '距離を記録',
    trackedAmount: (details) => `${asObject(details)}記録しました`,
    tripLengthText: () => ({one: '出張：丸1日', other: (count: number) => `出張：丸${count}日`}),
    // Shares its warning with reopenExportedReportConfirmation but ends by asking about
    // withdrawing approval.
    unapproveWithIntegrationWarning: ({accountingIntegration}) =>
        `このレポートはすでに${accountingIntegration ? ` ${accountingIntegration} ` : '会計システム'}にエクスポートされています。これから行う変更はそちらに反映されません。それでも承認を取り消しますか？`,
    unheldExpense: 'この経費の保留を解除しました',
    unholdWhenReady: '問題が解決したら保留を解除してください。',
    unreportedTransaction: ({reportUrl}) => html`この経費を<a href="${reportUrl}">個人スペース</a>に移動しました`,
    // The new value comes before the old one for both merchant and amount, so the old values stay
    // inside the brackets.
    updatedTheDistanceMerchant: ({translatedChangedField, newMerchant, oldMerchant, newAmountToDisplay, oldAmountToDisplay}) =>
        `${translatedChangedField}を ${newMerchant}（以前は ${oldMerchant}）に変更し、金額が ${newAmountToDisplay}（以前は ${oldAmountToDisplay}）になりました`,
    updatedTheRequest: ({valueName, newValueToDisplay, oldValueToDisplay}) => `${valueName}を ${newValueToDisplay} に（以前は ${oldValueToDisplay}）`,
    // The honorific さん belongs to the name branch, so the fallback word for submitter stands
    // without it; waitingOnEnabledWallet does the same.
    waitingOnBankAccount: ({submitterDisplayName}) =>
        `支払いを開始しましたが、${submitterDisplayName ? `${submitterDisplayName} さん` : '提出者'}が銀行口座を追加するのを待っています`,
    waitingOnEnabledWallet: ({submitterDisplayName}) =>
        `支払いを開始しましたが、${submitterDisplayName ? `${submitterDisplayName} さん` : '提出者'}が Ledgerra Wallet を有効にするのを待っています`,
    whatIsHoldExplain: '承認や支払いの前に詳細を確認したい経費は、保留にできます。',
    hold: '保留',
    unhold: '保留を解除',
    holdExpense: () => ({one: '経費を保留', other: '経費を保留'}),
    markAsCash: '現金としてマーク',
    markAsResolved: '解決済みにする',
    reviewDuplicates: '重複を確認',
    viewDetails: '詳細を表示',
    editSplits: '分割を編集',
    changeWorkspace: 'ワークスペースを変更',
    expenseOnHold: 'この経費は保留中です。次の手順はコメントをご確認ください。',
    expensesOnHold: 'すべての経費が保留中です。次の手順はコメントをご確認ください。',
    receiptScanInProgressDescription: '領収書をスキャン中です。後で確認するか、今すぐ詳細を入力してください。',
    transactionPendingDescription: 'このカード取引は処理中です。確定まで数日かかることがあります。',
    transactionsPendingDescription: 'これらのカード取引は処理中です。確定まで数日かかることがあります。',
    pendingMatchWithCreditCardDescription: 'この領収書はカード取引との照合待ちです。該当する取引がなければ、現金としてマークしてください。',
};
