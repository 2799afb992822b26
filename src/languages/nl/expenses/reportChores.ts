/*
 * Dutch texts for creating a report, moving it, finding another approver and adding loose expenses
 * to it. The titles and subtitles are written as pairs, so change them together. The offline title
 * speaks only of this device, since moreWhenOnline says there may be more; keep that caution when
 * rewording either.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Kies de werkruimte waarnaar je dit rapport wilt verplaatsen.',
    noWorkspaceTitle: 'Geen werkruimte neemt rapporten aan',
    noWorkspaceSubtitle: 'Je kunt een rapport maken zodra je bij een werkruimte hoort.',
    chooseOption: 'Kies een optie.',
    noApproverTitle: 'Niemand anders kan goedkeuren',
    noApproverSubtitle: 'Deze werkruimte heeft geen ander lid dat dit rapport mag goedkeuren.',
    addToReport: 'Aan rapport toevoegen',
    noUnreportedTitle: 'Geen niet-gerapporteerde uitgaven',
    noUnreportedSubtitle: 'Geen van je uitgaven wacht op een rapport.',
    noUnreportedOfflineTitle: 'Geen niet-gerapporteerde uitgaven op dit apparaat',
    unreportedFailedTitle: 'Je uitgaven konden niet worden geladen',
    unreportedFailedSubtitle: 'Er ging bij ons iets mis. Probeer het opnieuw.',
    createFailed: 'Dit rapport kon niet worden gemaakt. Probeer het later opnieuw.',
    moveFailed: 'Dit rapport kon niet worden verplaatst. Probeer het later opnieuw.',
    moreWhenOnline: 'Misschien zijn er meer zodra je weer online bent.',
};
