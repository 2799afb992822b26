/*
 * Works out from the address of a step where its expense is kept, and reads the expense, its
 * report and its workspace from there. `getStepPlace` makes the choice and both readers go through
 * it, so a step is filled from the same place that `saveField` later writes to. The readers only
 * look records up; `withStep.tsx` runs them inside `useComputed`.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getDraftTransaction, getIOURequestPolicyID, splitDraftKey} from '@/libs/actions/IOU';
import {shouldUseTransactionDraft} from '@/libs/model/IOURequestUtils';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils';
import {getPolicy, getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';
import type {StepParams, StepPlace, WithStepReportProps} from './types';

const {POLICY_CATEGORIES_DRAFT, POLICY_DRAFTS} = KORUNDKEYS.COLLECTION;
const {TYPE} = CONST.IOU;

/**
 * The action is asked before the type, so a split that is still being created goes to `draft` and
 * not to `splitDraft`.
 */
export function getStepPlace({action, iouType}: Pick<StepParams, 'action' | 'iouType'>): StepPlace {
    if (shouldUseTransactionDraft(action)) {
        return 'draft';
    }
    return iouType === TYPE.SPLIT || iouType === TYPE.SPLIT_EXPENSE ? 'splitDraft' : 'saved';
}

/** The expense with all that was entered so far. A bill has a draft only from its first change on. */
export function getStepTransaction(params: Pick<StepParams, 'action' | 'iouType' | 'transactionID'>): Transaction | undefined {
    const {iouType, transactionID} = params;
    switch (getStepPlace(params)) {
        case 'draft':
            return getDraftTransaction(transactionID);
        case 'splitDraft':
            // An untouched bill is read from its saved record. A `SPLIT_EXPENSE` row has no such
            // fallback: without a split draft the result is undefined.
            return Korund.get(splitDraftKey(transactionID)) ?? (iouType === TYPE.SPLIT ? getTransaction(transactionID) : undefined);
        default:
            return getTransaction(transactionID);
    }
}

/** The report of the address, and the workspace whose rules hold for the expense. Both may be drafts, made together with it. */
export function getStepReportRecords(params: StepParams): WithStepReportProps {
    const report = getReportOrDraftReport(params.reportID);
    const transaction = params.transactionID ? getStepTransaction(params) : undefined;
    // For a saved expense the address names the thread, so the report that holds the expense is
    // asked first.
    const policyID = getStepPlace(params) === 'draft' ? getIOURequestPolicyID(transaction, report) : (getReport(transaction?.reportID) ?? report)?.policyID;
    return {
        report,
        policy: getPolicy(policyID) ?? (policyID ? Korund.get(memberKey(POLICY_DRAFTS, policyID)) : undefined),
        policyTags: getPolicyTags(policyID),
        policyCategories: getPolicyCategories(policyID) ?? (policyID ? Korund.get(memberKey(POLICY_CATEGORIES_DRAFT, policyID)) : undefined),
    };
}
