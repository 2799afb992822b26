// The answers collected while a feed is added and while a card is given to somebody. They outlive their pages.
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import type {AddNewCompanyCardFeed, AssignCard} from '@/types';
import {setWorkspaceInviteMembersDraft} from '../Policy/people/drafts';

const {ADD_NEW_COMPANY_CARD, ASSIGN_CARD} = KORUNDKEYS;

type FeedAnswers = {[Answer in keyof AddNewCompanyCardFeed['data']]: AddNewCompanyCardFeed['data'][Answer] | null};

/** Leads to a step of adding a feed, and keeps what was answered. `null` forgets an answer. */
export function setAddNewCompanyCardStepAndData({
    step,
    data,
    isEditing,
}: {
    step?: AddNewCompanyCardFeed['currentStep'];
    data?: FeedAnswers;
    isEditing?: boolean;
}): void {
    Korund.merge(ADD_NEW_COMPANY_CARD, {...(step && {currentStep: step}), ...(data && {data}), ...(isEditing !== undefined && {isEditing})});
}

export function clearAddNewCardFlow(): void {
    Korund.update([setUpdate(ADD_NEW_COMPANY_CARD, null), setUpdate(KORUNDKEYS.FORMS.ADD_NEW_CARD_FEED_FORM_DRAFT, null)]);
}

type Assignment = NonNullable<AssignCard['cardToAssign']>;

export function setAssignCardStepAndData(change: {
    currentStep?: AssignCard['currentStep'];
    cardToAssign?: {[Answer in keyof Assignment]: Assignment[Answer] | null};
    isEditing?: boolean;
}): void {
    Korund.merge(ASSIGN_CARD, change);
}

export function clearAssignCardStepAndData(): void {
    Korund.set(ASSIGN_CARD, null);
}

/** A new assignment begins with nothing of the one before. */
export function startAssignment(currentStep: AssignCard['currentStep'], cardToAssign: Assignment): void {
    Korund.set(ASSIGN_CARD, {currentStep, cardToAssign, isEditing: false});
}

/** The feed that the pages of a workspace show from now on. */
export function updateSelectedFeed(feedKey: string, policyID: string | undefined): void {
    if (policyID) {
        Korund.set(memberKey(KORUNDKEYS.COLLECTION.LAST_SELECTED_FEED, policyID), feedKey);
    }
}

/** Somebody from outside the workspace, whom the page of the invitation will add. */
export function setDraftInviteAccountID(login: string, accountID: number | undefined, policyID: string | undefined): void {
    if (policyID) {
        setWorkspaceInviteMembersDraft(policyID, {[login]: accountID ?? CONST.DEFAULT_NUMBER_ID});
    }
}
