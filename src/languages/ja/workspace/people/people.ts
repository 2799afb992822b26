import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'ワークスペースからメンバーを削除中にエラーが発生しました。もう一度お試しください',
    removeMembersPrompt: ({memberName}) => ({
        one: `${memberName} さんを削除してもよろしいですか？`,
        other: '選択したメンバーを削除してもよろしいですか？',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} さんはこのワークスペースの承認者です。ワークスペースの共有を解除すると、承認ワークフローではワークスペースのオーナーである ${ownerName} さんが引き継ぎます`,
    removeApproversPrompt: ({names, ownerName}) =>
        `${names} さんはここでレポートを承認しています。ワークスペースのオーナーである ${ownerName} さんが引き継ぎます。`,
    removeMembersTitle: () => ({one: 'メンバーを削除', other: 'メンバーを削除'}),
    findMember: 'メンバーを検索',
    removeWorkspaceMemberButtonTitle: 'ワークスペースから削除',
    removeGroupMemberButtonTitle: 'グループから削除',
    removeRoomMemberButtonTitle: 'チャットから削除',
    removeMemberPrompt: ({memberName}) => `${memberName} さんを削除してもよろしいですか？`,
    removeCardsPrompt: 'Ledgerra Cardは無効化され、その他の法人カードは割り当てが解除されます。その他のカードは銀行に利用停止を依頼してください。',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `承認または支払いが済んでいないレポートが1件（${amount}）あります。`,
        other: `承認または支払いが済んでいないレポートが${count}件（合計${amount}）あります。`,
    }),
    removeMemberTitle: 'メンバーを削除',
    transferOwner: 'オーナーを変更',
    makeMember: () => ({one: 'メンバーにする', other: 'メンバーにする'}),
    makeAdmin: () => ({one: '管理者にする', other: '管理者にする'}),
    makeAuditor: () => ({one: '監査担当者にする', other: '監査担当者にする'}),
    selectAll: 'すべて選択',
    error: {
        genericAdd: 'このワークスペースメンバーの追加中に問題が発生しました',
        cannotRemove: '自分自身やワークスペースのオーナーは削除できません',
        join: 'そのワークスペースに参加できませんでした。メンバーに招待を依頼してください。',
        genericRemove: 'そのワークスペースメンバーの削除中に問題が発生しました',
    },
    addedWithPrimary: '一部のメンバーは、メインのログイン情報で追加されました。',
    invitedBySecondaryLogin: ({secondaryLogin}) => `サブのログイン情報 ${secondaryLogin} で追加されました。`,
    workspaceMembersCount: ({count}) => `ワークスペースのメンバー総数：${count}`,
    importMembers: 'メンバーをインポート',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `${approver} さんをこのワークスペースから削除すると、承認ワークフローではワークスペースのオーナーである ${workspaceOwner} さんが引き継ぎます。`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} さんには承認待ちの経費レポートがあります。ワークスペースから削除する前に、承認を依頼するか、レポートを引き継いでください。`,
    removeMemberPromptReimburser: ({memberName}) =>
        `${memberName} さんをこのワークスペースから削除できません。「ワークフロー > 支払いの実行または追跡」で新しい支払担当者を設定してから、もう一度お試しください。`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `${memberName} さんをこのワークスペースから削除すると、優先エクスポート担当者の役割はワークスペースのオーナーである ${workspaceOwner} さんが引き継ぎます。`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `${memberName} さんをこのワークスペースから削除すると、技術担当者の役割はワークスペースのオーナーである ${workspaceOwner} さんが引き継ぎます。`,
    /** Why somebody can be neither ticked nor removed. */
    staying: {
        self: 'あなた',
        payer: 'レポートの支払担当者',
    },
    cards: 'カード',
    noMembers: 'メンバーはまだいません',
    noMembersDescription: 'このワークスペースで経費を扱う人を招待してください。',
    roleDescription: {
        admin: 'ワークスペースの変更、メンバーの招待、すべてのレポートの閲覧ができます。',
        auditor: 'すべてのレポートを閲覧できますが、変更はできません。',
        user: '経費を提出し、ワークフローで指定されている場合は承認もします。',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} さんには対応が必要な処理中のレポートがあります。ワークスペースから削除する前に、必要な操作を完了するよう依頼してください。`,
};
