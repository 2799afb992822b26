import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Si è verificato un errore durante la rimozione di un membro dal workspace, riprova',
    removeMembersPrompt: ({memberName}) => ({
        one: `Vuoi davvero rimuovere ${memberName}?`,
        other: 'Vuoi davvero rimuovere questi membri?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} è un approvatore in questo workspace. Quando smetterai di condividerlo, nel flusso di approvazione li sostituiremo con il titolare del workspace, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}) => `Qui approvano i report: ${names}. Il loro posto passerà a ${ownerName}, titolare del workspace.`,
    removeMembersTitle: () => ({one: 'Rimuovi membro', other: 'Rimuovi membri'}),
    findMember: 'Trova membro',
    removeWorkspaceMemberButtonTitle: 'Rimuovi dal workspace',
    removeGroupMemberButtonTitle: 'Rimuovi dal gruppo',
    removeRoomMemberButtonTitle: 'Rimuovi dalla chat',
    removeMemberPrompt: ({memberName}) => `Vuoi davvero rimuovere ${memberName}?`,
    removeCardsPrompt:
        'Le Ledgerra Card saranno disattivate e le altre carte aziendali non saranno più assegnate. Chiedi alla banca di bloccare queste ultime.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Un report di ${amount} non è ancora stato approvato o pagato.`,
        other: `${count} report per un totale di ${amount} non sono ancora stati approvati o pagati.`,
    }),
    removeMemberTitle: 'Rimuovi membro',
    transferOwner: 'Trasferisci titolarità',
    makeMember: () => ({one: 'Rendi membro', other: 'Rendi membri'}),
    makeAdmin: () => ({one: 'Rendi amministratore', other: 'Rendi amministratori'}),
    makeAuditor: () => ({one: 'Rendi revisore', other: 'Rendi revisori'}),
    selectAll: 'Seleziona tutto',
    error: {
        genericAdd: "Si è verificato un problema durante l'aggiunta di questo membro al workspace",
        cannotRemove: 'Non puoi rimuovere te o il titolare del workspace',
        join: 'Non è stato possibile entrare in quel workspace. Chiedi a uno dei suoi membri di invitarti.',
        genericRemove: 'Si è verificato un problema durante la rimozione di questo membro dal workspace',
    },
    addedWithPrimary: 'Alcuni membri sono stati aggiunti con il loro accesso principale.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Aggiunto tramite l'accesso secondario ${secondaryLogin}.`,
    workspaceMembersCount: ({count}) => `Totale membri del workspace: ${count}`,
    importMembers: 'Importa membri',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Se rimuovi ${approver} da questo workspace, nel flusso di approvazione li sostituiremo con ${workspaceOwner}, titolare del workspace.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} ha note spese da approvare. Chiedi di approvarle, o prendi il controllo dei suoi report prima della rimozione dal workspace.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Non puoi rimuovere ${memberName} da questo workspace. Scegli chi si occuperà dei rimborsi in Flussi di lavoro > Effettua o monitora pagamenti, poi riprova.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Se rimuovi ${memberName} da questo workspace, come esportatore preferito li sostituiremo con ${workspaceOwner}, titolare del workspace.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Se rimuovi ${memberName} da questo workspace, come contatto tecnico li sostituiremo con ${workspaceOwner}, titolare del workspace.`,
    /** Why somebody can be neither ticked nor removed. */
    staying: {
        self: 'Tu',
        payer: 'Paga i report',
    },
    cards: 'Carte',
    noMembers: 'Ancora nessun membro',
    noMembersDescription: 'Invita le persone per le cui spese esiste questo workspace.',
    roleDescription: {
        admin: 'Modifica il workspace, invita persone e vede tutti i report.',
        auditor: 'Legge tutti i report senza modificare nulla.',
        user: 'Invia spese, e approva dove lo prevede un flusso di lavoro.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} ha un report in corso su cui deve intervenire. Chiedi di completare l'azione richiesta prima della rimozione dal workspace.`,
};
