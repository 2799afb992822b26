import {useState} from 'react';
import {CONST} from '@/CONST';
import type {OnPay} from '@/components/payments/SettlementButton';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useClassicAppOffer} from '@/hooks/expenses/useClassicAppOffer';
import {usePaymentAnimations} from '@/hooks/expenses/usePaymentAnimations';
import {approveMoneyRequest, payReport, submitReport} from '@/libs/actions/IOU';
import {fetchReports} from '@/libs/actions/Report';
import {hasDynamicExternalWorkflow} from '@/libs/model/PolicyUtils';
import {hasHeldExpenses, isInvoiceReport, lacksExpenses} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report} from '@/types';
import {ProcessMoneyReportHoldMenu} from './ProcessMoneyReportHoldMenu';
import {useFocusAfterStep} from './useFocusAfterStep';

const {APPROVE, PAY} = CONST.IOU.REPORT_ACTION_TYPE;

/** The report is kept as it was when the question was put, so that the amounts stand still while the dialog leaves. */
type HoldQuestion = {requestType: typeof APPROVE | typeof PAY; answer: (full: boolean) => void; answered?: Report};

/** Submitting, approving and paying, with every question that comes before. The caller draws `holdMenu`, and gives `buttonRowProps` to the view around its button. */
export function useReportSteps(report: Maybe<Report>) {
    const mayDecide = useDecisionAccess();
    const animations = usePaymentAnimations();
    const buttonRowProps = useFocusAfterStep(
        animations.isSubmittingAnimationRunning || animations.isApprovedAnimationRunning || animations.isPaidAnimationRunning,
    );
    const [question, setQuestion] = useState<HoldQuestion>();
    const [isFetching, setIsFetching] = useState(false);

    const offerClassicApp = useClassicAppOffer();

    /** An action that finds nothing to do leaves the report as it is. Then the button must not say that it is done. */
    const take = (step: () => void, celebrate: () => void) => {
        const before = getReport(report?.reportID);
        step();
        if (getReport(report?.reportID) !== before) {
            celebrate();
        }
    };

    /** Which expenses are on hold is known only when all of them are there, so a press that comes before them waits. */
    const askAboutHolds = async (requestType: HoldQuestion['requestType'], answer: HoldQuestion['answer']) => {
        if (!mayDecide()) {
            return;
        }
        if (!report || isInvoiceReport(report)) {
            answer(true);
            return;
        }
        const {reportID, total} = report;
        if (lacksExpenses(report)) {
            setIsFetching(true);
            await fetchReports([reportID]);
            setIsFetching(false);
        }
        if (hasHeldExpenses(reportID)) {
            setQuestion({requestType, answer});
        } else if (getReport(reportID)?.total === total) {
            // To an amount that came only now nobody has agreed.
            answer(true);
        }
    };

    const submit = () => take(() => submitReport(report), animations.startSubmittingAnimation);

    const confirmApproval = () => {
        if (hasDynamicExternalWorkflow(getPolicy(report?.policyID))) {
            void offerClassicApp();
            return;
        }
        void askAboutHolds(APPROVE, (full) => take(() => approveMoneyRequest(report, undefined, full), animations.startApprovedAnimation));
    };

    const confirmPayment: OnPay = (paymentMethodType, payAsBusiness, methodID, paymentMethod, policyID) => {
        const payment = {paymentMethodType, payAsBusiness, methodID, paymentMethod, policyID};
        void askAboutHolds(PAY, (full) => take(() => payReport(report, payment, full), animations.startAnimation));
    };

    const closeQuestion = () => setQuestion((open) => open && {...open, answered: open.answered ?? report ?? undefined});
    const holdMenu = !!question && !!report && (
        <ProcessMoneyReportHoldMenu
            isVisible={!question.answered}
            moneyRequestReport={question.answered ?? report}
            requestType={question.requestType}
            onClose={closeQuestion}
            onModalHide={() => setQuestion((last) => (last?.answered ? undefined : last))}
            onSubmit={(full) => {
                if (!question.answered) {
                    closeQuestion();
                    question.answer(full);
                }
            }}
        />
    );

    return {animations, isFetching, offerClassicApp, submit, confirmApproval, confirmPayment, holdMenu, buttonRowProps};
}

export type ReportSteps = ReturnType<typeof useReportSteps>;
