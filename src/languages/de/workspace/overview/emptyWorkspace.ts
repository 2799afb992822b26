/*
 * Supplies the German wording shown when someone has no workspace, including a short list of what
 * one offers.
 */
import type {TranslationTable} from '../../../types';

/**
 * The closing description is about rooms, which need a workspace first, so it differs in subject
 * from the subtitle.
 */
export const emptyWorkspace: TranslationTable['workspace']['emptyWorkspace'] = {
    title: 'Du hast keine Workspaces',
    subtitle: 'Erfasse Belege, erstatte Ausgaben, verwalte Reisen, sende Rechnungen und mehr.',
    createAWorkspaceCTA: 'Loslegen',
    features: {
        trackAndCollect: 'Belege erfassen und sammeln',
        reimbursements: 'Mitarbeitenden Ausgaben erstatten',
        companyCards: 'Firmenkarten verwalten',
    },
    notFound: 'Kein Workspace gefunden',
    description:
        'Räume sind ideal, um sich mit mehreren Personen auszutauschen und zusammenzuarbeiten. Um loszulegen, erstelle einen Workspace oder tritt einem bei',
};
