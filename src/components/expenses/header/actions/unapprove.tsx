/*
 * Withdraws the approval of a report. A report that has reached the books is asked about first,
 * with a warning that names the integration; for any other, unapproveExpenseReport is called
 * straight away.
 */
import {ModalActions} from '@/hooks/overlays/useModal';
import {unapproveExpenseReport} from '@/libs/actions/IOU';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {getIntegrationNameFromExportMessage, hasReachedBooks} from '@/libs/model/ReportUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {HeadsUp} from './HeadsUp';
import type {Asking} from './types';

export async function unapprove({report, translate, showConfirmModal}: Asking): Promise<void> {
    // Read at the time of the call, so an export recorded since the menu was drawn still leads to
    // the question.
    const actions = listActions(getAllReportActions(report.reportID));
    if (hasReachedBooks(actions, report)) {
        const accountingIntegration = getIntegrationNameFromExportMessage(actions) ?? '';
        const {action} = await showConfirmModal({
            title: translate('reportHeader.unapproveReport'),
            prompt: <HeadsUp warning={translate('iou.unapproveWithIntegrationWarning', {accountingIntegration})} />,
            confirmText: translate('reportHeader.unapproveReport'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Returning here keeps the approval, since the call below is shared by both paths.
        if (action !== ModalActions.CONFIRM) {
            return;
        }
    }
    unapproveExpenseReport(report);
}
