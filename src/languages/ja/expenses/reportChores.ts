/*
 * Supplies the Japanese texts for moving a report to another workspace, finding an approver and
 * adding unreported expenses to a report. All of them are plain strings without parameters. The
 * texts for an empty list differ by situation: nothing unreported, nothing on this device, or a
 * failed load.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'このレポートの移動先ワークスペースを選択してください。',
    noWorkspaceTitle: 'レポートを受け付けるワークスペースがありません',
    noWorkspaceSubtitle: 'ワークスペースに参加すると、レポートを作成できます。',
    chooseOption: '選択肢を選んでください。',
    noApproverTitle: 'ほかに承認できる人がいません',
    noApproverSubtitle: 'このワークスペースには、このレポートを承認できるメンバーがほかにいません。',
    addToReport: 'レポートに追加',
    noUnreportedTitle: '未レポートの経費はありません',
    noUnreportedSubtitle: 'レポートへの追加を待っている経費はありません。',
    noUnreportedOfflineTitle: 'このデバイスに未レポートの経費はありません',
    unreportedFailedTitle: '経費を読み込めませんでした',
    unreportedFailedSubtitle: 'こちら側で問題が発生しました。もう一度お試しください。',
    createFailed: 'このレポートを作成できませんでした。後でもう一度お試しください。',
    moveFailed: 'このレポートを移動できませんでした。後でもう一度お試しください。',
    moreWhenOnline: 'オンラインに戻ると、ほかにも表示されるかもしれません。',
};
