/*
 * Reopens a report, at once if it has not reached the books and otherwise only after a
 * confirmation that names the connection it was exported to. The report's actions are read when
 * this is called, so the decision rests on the records of that moment.
 */
import {ModalActions} from '@/hooks/overlays/useModal';
import {reopenReport} from '@/libs/actions/IOU';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {getIntegrationNameFromExportMessage, hasReachedBooks} from '@/libs/model/ReportUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {HeadsUp} from './HeadsUp';
import type {Asking} from './types';

/** The books do not follow what changes after an export, so that is asked about. */
export async function reopen({report, translate, showConfirmModal}: Asking): Promise<void> {
    const actions = listActions(getAllReportActions(report.reportID));
    if (hasReachedBooks(actions, report)) {
        // The name only fills the warning; the question is asked even when none is found.
        const connectionName = getIntegrationNameFromExportMessage(actions) ?? '';
        const {action} = await showConfirmModal({
            title: translate('iou.reopenReport'),
            prompt: <HeadsUp warning={translate('iou.reopenExportedReportConfirmation', {connectionName})} />,
            confirmText: translate('iou.reopenReport'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Only a confirmation goes on to reopenReport below.
        if (action !== ModalActions.CONFIRM) {
            return;
        }
    }
    reopenReport(report);
}
