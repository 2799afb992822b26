/*
 * Supplies the Japanese texts for a report's history and for failures while creating, renaming or
 * commenting on it. The entries under type mostly turn the details of one change into a finished
 * sentence, some of them with a different wording when an old value is missing. Automatic exports
 * pass through nameExport, which borrows the names of file exports from the expense texts.
 * Sentences that hold HTML links are built with the html tag, the others with ordinary templates.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

type Label = {label: string};
/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: Label) => {
    // The two file exports are matched by their exact label and replaced with the Japanese names;
    // any other label, such as that of an accounting system, comes back unchanged.
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        default:
            return label;
    }
};
export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: '認証情報が無効です。接続の設定を確認してください。',
        },
        type: {
            // The role stands directly before として, so it has to arrive as a word that fits the
            // Japanese sentence.
            addEmployee: (email, role) => `${email} さんを${role}として追加しました`,
            addedConnection: ({connectionName}) => `${connectionName} に接続しました`,
            // The new value comes before the old one: a field changed from A to B reads
            // 「B」に変更しました（以前は「A」）.
            changeField: ({oldValue, newValue, fieldName}) => `${fieldName}を「${newValue}」に変更しました（以前は「${oldValue}」）`,
            // Used for a field that had no value before, so it mentions no old one.
            changeFieldEmpty: ({newValue, fieldName}) => `${fieldName}を「${newValue}」に設定しました`,
            // The new workspace is the first argument and the former one the second. An empty or
            // missing former name drops the whole bracket.
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `ワークスペースを ${toPolicyName} に変更しました${fromPolicyName ? `（以前は ${fromPolicyName}）` : ''}`,
            exportedToCSV: 'CSV にエクスポートしました',
            exportedToIntegration: {
                // Here label is the whole object, not its text, because nameExport reads the field
                // itself. The entries around it unpack the object first and print the label as it
                // is.
                automatic: (label) => `${nameExport(label)} にエクスポートしました`,
                // Ends with a colon because the settings are meant to follow it.
                automaticActionOne: ({label}) => `${label} に次の設定でエクスポートしました：`,
                automaticActionTwo: '会計設定',
                automaticActionThree: '・作成された記録：',
                manual: ({label}) => `このレポートを ${label} に手動でエクスポート済みとしてマークしました。`,
                nonReimbursableLink: '会社カードの経費',
                // Says that the export has started, not that it has finished.
                pending: ({label}) => `このレポートの ${label} へのエクスポートを開始しました…`,
                reimburseableLink: '立替経費',
            },
            // The error is shown in brackets only when there is one, so no empty quotes appear.
            // The link leads to the settings page given by the caller.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`${label} との同期中に問題が発生しました${errorMessage ? `（"${errorMessage}"）` : ''}。<a href="${workspaceAccountingLink}">ワークスペース設定</a>で問題を解決してください。`,
            /** The link text is empty when there is nothing to open. */
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`このレポートを ${label} にエクスポートできませんでした（「${errorMessage}」<a href="${linkURL}">${linkText}</a>）`
                    : html`このレポートを ${label} にエクスポートできませんでした（「${errorMessage}」）`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} さんがワークスペースを退出しました`,
            managerAttachReceipt: '領収書を追加しました',
            managerDetachReceipt: '領収書を削除しました',
            // Currency and amount are joined without a space: USD and 20.00 give USD20.00.
            markedReimbursedFromIntegration: ({amount, currency}) => `連携を通じて ${currency}${amount} を支払いました`,
            outdatedBankAccount: '支払者の銀行口座に問題があるため、支払いを処理できませんでした',
            reimbursementACHBounce: '銀行口座に問題があるため、支払いを処理できませんでした',
            reimbursementACHCancelled: '支払いをキャンセルしました',
            reimbursementAccountChanged: '支払者が銀行口座を変更したため、支払いを処理できませんでした',
            reimbursementDelayed: '支払いを処理しましたが、あと1～2営業日かかります',
            // Takes the same arguments in the same order as addEmployee, but prints the role
            // first.
            removeMember: (email, role) => `${role}の ${email} さんを削除しました`,
            removedConnection: ({connectionName}) => `${connectionName} との接続を解除しました`,
            selectedForRandomAudit: '確認対象としてランダムに選ばれました',
            selectedForRandomAuditMarkdown: `確認対象として[ランダムに選ばれました](${CONST.NEWHELP_URL})`,
            share: ({to}) => `メンバー ${to} さんを招待しました`,
            takeControl: '承認を引き継ぎました',
            unshare: ({to}) => `メンバー ${to} さんを削除しました`,
            updateRole: ({email, currentRole, newRole}) => `${email} さんの役割を${newRole}に変更しました（以前は${currentRole}）`,
            // Picks between three sentences from the two values: both set means changed, only a
            // new one means added, and no new one means removed.
            updatedCustomField1: ({email, previousValue, newValue}) => {
                if (newValue) {
                    return previousValue
                        ? `${email} のカスタムフィールド1を「${newValue}」（以前は「${previousValue}」）に変更しました`
                        : `${email} のカスタムフィールド1に「${newValue}」を追加しました`;
                }
                // Reached when the new value is empty or missing, so the old value is the one
                // worth showing.
                return `${email} のカスタムフィールド1（以前の値："${previousValue}"）を削除しました`;
            },
            // Follows the same three cases as updatedCustomField1, but with its own wording, so a
            // change to one sentence has to be made in the other by hand.
            updatedCustomField2: ({email, previousValue, newValue}) => {
                if (newValue) {
                    return previousValue
                        ? `${email} のカスタムフィールド2を「${newValue}」（以前は「${previousValue}」）に変更しました`
                        : `"${newValue}" を ${email} のカスタムフィールド2に追加しました`;
                }
                return `${email} さんのカスタムフィールド 2 を削除しました（以前の値：「${previousValue}」）`;
            },
        },
    },
    connectionSettings: '接続設定',
    genericAddCommentFailureMessage: 'コメントの投稿中に予期しないエラーが発生しました。後でもう一度お試しください。',
    genericCreateReportFailureMessage: 'このチャットの作成中に予期しないエラーが発生しました。後でもう一度お試しください。',
    genericUpdateReportFieldFailureMessage: 'フィールドの更新中に予期しないエラーが発生しました。後でもう一度お試しください。',
    genericUpdateReportNameEditFailureMessage: 'レポート名の変更中に予期しないエラーが発生しました。後でもう一度お試しください。',
    newReport: {
        chooseWorkspace: 'このレポートのワークスペースを選択してください。',
        createExpense: '経費を作成',
        createReport: 'レポートを作成',
    },
    noActivityYet: 'アクティビティはまだありません',
};
