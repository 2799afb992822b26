/*
 * Gathers in one object what the header needs to know about a report: its main and further
 * actions, its connection, whether submitting is blocked, and the details for a payment button.
 * Policy, chat and expenses are read once and shared by the checks below. The result is recomputed
 * through `useComputed`, which also depends on the report and on the strict rules setting.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {useStrictPolicyRules} from '@/hooks/workspace/useStrictPolicyRules';
import {getTotalAmountForIOUReportPreviewButton} from '@/libs/model/MoneyRequestReportUtils';
import {getValidConnectedIntegration} from '@/libs/model/PolicyUtils';
import {getReportPrimaryAction} from '@/libs/model/ReportPrimaryActionUtils';
import {getSecondaryReportActions} from '@/libs/model/ReportSecondaryActionUtils';
import {canIOUBePaid, isCurrentUserSubmitter, isOpenExpenseReport, listCountedExpenses} from '@/libs/model/ReportUtils';
import {getTransactionViolations, isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Report} from '@/types';

/** What the user may do with a report now. It is worked out when a record changes, not when the header is drawn. */
export function useReportOffers(report: Report) {
    const {areStrictPolicyRulesEnabled} = useStrictPolicyRules();
    return useComputed(() => {
        const policy = getPolicy(report.policyID);
        const chatReport = getReport(report.chatReportID);
        const expenses = listCountedExpenses(report.reportID);
        // This list differs from `expenses`: it drops only what is pending deletion. Two expenses
        // of which one is being deleted leave `others` empty, so `only` is the remaining one. With
        // none left, `first` is undefined and so is `only`.
        const [first, ...others] = getReportTransactions(report.reportID).filter((expense) => !isTransactionPendingDelete(expense));
        // `onlyShowPayElsewhere` asks the same question again with a last argument of true, and
        // holds only if this first answer was no and that second one is yes.
        const canBePaid = canIOUBePaid(report, chatReport, policy, expenses);
        // A function, so that violations are looked up last, after the cheaper conditions of
        // `isSubmitBlocked` have held. Notices and other types don't count, and one violation on
        // one expense is enough.
        const breaksRules = () =>
            expenses.some((expense) =>
                getTransactionViolations(expense, undefined, getCurrentUserEmail(), getCurrentUserAccountID(), report, policy)?.some(
                    ({type}) => type === CONST.VIOLATION_TYPES.VIOLATION,
                ),
            );
        return {
            policy,
            expenses,
            /** A report that shows a single expense is that expense's page too, also of one that the server refused to make. */
            only: others.length === 0 ? first : undefined,
            primaryAction: getReportPrimaryAction({report}),
            secondaryActions: getSecondaryReportActions({report}),
            connectionName: getValidConnectedIntegration(policy),
            isSubmitBlocked: areStrictPolicyRulesEnabled && isOpenExpenseReport(report) && isCurrentUserSubmitter(report) && breaksRules(),
            payment: {
                iouReport: report,
                chatReportID: report.chatReportID,
                policyID: report.policyID,
                currency: report.currency,
                formattedAmount: getTotalAmountForIOUReportPreviewButton(report, policy, CONST.REPORT.PRIMARY_ACTIONS.PAY),
                onlyShowPayElsewhere: !canBePaid && canIOUBePaid(report, chatReport, policy, expenses, true),
            },
        };
    }, [report, areStrictPolicyRulesEnabled]);
}

export type ReportOffers = ReturnType<typeof useReportOffers>;
