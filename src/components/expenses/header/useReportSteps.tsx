import {useState} from 'react';
import {CONST} from '@/CONST';
import type {OnPay} from '@/components/payments/SettlementButton';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useClassicAppOffer} from '@/hooks/expenses/useClassicAppOffer';
import {usePaymentAnimations} from '@/hooks/expenses/usePaymentAnimations';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {approveMoneyRequest, payInvoice, payMoneyRequest, submitReport} from '@/libs/actions/IOU';
import {hasDynamicExternalWorkflow} from '@/libs/model/PolicyUtils';
import {hasHeldExpenses, isInvoiceReport} from '@/libs/model/ReportUtils';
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
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = useDelegateAccess();
    const animations = usePaymentAnimations();
    const buttonRowProps = useFocusAfterStep(
        animations.isSubmittingAnimationRunning || animations.isApprovedAnimationRunning || animations.isPaidAnimationRunning,
    );
    const [question, setQuestion] = useState<HoldQuestion>();

    const offerClassicApp = useClassicAppOffer();

    /** An action that finds nothing to do leaves the report as it is. Then the button must not say that it is done. */
    const take = (step: () => void, celebrate: () => void) => {
        const before = getReport(report?.reportID);
        step();
        if (getReport(report?.reportID) !== before) {
            celebrate();
        }
    };

    const askAboutHolds = (requestType: HoldQuestion['requestType'], answer: HoldQuestion['answer']) => {
        if (isDelegateAccessRestricted) {
            showDelegateNoAccessModal();
        } else if (!isInvoiceReport(report) && hasHeldExpenses(report?.reportID)) {
            setQuestion({requestType, answer});
        } else {
            answer(true);
        }
    };

    const submit = () => take(() => submitReport(report), animations.startSubmittingAnimation);

    const confirmApproval = () => {
        if (hasDynamicExternalWorkflow(getPolicy(report?.policyID))) {
            void offerClassicApp();
            return;
        }
        askAboutHolds(APPROVE, (full) => take(() => approveMoneyRequest(report, undefined, full), animations.startApprovedAnimation));
    };

    const confirmPayment: OnPay = (paymentMethodType, payAsBusiness, methodID, paymentMethod, policyID) => {
        const chatReport = getReport(report?.chatReportID);
        const introSelected = Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED);
        const activePolicy = getPolicy(Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID));
        const pay = (full: boolean) =>
            isInvoiceReport(report)
                ? payInvoice({paymentMethodType, chatReport, invoiceReport: report, introSelected, payAsBusiness, methodID, paymentMethod, activePolicy})
                : payMoneyRequest(paymentMethodType, chatReport, report, introSelected, policyID, full);
        askAboutHolds(PAY, (full) => take(() => pay(full), animations.startAnimation));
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

    return {animations, offerClassicApp, submit, confirmApproval, confirmPayment, holdMenu, buttonRowProps};
}

export type ReportSteps = ReturnType<typeof useReportSteps>;
