import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

const {IS_USER_UBO, IS_ANYONE_ELSE_UBO, UBO_DETAILS_FORM, ARE_THERE_MORE_UBOS, UBOS_LIST} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.SUBSTEP;
const ORDER = [IS_USER_UBO, IS_ANYONE_ELSE_UBO, UBO_DETAILS_FORM, ARE_THERE_MORE_UBOS, UBOS_LIST];

/** Nobody else can own a quarter. */
export const MOST_OWNERS = 4;

export type OwnersState = {
    subStep: ValueOf<typeof CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.SUBSTEP>;
    /** Whether the person at the keyboard is an owner. */
    ownsMoreThan25Percent: boolean;
    isAnyoneElseUBO: boolean;
    /** The others, as far as their details are complete. */
    beneficialOwnerKeys: readonly string[];
    /** Whose details are asked for. */
    beneficialOwnerBeingModifiedID: string;
    /** Opened from the list, to which it leads back. */
    isReview: boolean;
};

/** `submit` and `leave` end the step. */
export type OwnersMove = {state: OwnersState; end?: 'leave' | 'submit'};

export const hasRoom = ({beneficialOwnerKeys, ownsMoreThan25Percent}: OwnersState): boolean =>
    beneficialOwnerKeys.length + Number(ownsMoreThan25Percent) < MOST_OWNERS;

/** Who is sent: whoever says that there is nobody else has dropped the others. */
export const listOwnerKeys = ({beneficialOwnerKeys, isAnyoneElseUBO}: OwnersState): readonly string[] => (isAnyoneElseUBO ? beneficialOwnerKeys : []);

const startOwner = (state: OwnersState, newKey: string): OwnersState => ({
    ...state,
    subStep: UBO_DETAILS_FORM,
    beneficialOwnerBeingModifiedID: newKey,
    isReview: false,
});

/** @param newKey for the next owner, if there is one */
export function answerOwnerQuestion(state: OwnersState, isYes: boolean, newKey: string): OwnersMove {
    switch (state.subStep) {
        case IS_USER_UBO: {
            const beneficialOwnerKeys = isYes ? state.beneficialOwnerKeys.slice(0, MOST_OWNERS - 1) : state.beneficialOwnerKeys;
            return {state: {...state, ownsMoreThan25Percent: isYes, beneficialOwnerKeys, subStep: IS_ANYONE_ELSE_UBO}};
        }
        case IS_ANYONE_ELSE_UBO: {
            const answered = {...state, isAnyoneElseUBO: isYes};
            if (isYes && hasRoom(answered)) {
                return {state: startOwner(answered, newKey)};
            }
            return isYes || state.ownsMoreThan25Percent ? {state: {...answered, subStep: UBOS_LIST}} : {state: answered, end: 'submit'};
        }
        case ARE_THERE_MORE_UBOS:
            return {state: isYes ? startOwner(state, newKey) : {...state, subStep: UBOS_LIST}};
        default:
            return {state};
    }
}

/** The details of one owner are complete. */
export function confirmOwner(state: OwnersState): OwnersState {
    const {beneficialOwnerKeys: keys, beneficialOwnerBeingModifiedID: key} = state;
    const next = {...state, beneficialOwnerKeys: keys.includes(key) ? keys : [...keys, key]};
    return {...next, isReview: false, subStep: !state.isReview && hasRoom(next) ? ARE_THERE_MORE_UBOS : UBOS_LIST};
}

export const reviewOwner = (state: OwnersState, key: string): OwnersState => ({...startOwner(state, key), isReview: true});

export function removeOwner(state: OwnersState, key: string): OwnersState {
    const beneficialOwnerKeys = state.beneficialOwnerKeys.filter((other) => other !== key);
    return {...state, beneficialOwnerKeys, isReview: false, subStep: beneficialOwnerKeys.length > 0 ? UBOS_LIST : IS_ANYONE_ELSE_UBO};
}

/** Back from a question, from the list, or from the first detail of an owner. */
export function goBackInOwners(state: OwnersState): OwnersMove {
    const {subStep, isReview, isAnyoneElseUBO, ownsMoreThan25Percent, beneficialOwnerKeys} = state;
    const goTo = (next: OwnersState['subStep']) => ({state: {...state, subStep: next, isReview: false}});
    if (subStep === IS_USER_UBO) {
        return {state, end: 'leave'};
    }
    if (subStep === UBOS_LIST) {
        return goTo(hasRoom(state) && (isAnyoneElseUBO || !ownsMoreThan25Percent) ? ARE_THERE_MORE_UBOS : IS_ANYONE_ELSE_UBO);
    }
    if (subStep === UBO_DETAILS_FORM && isReview) {
        return goTo(UBOS_LIST);
    }
    // Whoever has named one owner already, and then changes their mind about another, keeps the first.
    const isAnother = subStep === UBO_DETAILS_FORM && beneficialOwnerKeys.some((key) => key !== state.beneficialOwnerBeingModifiedID);
    return goTo(isAnother ? ARE_THERE_MORE_UBOS : (ORDER[ORDER.indexOf(subStep) - 1] ?? IS_USER_UBO));
}
