import {setDraftSplitTransaction} from '@/libs/actions/IOU';
import {Navigation} from '@/libs/Navigation';
import type {Policy, PolicyCategories, PolicyTagLists, TransactionChanges} from '@/types';
import type {Step} from './types';

/** What the commands that change a saved expense take besides the value. */
export type SavedExpense = {
    transactionID: string;
    transactionThreadReportID: string;
    policy: Policy | undefined;
    policyTagList: PolicyTagLists | undefined;
    policyCategories: PolicyCategories | undefined;
};

/** One change, told for each place that it can go to. */
export type FieldChange = {
    draft: (transactionID: string) => void;
    /** Only the command writes here, so that a refusal can take the change back. */
    saved: (expense: SavedExpense) => void;
    splitDraft: TransactionChanges;
};

export function saveField({place, transactionID, transaction, reportID, policy, policyTags, policyCategories}: Step, change: FieldChange): void {
    if (place === 'draft') {
        change.draft(transactionID);
    } else if (place === 'splitDraft') {
        setDraftSplitTransaction(transactionID, transaction, change.splitDraft, policy);
    } else {
        change.saved({transactionID, transactionThreadReportID: reportID, policy, policyTagList: policyTags, policyCategories});
    }
}

/** Back to the page that opened the step, also after a reload. */
export function leaveStep({backTo}: Pick<Step, 'backTo'>): void {
    Navigation.goBack(backTo || undefined);
}
