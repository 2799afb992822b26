/*
 * Collects the Polish texts for moving a report to another workspace, finding another approver and
 * adding unreported expenses to a report. Every entry is a fixed string. The texts for an empty
 * list keep separate cases apart: there are no such expenses, there are none on this device while
 * offline, or loading them failed. Choosing between them is up to the caller.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Wybierz przestrzeń roboczą, do której chcesz przenieść ten raport.',
    noWorkspaceTitle: 'Żadna przestrzeń robocza nie przyjmuje raportów',
    noWorkspaceSubtitle: 'Możesz utworzyć raport, gdy dołączysz do przestrzeni roboczej.',
    chooseOption: 'Wybierz jedną z opcji.',
    noApproverTitle: 'Nikt inny nie może zatwierdzić',
    noApproverSubtitle: 'W tej przestrzeni roboczej nie ma innego członka, który może zatwierdzić ten raport.',
    addToReport: 'Dodaj do raportu',
    noUnreportedTitle: 'Brak wydatków poza raportami',
    noUnreportedSubtitle: 'Żaden z Twoich wydatków nie czeka na raport.',
    noUnreportedOfflineTitle: 'Brak wydatków poza raportami na tym urządzeniu',
    unreportedFailedTitle: 'Nie udało się załadować Twoich wydatków',
    unreportedFailedSubtitle: 'Coś poszło nie tak po naszej stronie. Spróbuj ponownie.',
    createFailed: 'Nie udało się utworzyć tego raportu. Spróbuj ponownie później.',
    moveFailed: 'Nie udało się przenieść tego raportu. Spróbuj ponownie później.',
    moreWhenOnline: 'Mogą się pojawić, gdy wrócisz do trybu online.',
};
