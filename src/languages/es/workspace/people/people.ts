import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Se ha producido un error al eliminar a un miembro del espacio de trabajo. Inténtalo de nuevo.',
    removeMembersPrompt: ({memberName}) => ({
        one: `¿Estás seguro de que quieres eliminar a ${memberName}?`,
        other: '¿Estás seguro de que quieres eliminar a estos miembros?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} es aprobador en este espacio de trabajo. Cuando dejes de compartirlo, lo reemplazaremos en el flujo de aprobación por el propietario del espacio de trabajo, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}) => `Aquí aprueban informes: ${names}. ${ownerName}, propietario del espacio de trabajo, ocupará su lugar.`,
    removeMembersTitle: () => ({one: 'Eliminar miembro', other: 'Eliminar miembros'}),
    findMember: 'Buscar miembro',
    removeWorkspaceMemberButtonTitle: 'Eliminar del espacio de trabajo',
    removeGroupMemberButtonTitle: 'Eliminar del grupo',
    removeRoomMemberButtonTitle: 'Eliminar del chat',
    removeMemberPrompt: ({memberName}) => `¿Estás seguro de que quieres eliminar a ${memberName}?`,
    removeCardsPrompt:
        'Sus Ledgerra Cards se desactivarán y sus otras tarjetas de empresa dejarán de estar asignadas. Pide al banco que bloquee estas últimas.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Un informe por ${amount} aún no se ha aprobado o pagado.`,
        other: `${count} informes por un total de ${amount} aún no se han aprobado o pagado.`,
    }),
    removeMemberTitle: 'Eliminar miembro',
    transferOwner: 'Transferir la propiedad',
    makeMember: () => ({one: 'Hacer miembro', other: 'Hacer miembros'}),
    makeAdmin: () => ({one: 'Hacer administrador', other: 'Hacer administradores'}),
    makeAuditor: () => ({one: 'Hacer auditor', other: 'Hacer auditores'}),
    selectAll: 'Seleccionar todo',
    error: {
        genericAdd: 'Ha habido un problema al añadir a este miembro del espacio de trabajo',
        cannotRemove: 'No puedes eliminarte a ti ni al propietario del espacio de trabajo',
        join: 'No has podido unirte a ese espacio de trabajo. Pide a uno de sus miembros que te invite.',
        genericRemove: 'Ha habido un problema al eliminar a ese miembro del espacio de trabajo',
    },
    addedWithPrimary: 'Algunos miembros se han añadido con sus inicios de sesión principales.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Añadido mediante el inicio de sesión secundario ${secondaryLogin}.`,
    workspaceMembersCount: ({count}) => `Total de miembros del espacio de trabajo: ${count}`,
    importMembers: 'Importar miembros',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Si eliminas a ${approver} de este espacio de trabajo, lo reemplazaremos en el flujo de aprobación por ${workspaceOwner}, propietario del espacio de trabajo.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} tiene informes de gastos pendientes de aprobar. Pídele que los apruebe o toma el control de sus informes antes de eliminarlo del espacio de trabajo.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `No puedes eliminar a ${memberName} de este espacio de trabajo. Elige a otra persona para los reembolsos en Flujos de trabajo > Realizar o rastrear pagos e inténtalo de nuevo.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Si eliminas a ${memberName} de este espacio de trabajo, lo reemplazaremos como exportador preferido por ${workspaceOwner}, propietario del espacio de trabajo.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Si eliminas a ${memberName} de este espacio de trabajo, lo reemplazaremos como contacto técnico por ${workspaceOwner}, propietario del espacio de trabajo.`,
    /** Why somebody can be neither ticked nor removed. */
    staying: {
        self: 'Tú',
        payer: 'Paga los informes',
    },
    cards: 'Tarjetas',
    noMembers: 'Todavía no hay miembros',
    noMembersDescription: 'Invita a las personas cuyos gastos se gestionarán en este espacio de trabajo.',
    roleDescription: {
        admin: 'Cambia el espacio de trabajo, invita a personas y ve todos los informes.',
        auditor: 'Lee todos los informes sin cambiar nada.',
        user: 'Envía gastos y aprueba donde lo indica un flujo de trabajo.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} tiene un informe en proceso que requiere su intervención. Pídele que complete la acción necesaria antes de eliminarlo del espacio de trabajo.`,
};
