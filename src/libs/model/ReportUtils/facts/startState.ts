import {CONST} from '@/CONST';
import {isInstantSubmitEnabled, isSubmitAndClose} from '@/libs/model/PolicyUtils/facts/workflow';
import type {Maybe, Policy, ReportStateNum, ReportStatusNum} from '@/types';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** Where a new expense report begins: open, unless its workspace submits at once. */
export function getStartState(policy: Maybe<Policy>, isEmptyReport = false): {stateNum: ReportStateNum; statusNum: ReportStatusNum} {
    if (!isInstantSubmitEnabled(policy)) {
        return {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
    }
    const hasNothingLeftToDo = isSubmitAndClose(policy) && policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    return hasNothingLeftToDo && !isEmptyReport
        ? {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.CLOSED}
        : {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
}
