/*
 * Decides whether making a report needs a question first. The hook looks up whether the user
 * already has an empty report for the policy, and handleCreateReport then either opens the dialog
 * or calls onCreateReport at once. The dialog comes from useCreateEmptyReportConfirmation, whose
 * confirm button calls the same onCreateReport, so the callback is the single way out for both
 * paths.
 */
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {hasEmptyReportsForPolicy} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {useCreateEmptyReportConfirmation} from './useCreateEmptyReportConfirmation';

type NewReport = {
    policyID?: string;
    policyName?: string;
    onCreateReport: (shouldDismissEmptyReportsConfirmation: boolean) => void;
    onCancel?: () => void;
    shouldBypassConfirmation?: boolean;
};

/** Makes a report, and asks first when the user has an empty one in that workspace. The caller draws the dialog. */
export function useConditionalCreateEmptyReportConfirmation({policyID, policyName, onCreateReport, onCancel, shouldBypassConfirmation = false}: NewReport) {
    const hasEmptyReport = useComputed(() => hasEmptyReportsForPolicy(undefined, policyID, getCurrentUserAccountID()), [policyID]);
    const {openCreateReportConfirmation, CreateReportConfirmationModal} = useCreateEmptyReportConfirmation({
        policyID,
        policyName,
        onConfirm: onCreateReport,
        onCancel,
    });

    const handleCreateReport = () => {
        // All three conditions must hold for the dialog to open. With an empty report but a stored
        // dismissal, the else branch runs and passes false, because no checkbox was shown that
        // could have been ticked.
        if (hasEmptyReport && !shouldBypassConfirmation && !Korund.get(KORUNDKEYS.NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED)) {
            openCreateReportConfirmation();
        } else {
            onCreateReport(false);
        }
    };
    return {handleCreateReport, hasEmptyReport, CreateReportConfirmationModal};
}
