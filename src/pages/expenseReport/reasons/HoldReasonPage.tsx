import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setErrors} from '@/libs/actions/FormActions';
import {putOnHold} from '@/libs/actions/IOU';
import {getIOUActionForReportID, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import {canEditMoneyRequest, isReportFinished, isReportInGroupPolicy} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {SCREENS} from '@/SCREENS';
import {HoldReasonFormView, type ReasonFormViewProps} from './ReasonFormViews';

/** In a workspace, an expense that is approved, paid or otherwise past changing cannot be held. It is found by its report, for it may have no thread yet. */
function isBlocked(transactionID: string): boolean {
    const report = getReport(getTransaction(transactionID)?.reportID);
    const action = getIOUActionForReportID(report?.reportID, transactionID);
    return isReportInGroupPolicy(report) && isMoneyRequestAction(action) && (isReportFinished(report) || !canEditMoneyRequest(action));
}

export function HoldReasonPage({route}: {route: ScreenRoute<typeof SCREENS.MONEY_REQUEST.HOLD>}) {
    const {translate} = useLocalize();
    const {transactionID, reportID: threadID, backTo} = route.params;

    const hold: ReasonFormViewProps['onSubmit'] = ({comment}) => {
        if (isBlocked(transactionID)) {
            setErrors(KORUNDKEYS.FORMS.MONEY_REQUEST_HOLD_FORM, {reportModified: translate('common.error.requestModified')});
            return;
        }
        putOnHold(transactionID, comment, threadID);
        Navigation.goBack(backTo);
    };

    return <HoldReasonFormView onSubmit={hold} backTo={backTo} />;
}
