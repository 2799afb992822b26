import {CONST} from '@/CONST';
import {MOST_OWNERS, type OwnersMove, type OwnersState, openOwner} from '../../owners/ownersState';

const {IS_USER_UBO, IS_ANYONE_ELSE_UBO, UBO_DETAILS_FORM, ARE_THERE_MORE_UBOS, UBOS_LIST} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.SUBSTEP;
const ORDER = [IS_USER_UBO, IS_ANYONE_ELSE_UBO, UBO_DETAILS_FORM, ARE_THERE_MORE_UBOS, UBOS_LIST];

export const hasRoom = ({ownerKeys, isUserOwner}: OwnersState): boolean => ownerKeys.length + Number(isUserOwner) < MOST_OWNERS;

/** Who is sent: whoever says that there is nobody else has dropped the others. */
export const listOwnerKeys = ({ownerKeys, isAnyoneElseOwner}: OwnersState): readonly string[] => (isAnyoneElseOwner ? ownerKeys : []);

/** @param newKey for the next owner, if there is one */
export function answerOwnerQuestion(state: OwnersState, isYes: boolean, newKey: string): OwnersMove {
    switch (state.subStep) {
        case IS_USER_UBO: {
            const ownerKeys = isYes ? state.ownerKeys.slice(0, MOST_OWNERS - 1) : state.ownerKeys;
            return {state: {...state, isUserOwner: isYes, ownerKeys, subStep: IS_ANYONE_ELSE_UBO}};
        }
        case IS_ANYONE_ELSE_UBO: {
            const answered = {...state, isAnyoneElseOwner: isYes};
            if (isYes && hasRoom(answered)) {
                return {state: openOwner(answered, newKey)};
            }
            return isYes || state.isUserOwner ? {state: {...answered, subStep: UBOS_LIST}} : {state: answered, end: 'submit'};
        }
        case ARE_THERE_MORE_UBOS:
            return {state: isYes ? openOwner(state, newKey) : {...state, subStep: UBOS_LIST}};
        default:
            return {state};
    }
}

/** The details of one owner are complete. */
export function confirmOwner(state: OwnersState): OwnersState {
    const {ownerKeys: keys, ownerBeingModifiedID: key} = state;
    const next = {...state, ownerKeys: keys.includes(key) ? keys : [...keys, key]};
    return {...next, isReview: false, subStep: !state.isReview && hasRoom(next) ? ARE_THERE_MORE_UBOS : UBOS_LIST};
}

export function removeOwner(state: OwnersState, key: string): OwnersState {
    const ownerKeys = state.ownerKeys.filter((other) => other !== key);
    return {...state, ownerKeys, isReview: false, subStep: ownerKeys.length > 0 ? UBOS_LIST : IS_ANYONE_ELSE_UBO};
}

/** Back from a question, from the list, or from the first detail of an owner. */
export function goBackInOwners(state: OwnersState): OwnersMove {
    const {subStep, isReview, isAnyoneElseOwner, isUserOwner, ownerKeys} = state;
    const goTo = (next: OwnersState['subStep']) => ({state: {...state, subStep: next, isReview: false}});
    if (subStep === IS_USER_UBO) {
        return {state, end: 'leave'};
    }
    if (subStep === UBOS_LIST) {
        return goTo(hasRoom(state) && (isAnyoneElseOwner || !isUserOwner) ? ARE_THERE_MORE_UBOS : IS_ANYONE_ELSE_UBO);
    }
    if (subStep === UBO_DETAILS_FORM && isReview) {
        return goTo(UBOS_LIST);
    }
    // Whoever has named one owner already, and then changes their mind about another, keeps the first.
    const isAnother = subStep === UBO_DETAILS_FORM && ownerKeys.some((key) => key !== state.ownerBeingModifiedID);
    return goTo(isAnother ? ARE_THERE_MORE_UBOS : (ORDER[ORDER.indexOf(subStep) - 1] ?? IS_USER_UBO));
}
