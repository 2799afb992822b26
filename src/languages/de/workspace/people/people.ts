import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Beim Entfernen eines Mitglieds aus dem Workspace ist ein Fehler aufgetreten, bitte versuche es erneut',
    removeMembersPrompt: ({memberName}) => ({
        one: `Möchtest du ${memberName} wirklich entfernen?`,
        other: 'Möchten Sie diese Mitglieder wirklich entfernen?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} genehmigt Berichte in diesem Workspace. Wenn du den Workspace nicht mehr mit dieser Person teilst, ersetzen wir sie im Genehmigungsworkflow durch ${ownerName}, Workspace-Inhaber:in`,
    removeApproversPrompt: ({names, ownerName}) => `${names} genehmigen hier Berichte. ${ownerName} übernimmt das dann als Workspace-Inhaber:in.`,
    removeMembersTitle: () => ({one: 'Mitglied entfernen', other: 'Mitglieder entfernen'}),
    findMember: 'Mitglied suchen',
    removeWorkspaceMemberButtonTitle: 'Aus Workspace entfernen',
    removeGroupMemberButtonTitle: 'Aus Gruppe entfernen',
    removeRoomMemberButtonTitle: 'Aus Chat entfernen',
    removeMemberPrompt: ({memberName}) => `Möchtest du ${memberName} wirklich entfernen?`,
    removeCardsPrompt: 'Die Ledgerra Cards werden deaktiviert, andere Firmenkarten nicht mehr zugewiesen. Lass diese bitte von der Bank sperren.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Ein Bericht über ${amount} ist noch nicht genehmigt oder bezahlt.`,
        other: `${count} Berichte über insgesamt ${amount} sind noch nicht genehmigt oder bezahlt.`,
    }),
    removeMemberTitle: 'Mitglied entfernen',
    transferOwner: 'Inhaberschaft übertragen',
    makeMember: () => ({one: 'Zum Mitglied machen', other: 'Zu Mitgliedern machen'}),
    makeAdmin: () => ({one: 'Zum Admin machen', other: 'Zu Admins machen'}),
    makeAuditor: () => ({one: 'Zum Prüfer machen', other: 'Zu Prüfern machen'}),
    selectAll: 'Alle auswählen',
    error: {
        genericAdd: 'Beim Hinzufügen dieses Workspace-Mitglieds ist ein Problem aufgetreten',
        cannotRemove: 'Du kannst weder dich selbst noch die Person entfernen, der der Workspace gehört',
        join: 'Du konntest diesem Workspace nicht beitreten. Bitte jemanden, der dort Mitglied ist, um eine Einladung.',
        genericRemove: 'Beim Entfernen dieses Workspace-Mitglieds ist ein Problem aufgetreten',
    },
    addedWithPrimary: 'Einige Mitglieder wurden mit ihrer primären Anmeldung hinzugefügt.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Über die sekundäre Anmeldung ${secondaryLogin} hinzugefügt.`,
    workspaceMembersCount: ({count}) => `Workspace-Mitglieder insgesamt: ${count}`,
    importMembers: 'Mitglieder importieren',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Wenn du ${approver} aus diesem Workspace entfernst, übernimmt ${workspaceOwner} als Workspace-Inhaber:in den Platz im Genehmigungsworkflow.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} muss noch Berichte genehmigen. Bitte um die Genehmigung oder übernimm die Kontrolle über die Berichte, bevor du die Person aus dem Workspace entfernst.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Du kannst ${memberName} nicht aus diesem Workspace entfernen. Bitte lege unter Workflows > Zahlungen erstellen oder nachverfolgen eine andere Person für Erstattungen fest und versuche es erneut.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Wenn du ${memberName} aus diesem Workspace entfernst, ist danach ${workspaceOwner} als Workspace-Inhaber:in für Exporte zuständig.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Wenn du ${memberName} aus diesem Workspace entfernst, wird ${workspaceOwner} als Workspace-Inhaber:in zum technischen Kontakt.`,
    staying: {
        self: 'Du',
        payer: 'Bezahlt die Berichte',
    },
    cards: 'Karten',
    noMembers: 'Noch keine Mitglieder',
    noMembersDescription: 'Lade die Personen ein, für deren Ausgaben dieser Workspace gedacht ist.',
    roleDescription: {
        admin: 'Ändert den Workspace, lädt Personen ein und sieht alle Berichte.',
        auditor: 'Liest alle Berichte, ohne etwas zu ändern.',
        user: 'Reicht Ausgaben ein und genehmigt, wo ein Workflow es vorsieht.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} muss noch einen Bericht in Bearbeitung erledigen. Bitte die Person darum, bevor du sie aus dem Workspace entfernst.`,
};
