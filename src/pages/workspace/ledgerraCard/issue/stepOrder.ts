import {CONST} from '@/CONST';
import {setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import type {IssueNewCard, Maybe} from '@/types';

const {STEP} = CONST.LEDGERRA_CARD;

export type IssueStep = NonNullable<IssueNewCard['currentStep']>;
export type IssueData = NonNullable<IssueNewCard['data']>;

/** The questions in their order. Inviting somebody is a part of the first one. */
export const STEPS = [STEP.ASSIGNEE, STEP.CARD_TYPE, STEP.LIMIT_TYPE, STEP.LIMIT, STEP.CARD_NAME, STEP.CONFIRMATION] as const;

const getPosition = (step: IssueStep) => Math.max(STEPS.indexOf(step as (typeof STEPS)[number]), 0);

/** How far the flow has come. Whoever's card it is may be settled, and then nobody is asked for that. */
export function getStartStepIndex(flow: Maybe<IssueNewCard>): number | undefined {
    if (!flow) {
        return 0;
    }
    const {currentStep, isChangeAssigneeDisabled} = flow;
    return currentStep && Object.values(STEP).includes(currentStep) ? getPosition(currentStep) - Number(!!isChangeAssigneeDisabled) : undefined;
}

/** Keeps the answer to a question and asks the next one, or returns to the summary from which the answer was changed. */
export function goOn(policyID: string, flow: IssueNewCard, step: IssueStep, data: IssueData): void {
    const next = flow.isEditing ? STEP.CONFIRMATION : STEPS[getPosition(step) + 1];
    setIssueNewCardStepAndData({policyID, step: next, data, isEditing: false});
}

/** Returns to the question before, or to the summary. False: there is nothing before. */
export function goBackFrom(policyID: string, {isChangeAssigneeDisabled, isEditing}: IssueNewCard, step: IssueStep): boolean {
    const position = getPosition(step);
    const previous = isEditing && step !== STEP.INVITE_NEW_MEMBER ? STEP.CONFIRMATION : step === STEP.INVITE_NEW_MEMBER ? STEP.ASSIGNEE : STEPS[position - 1];
    if (!previous || (!isEditing && isChangeAssigneeDisabled && previous === STEP.ASSIGNEE)) {
        return false;
    }
    setIssueNewCardStepAndData({policyID, step: previous, ...(previous === STEP.CONFIRMATION && {isEditing: false})});
    return true;
}
