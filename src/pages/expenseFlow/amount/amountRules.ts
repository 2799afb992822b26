import {isExpenseReport, shouldEnableNegative} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Step} from '../frame';

/** A refund goes to a workspace or stays in the personal space. Between people, the other one makes the expense. */
export function canBeRefund(step: Pick<Step, 'backTo' | 'iouType' | 'place' | 'report' | 'transaction'>): boolean {
    const {backTo, iouType, place, report, transaction} = step;
    if (place !== 'draft') {
        return place === 'saved' && (isExpenseUnreported(transaction) || isExpenseReport(getReport(transaction?.reportID)));
    }
    const chat = backTo ? getReport(transaction?.participants?.[0]?.reportID) : report;
    return shouldEnableNegative(chat, getPolicy(chat?.policyID), iouType, transaction?.participants);
}
