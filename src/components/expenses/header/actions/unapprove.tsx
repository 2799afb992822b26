import {ModalActions} from '@/hooks/overlays/useModal';
import {unapproveExpenseReport} from '@/libs/actions/IOU';
import {getValidConnectedIntegration} from '@/libs/model/PolicyUtils';
import {isExported} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {HeadsUp} from './HeadsUp';
import type {Asking} from './types';

export async function unapprove({report, translate, showConfirmModal}: Asking): Promise<void> {
    if (isExported(getAllReportActions(report.reportID))) {
        const connectionName = getValidConnectedIntegration(getPolicy(report.policyID));
        const accountingIntegration = connectionName ? translate('workspace.accounting.connectionName', {connectionName}) : '';
        const {action} = await showConfirmModal({
            title: translate('reportHeader.unapproveReport'),
            prompt: <HeadsUp warning={translate('iou.unapproveWithIntegrationWarning', {accountingIntegration})} />,
            confirmText: translate('reportHeader.unapproveReport'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action !== ModalActions.CONFIRM) {
            return;
        }
    }
    unapproveExpenseReport(report);
}
