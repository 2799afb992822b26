/*
 * Holds the German texts for choosing a report's workspace or approver and for adding expenses to
 * a report. Most cover an empty list or a failed request, so the reader learns why nothing can be
 * chosen.
 */
import type {TranslationTable} from '../../types';

/**
 * The offline title limits its claim to this device, since more expenses may exist elsewhere; the
 * general title would claim too much before reconnecting.
 */
export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Wähle den Workspace, in den dieser Bericht verschoben werden soll.',
    noWorkspaceTitle: 'Kein Workspace nimmt Berichte an',
    noWorkspaceSubtitle: 'Du kannst einen Bericht erstellen, sobald du zu einem Workspace gehörst.',
    chooseOption: 'Bitte wähle eine Option aus.',
    noApproverTitle: 'Niemand sonst kann genehmigen',
    noApproverSubtitle: 'In diesem Workspace darf kein anderes Mitglied diesen Bericht genehmigen.',
    addToReport: 'Zum Bericht hinzufügen',
    noUnreportedTitle: 'Keine Ausgaben ohne Bericht',
    noUnreportedSubtitle: 'Keine deiner Ausgaben wartet auf einen Bericht.',
    noUnreportedOfflineTitle: 'Keine Ausgaben ohne Bericht auf diesem Gerät',
    unreportedFailedTitle: 'Deine Ausgaben konnten nicht geladen werden',
    unreportedFailedSubtitle: 'Bei uns ist etwas schiefgelaufen. Bitte versuche es erneut.',
    createFailed: 'Dieser Bericht konnte nicht erstellt werden. Bitte versuche es später erneut.',
    moveFailed: 'Dieser Bericht konnte nicht verschoben werden. Bitte versuche es später erneut.',
    moreWhenOnline: 'Vielleicht gibt es welche, sobald du wieder online bist.',
};
