/*
 * Returns an async function that sends a report to the connected accounting system or marks it as
 * exported by hand. Each call passes the same gates in order: a report ID and a connection must be
 * there, then a report already in the books needs a confirmed dialog, and only then is one of the
 * two actions called. The boolean lets the caller tell a finished call from one that stopped at a
 * gate.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {exportToIntegration, markAsManuallyExported} from '@/libs/actions/ExpenseReport';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {getIntegrationNameFromExportMessage, hasReachedBooks} from '@/libs/model/ReportUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {ConnectionName, Maybe, Report, ReportAction} from '@/types';

const {EXPORT_TO_INTEGRATION, MARK_AS_EXPORTED} = CONST.REPORT.EXPORT_OPTIONS;

export type ExportChoice = typeof EXPORT_TO_INTEGRATION | typeof MARK_AS_EXPORTED;

/** Puts a report into the books, or notes that somebody has. One that is there already is asked about first. Resolves with whether it was done. */
export function useAccountingExport(report: Maybe<Report>, connectionName: ConnectionName | undefined, reportActions?: Maybe<readonly ReportAction[]>) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();

    return async (choice: ExportChoice): Promise<boolean> => {
        if (!report?.reportID || !connectionName) {
            return false;
        }
        // The fallback is for null and undefined only: an empty list from the caller is taken as
        // it is.
        const actions = reportActions ?? getAllReportActions(report.reportID);
        if (hasReachedBooks(actions, report)) {
            // The workspace may have had another system then.
            const formerName = getIntegrationNameFromExportMessage(listActions(actions)) ?? connectionName;
            const {action} = await showConfirmModal({
                title: translate('workspace.exportAgainModal.title'),
                prompt: translate('workspace.exportAgainModal.description', {connectionName: formerName, reportName: report.reportName ?? ''}),
                confirmText: translate('workspace.exportAgainModal.confirmText'),
                cancelText: translate('workspace.exportAgainModal.cancelText'),
            });
            // Whatever ends the dialog other than the confirm button counts as a no, and no action
            // is called.
            if (action !== ModalActions.CONFIRM) {
                return false;
            }
        }
        // The action's outcome isn't awaited, so true means that it was called.
        (choice === EXPORT_TO_INTEGRATION ? exportToIntegration : markAsManuallyExported)(report.reportID, connectionName);
        return true;
    };
}
