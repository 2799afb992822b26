/*
 * Supplies the Italian texts for creating a report, moving it to another workspace, finding an
 * approver and adding expenses to it. The entries are constant strings, so nothing is computed
 * here.
 */
import type {TranslationTable} from '../../types';

/**
 * Empty, offline and failed results have separate wording: the offline title claims no more than
 * what this device knows, and the failed one does not say that there are no expenses.
 */
export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Scegli il workspace in cui spostare questo report.',
    noWorkspaceTitle: 'Nessun workspace accetta report',
    noWorkspaceSubtitle: 'Potrai creare un report quando farai parte di un workspace.',
    chooseOption: "Scegli un'opzione.",
    noApproverTitle: 'Nessun altro può approvare',
    noApproverSubtitle: 'In questo workspace nessun altro membro può approvare questo report.',
    addToReport: 'Aggiungi al report',
    noUnreportedTitle: 'Nessuna spesa senza report',
    noUnreportedSubtitle: 'Nessuna delle tue spese aspetta un report.',
    noUnreportedOfflineTitle: 'Nessuna spesa senza report su questo dispositivo',
    unreportedFailedTitle: 'Non è stato possibile caricare le tue spese',
    unreportedFailedSubtitle: 'Qualcosa è andato storto da parte nostra. Riprova.',
    createFailed: 'Non è stato possibile creare questo report. Riprova più tardi.',
    moveFailed: 'Non è stato possibile spostare questo report. Riprova più tardi.',
    moreWhenOnline: 'Potrebbero essercene quando tornerai online.',
};
