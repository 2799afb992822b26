/*
 * French texts for creating a report, moving it to another workspace, choosing who approves it and
 * adding expenses to it. They are all fixed strings with no parameters. Empty results, failed
 * loads and being offline are worded separately, so that a list that could not be loaded or may be
 * incomplete is not presented as simply having nothing in it.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Choisissez l’espace de travail vers lequel déplacer ce rapport.',
    noWorkspaceTitle: 'Aucun espace de travail n’accepte de rapports',
    noWorkspaceSubtitle: 'Vous pourrez créer un rapport dès que vous ferez partie d’un espace de travail.',
    chooseOption: 'Veuillez choisir une option.',
    noApproverTitle: 'Personne d’autre ne peut approuver',
    noApproverSubtitle: 'Aucun autre membre de cet espace de travail ne peut approuver ce rapport.',
    addToReport: 'Ajouter au rapport',
    noUnreportedTitle: 'Aucune dépense hors rapport',
    noUnreportedSubtitle: 'Aucune de vos dépenses n’attend un rapport.',
    noUnreportedOfflineTitle: 'Aucune dépense hors rapport sur cet appareil',
    unreportedFailedTitle: 'Vos dépenses n’ont pas pu être chargées',
    unreportedFailedSubtitle: 'Un problème est survenu de notre côté. Veuillez réessayer.',
    createFailed: 'Ce rapport n’a pas pu être créé. Veuillez réessayer plus tard.',
    moveFailed: 'Ce rapport n’a pas pu être déplacé. Veuillez réessayer plus tard.',
    moreWhenOnline: 'Il y en aura peut-être une fois que vous serez de nouveau en ligne.',
};
