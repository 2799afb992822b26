import {isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isAcceptedReport} from '@/libs/model/ReportUtils/facts/states';
import {getPersonalDetail} from '@/libs/records/people';
import type {Maybe, Report, Transaction} from '@/types';
import {getClaimDay} from '../facts/claimDay';
import {type ExpenseUnderRules, getLatestDay} from '../facts/judgeExpense';

type Circumstances = Pick<ExpenseUnderRules, 'claimDay' | 'isAccepted' | 'isInvoice' | 'today'>;

/** What an expense is judged by besides its workspace, as far as a device can tell. Exchange rates and all that was spent that day, only the server knows. */
export function readCircumstances(report: Maybe<Report>, transaction: Transaction): Circumstances {
    return {
        isInvoice: isInvoiceReport(report),
        isAccepted: isAcceptedReport(report),
        today: getLatestDay(),
        claimDay: getClaimDay(report, transaction, getPersonalDetail(report?.ownerAccountID)?.timezone?.selected),
    };
}
