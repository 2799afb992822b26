import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Er is een fout opgetreden bij het verwijderen van een lid uit de werkruimte, probeer het opnieuw.',
    removeMembersPrompt: ({memberName}) => ({
        one: `Weet je zeker dat je ${memberName} wilt verwijderen?`,
        other: 'Weet je zeker dat je deze leden wilt verwijderen?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} is een fiatteur in deze werkruimte. Wanneer je deze werkruimte niet meer met hen deelt, vervangen we hen in de goedkeuringsworkflow door de eigenaar van de werkruimte, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}) => `${names} keuren hier rapporten goed. ${ownerName}, de eigenaar van de werkruimte, neemt hun plaats in.`,
    removeMembersTitle: () => ({one: 'Lid verwijderen', other: 'Leden verwijderen'}),
    findMember: 'Lid zoeken',
    removeWorkspaceMemberButtonTitle: 'Uit werkruimte verwijderen',
    removeGroupMemberButtonTitle: 'Uit groep verwijderen',
    removeRoomMemberButtonTitle: 'Uit chat verwijderen',
    removeMemberPrompt: ({memberName}) => `Weet je zeker dat je ${memberName} wilt verwijderen?`,
    removeCardsPrompt: 'De Ledgerra Cards worden gedeactiveerd en andere bedrijfskaarten zijn niet meer toegewezen. Laat die laatste door de bank blokkeren.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Eén rapport van ${amount} is nog niet goedgekeurd of betaald.`,
        other: `${count} rapporten van in totaal ${amount} zijn nog niet goedgekeurd of betaald.`,
    }),
    removeMemberTitle: 'Lid verwijderen',
    transferOwner: 'Eigenaar overdragen',
    makeMember: () => ({one: 'Lid maken', other: 'Maak leden'}),
    makeAdmin: () => ({one: 'Beheerder maken', other: 'Beheerders aanwijzen'}),
    makeAuditor: () => ({one: 'Maak auditor', other: 'Maak auditors'}),
    selectAll: 'Alles selecteren',
    error: {
        genericAdd: 'Er is een probleem opgetreden bij het toevoegen van dit werkruimtelid',
        cannotRemove: 'Je kunt jezelf of de eigenaar van de werkruimte niet verwijderen',
        join: 'Je kon niet deelnemen aan die werkruimte. Vraag een van de leden om je uit te nodigen.',
        genericRemove: 'Er is een probleem opgetreden bij het verwijderen van dat werkruimteldlid',
    },
    addedWithPrimary: 'Sommige leden zijn toegevoegd met hun primaire login.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Toegevoegd door secundaire login ${secondaryLogin}.`,
    workspaceMembersCount: ({count}) => `Totaal aantal workspace-leden: ${count}`,
    importMembers: 'Leden importeren',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Als je ${approver} uit deze werkruimte verwijdert, vervangen we hen in de goedkeuringsworkflow door ${workspaceOwner}, de eigenaar van de werkruimte.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} heeft openstaande onkostendeclaraties om goed te keuren. Vraag hen deze goed te keuren of neem de controle over hun declaraties voordat je hen uit de workspace verwijdert.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Je kunt ${memberName} niet uit deze workspace verwijderen. Stel een nieuwe terugbetaler in via Workflows > Betalingen doen of volgen en probeer het dan opnieuw.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Als je ${memberName} uit deze workspace verwijdert, vervangen we hen als de voorkeurs-exporteur door ${workspaceOwner}, de eigenaar van de workspace.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Als je ${memberName} uit deze workspace verwijdert, vervangen we hen als technische contactpersoon door ${workspaceOwner}, de eigenaar van de workspace.`,
    staying: {
        self: 'Jij',
        payer: 'Betaalt de rapporten',
    },
    cards: 'Kaarten',
    noMembers: 'Nog geen leden',
    noMembersDescription: 'Nodig de mensen uit voor wier uitgaven deze werkruimte is.',
    roleDescription: {
        admin: 'Wijzigt de werkruimte, nodigt mensen uit en ziet alle rapporten.',
        auditor: 'Leest alle rapporten zonder iets te wijzigen.',
        user: 'Dient uitgaven in en keurt goed waar een workflow dat aangeeft.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} heeft een openstaand rapport in behandeling waarop actie moet worden ondernomen. Vraag hen om de vereiste actie te voltooien voordat je hen uit de workspace verwijdert.`,
};
