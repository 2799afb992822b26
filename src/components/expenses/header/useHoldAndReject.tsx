import {useState} from 'react';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {changeMoneyRequestHoldStatus, dismissRejectUseExplanation, rejectMoneyRequestReason} from '@/libs/actions/IOU';
import {close} from '@/libs/actions/Modal';
import {setNameValuePair} from '@/libs/actions/User';
import {isCurrentUserSubmitter, isIOUReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report, ReportAction} from '@/types';
import {HoldOrRejectEducationalModal, HoldSubmitterEducationalModal} from './educationalModals';

const {NVP_DISMISSED_HOLD_USE_EXPLANATION, NVP_DISMISSED_REJECT_USE_EXPLANATION} = KORUNDKEYS;

type Explanation = {isForSubmitter: boolean; goOn: () => void};

/** The first time, holding and rejecting are explained before they ask for a reason. The caller draws `explanationModal`. */
export function useHoldAndReject(report: Maybe<Report>) {
    const mayDecide = useDecisionAccess();
    const [explanation, setExplanation] = useState<Explanation>();

    const explainFirst = (isForSubmitter: boolean, goOn: () => void) => {
        if (!mayDecide()) {
            return;
        }
        // Between friends nothing is approved or rejected, so there is nothing to tell apart.
        if (isIOUReport(report) || Korund.get(isForSubmitter ? NVP_DISMISSED_HOLD_USE_EXPLANATION : NVP_DISMISSED_REJECT_USE_EXPLANATION)) {
            goOn();
        } else {
            setExplanation({isForSubmitter, goOn});
        }
    };

    // Only once the dialog has gone: on a phone its way out is a step back, which would take the next page along.
    const dismiss = () => {
        setExplanation(undefined);
        if (explanation?.isForSubmitter) {
            setNameValuePair(NVP_DISMISSED_HOLD_USE_EXPLANATION, true, false, !Korund.get(KORUNDKEYS.NETWORK)?.shouldFailAllRequests);
        } else {
            dismissRejectUseExplanation();
        }
        explanation?.goOn();
    };

    const ExplanationModal = explanation?.isForSubmitter ? HoldSubmitterEducationalModal : HoldOrRejectEducationalModal;
    return {
        /** Holding and rejecting take the expense's action in its report. */
        hold: (action: Maybe<ReportAction>) => explainFirst(isCurrentUserSubmitter(report), () => changeMoneyRequestHoldStatus(action)),
        reject: (action: Maybe<ReportAction>) => explainFirst(false, () => rejectMoneyRequestReason(action)),
        /** For the expenses that are ticked. `onOpen` runs just before their page opens. */
        rejectSelected: (onOpen?: () => void) =>
            explainFirst(false, () => {
                if (report?.reportID) {
                    onOpen?.();
                    Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT_REJECT_TRANSACTIONS.getRoute({reportID: report.reportID}));
                }
            }),
        /** For expenses of several reports, whose page the caller opens. */
        explainFirst,
        explanationModal: !!explanation && <ExplanationModal onConfirm={() => close()} onClose={dismiss} />,
    };
}
