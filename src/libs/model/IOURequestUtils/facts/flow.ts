import {CONST} from '@/CONST';
import {SafeString} from '@/common/SafeString';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {getTagArrayFromName} from '@/libs/model/PolicyUtils/facts/tagNames';
import type {Attendee, Maybe, PersonalDetails, Policy} from '@/types';

const {ACTION, TYPE} = CONST.IOU;

const isOneOf = (value: string | undefined, ...values: string[]) => !!value && values.includes(value);

/** Whether a word from an address names a way to make an expense. */
export function isValidMoneyRequestType(iouType: string | undefined): boolean {
    return isOneOf(iouType, ...Object.values(TYPE));
}

/** Whether the flow turns a tracked expense into something else. */
export function isMovingTransactionFromTrackExpense(action: string | undefined): boolean {
    return isOneOf(action, ACTION.SUBMIT, ACTION.SHARE, ACTION.CATEGORIZE);
}

/** Whether a step of the flow edits the draft, not the saved expense. */
export function shouldUseTransactionDraft(action: string | undefined, iouType?: string): boolean {
    return action === ACTION.CREATE || iouType === TYPE.SPLIT_EXPENSE || isMovingTransactionFromTrackExpense(action);
}

export function shouldShowReceiptEmptyState(iouType: string, action: string, policy: Maybe<Policy>, isSuppressed: boolean): boolean {
    return !isSuppressed && isOneOf(iouType, TYPE.SUBMIT, TYPE.TRACK, TYPE.PAY) && (!isMovingTransactionFromTrackExpense(action) || isPaidGroupPolicy(policy));
}

/** An expense's tag with one level chosen anew. */
export function insertTagIntoTransactionTagsString(transactionTags: string, tag: string, level: number, hasMultipleTagLists: boolean): string {
    if (!hasMultipleTagLists) {
        return tag;
    }
    const before = getTagArrayFromName(transactionTags);
    const levels = Array.from({length: Math.max(before.length, level + 1)}, (_, index) => (index === level ? tag : (before[index] ?? '')).trim());
    return levels.slice(0, levels.findLastIndex(Boolean) + 1).join(CONST.COLON);
}

export function formatCurrentUserToAttendee(currentUser: Maybe<PersonalDetails>, reportID?: string): Attendee[] | undefined {
    if (!currentUser) {
        return undefined;
    }
    const {accountID, avatar, displayName = '', login = ''} = currentUser;
    return [{email: login, login, displayName, avatarUrl: SafeString(avatar), accountID, text: login, selected: true, reportID}];
}
