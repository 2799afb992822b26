import type {TranslationTable} from '../../../types';

export const people: TranslationTable['workspace']['people'] = {
    genericFailureMessage: 'Wystąpił błąd podczas usuwania członka z przestrzeni roboczej, spróbuj ponownie',
    removeMembersPrompt: ({memberName}) => ({
        one: `Czy na pewno chcesz usunąć ${memberName}?`,
        other: 'Czy na pewno chcesz usunąć tych członków?',
    }),
    removeMembersWarningPrompt: ({memberName, ownerName}) =>
        `${memberName} jest osobą zatwierdzającą w tym obszarze roboczym. Gdy przestaniesz udostępniać im ten obszar roboczy, zastąpimy ich w procesie zatwierdzania właścicielem obszaru roboczego, ${ownerName}`,
    removeApproversPrompt: ({names, ownerName}) => `Raporty zatwierdzają tu: ${names}. Zastąpi te osoby ${ownerName} (właściciel przestrzeni roboczej).`,
    removeMembersTitle: () => ({one: 'Usuń członka', other: 'Usuń członków'}),
    findMember: 'Znajdź członka',
    removeWorkspaceMemberButtonTitle: 'Usuń z przestrzeni roboczej',
    removeGroupMemberButtonTitle: 'Usuń z grupy',
    removeRoomMemberButtonTitle: 'Usuń z czatu',
    removeMemberPrompt: ({memberName}) => `Czy na pewno chcesz usunąć ${memberName}?`,
    removeCardsPrompt: 'Karty Ledgerra Card zostaną dezaktywowane, a inne karty firmowe nie będą już przypisane. Poproś bank o zablokowanie tych drugich.',
    removeWithOpenReportsPrompt: ({count, amount}) => ({
        one: `Jeden raport na kwotę ${amount} nie został jeszcze zatwierdzony lub opłacony.`,
        few: `${count} raporty na łączną kwotę ${amount} nie zostały jeszcze zatwierdzone lub opłacone.`,
        other: `${count} raportów na łączną kwotę ${amount} nie zostało jeszcze zatwierdzonych lub opłaconych.`,
    }),
    removeMemberTitle: 'Usuń członka',
    transferOwner: 'Przenieś właściciela',
    makeMember: () => ({one: 'Ustaw jako członka', other: 'Ustaw jako członków'}),
    makeAdmin: () => ({one: 'Uczyń administratorem', other: 'Uczyń administratorami'}),
    makeAuditor: () => ({one: 'Uczyń audytorem', other: 'Uczyń audytorami'}),
    selectAll: 'Zaznacz wszystko',
    error: {
        genericAdd: 'Wystąpił problem z dodaniem tego członka przestrzeni roboczej',
        cannotRemove: 'Nie możesz usunąć siebie ani właściciela przestrzeni roboczej',
        join: 'Nie udało się dołączyć do tej przestrzeni roboczej. Poproś o zaproszenie kogoś, kto do niej należy.',
        genericRemove: 'Wystąpił problem podczas usuwania tego członka przestrzeni roboczej',
    },
    addedWithPrimary: 'Niektórzy członkowie zostali dodani ze swoimi głównymi loginami.',
    invitedBySecondaryLogin: ({secondaryLogin}) => `Dodane przez dodatkowy login ${secondaryLogin}.`,
    workspaceMembersCount: ({count}) => `Łączna liczba członków przestrzeni roboczej: ${count}`,
    importMembers: 'Importuj członków',
    removeMemberPromptApprover: ({approver, workspaceOwner}) =>
        `Jeśli usuniesz ${approver} z tego obszaru roboczego, zastąpimy tę osobę w procesie zatwierdzania przez ${workspaceOwner}, właściciela obszaru roboczego.`,
    removeMemberPromptPendingApproval: ({memberName}) =>
        `${memberName} ma zaległe raporty wydatków do zatwierdzenia. Poproś tę osobę o ich zatwierdzenie lub przejmij kontrolę nad jej raportami, zanim usuniesz ją z przestrzeni roboczej.`,
    removeMemberPromptReimburser: ({memberName}) =>
        `Nie możesz usunąć ${memberName} z tego miejsca pracy. Ustaw nową osobę zwracającą wydatki w Workflows > Make or track payments, a następnie spróbuj ponownie.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}) =>
        `Jeśli usuniesz ${memberName} z tego obszaru roboczego, zastąpimy go jako preferowanego eksportującego użytkownikiem ${workspaceOwner}, właścicielem obszaru roboczego.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}) =>
        `Jeśli usuniesz ${memberName} z tej przestrzeni roboczej, zastąpimy go jako osobę kontaktową ds. kwestii technicznych użytkownikiem ${workspaceOwner}, właścicielem przestrzeni roboczej.`,

    staying: {
        self: 'Ty',
        payer: 'Opłaca raporty',
    },
    cards: 'Karty',
    noMembers: 'Brak członków',
    noMembersDescription: 'Zaproś osoby, których wydatki ma obejmować ta przestrzeń robocza.',
    roleDescription: {
        admin: 'Zmienia przestrzeń roboczą, zaprasza osoby i widzi wszystkie raporty.',
        auditor: 'Czyta wszystkie raporty, ale niczego nie zmienia.',
        user: 'Przesyła wydatki i zatwierdza tam, gdzie przewiduje to proces.',
    },
    cannotRemoveUserDueToReport: ({memberName}) =>
        `${memberName} ma zaległy raport w trakcie przetwarzania, który wymaga działania. Poproś tę osobę o wykonanie wymaganej czynności przed usunięciem jej z przestrzeni roboczej.`,
};
