/*
 * Decides which screen follows when a question about the owners is answered, an owner is confirmed
 * or removed, or the user goes back. The functions change nothing in place: they take the current
 * state and return the next, sometimes with an end that says the whole step is left or submitted.
 * Percentages aren't known here, so callers pass hasRoom, which has to judge the keys it is given.
 */
import {CONST} from '@/CONST';
import {MOST_OWNERS, type OwnersMove, type OwnersState, openOwner} from '../../owners/ownersState';

const {CURRENT_USER_KEY} = CONST.NON_USD_BANK_ACCOUNT;
const {SUBSTEP} = CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
const {IS_USER_BENEFICIAL_OWNER, IS_ANYONE_ELSE_BENEFICIAL_OWNER, ARE_THERE_MORE_BENEFICIAL_OWNERS} = SUBSTEP;
const {BENEFICIAL_OWNERS_LIST} = SUBSTEP;

/** Whether somebody else can own a quarter, going by what these people own. */
export type HasRoom = (ownerKeys: readonly string[]) => boolean;

const isOther = (ownerKey: string) => ownerKey !== CURRENT_USER_KEY;

/** @param newKey for the next owner, if there is one */
export function answerOwnerQuestion(state: OwnersState, isYes: boolean, newKey: string, hasRoom: HasRoom): OwnersMove {
    const {ownerKeys} = state;
    switch (state.subStep) {
        case IS_USER_BENEFICIAL_OWNER: {
            if (!isYes) {
                return {state: {...state, isUserOwner: false, ownerKeys: ownerKeys.filter(isOther), subStep: IS_ANYONE_ELSE_BENEFICIAL_OWNER}};
            }
            // Keeps a place free for the user, whose key is added only by confirmOwner. If the
            // list is already full, the last of the others drops out.
            const others = ownerKeys.includes(CURRENT_USER_KEY) ? ownerKeys : ownerKeys.slice(0, MOST_OWNERS - 1);
            return {state: openOwner({...state, isUserOwner: true, ownerKeys: others}, CURRENT_USER_KEY)};
        }
        case IS_ANYONE_ELSE_BENEFICIAL_OWNER: {
            const answered = {...state, isAnyoneElseOwner: isYes};
            if (isYes) {
                // Without room a yes leads to the list instead of a form that couldn't be filled
                // in validly.
                return {state: hasRoom(ownerKeys) ? openOwner(answered, newKey) : {...answered, subStep: BENEFICIAL_OWNERS_LIST}};
            }
            // A no drops the others. If the user is an owner, they alone remain to be confirmed in
            // the list; if not, there is nobody to list and the step is submitted at once.
            return state.isUserOwner
                ? {state: {...answered, ownerKeys: [CURRENT_USER_KEY], subStep: BENEFICIAL_OWNERS_LIST}}
                : {state: {...answered, ownerKeys: []}, end: 'submit'};
        }
        case ARE_THERE_MORE_BENEFICIAL_OWNERS:
            return {
                state: isYes && hasRoom(ownerKeys) ? openOwner({...state, isAnyoneElseOwner: true}, newKey) : {...state, subStep: BENEFICIAL_OWNERS_LIST},
            };
        default:
            return {state};
    }
}

/** The details of one owner are complete. */
export function confirmOwner(state: OwnersState, hasRoom: HasRoom): OwnersState {
    const {ownerKeys, ownerBeingModifiedID: key, isReview} = state;
    // An owner who was reopened is already in the list and must not be added twice. Room is then
    // judged with the new owner included.
    const next = {...state, ownerKeys: ownerKeys.includes(key) ? ownerKeys : [...ownerKeys, key], isReview: false};
    if (isReview || !hasRoom(next.ownerKeys)) {
        return {...next, subStep: BENEFICIAL_OWNERS_LIST};
    }
    return {...next, subStep: isOther(key) ? ARE_THERE_MORE_BENEFICIAL_OWNERS : IS_ANYONE_ELSE_BENEFICIAL_OWNER};
}

export function removeOwner(state: OwnersState, ownerKey: string): OwnersState {
    const ownerKeys = state.ownerKeys.filter((key) => key !== ownerKey);
    const isUserOwner = state.isUserOwner && ownerKey !== CURRENT_USER_KEY;
    // Removing the last owner starts again at the first question, as the list would be empty. The
    // answers in the draft aren't touched here; buildForgottenOwner supplies what clears them.
    return {...state, isUserOwner, ownerKeys, isReview: false, subStep: ownerKeys.length > 0 ? BENEFICIAL_OWNERS_LIST : IS_USER_BENEFICIAL_OWNER};
}

/** Back from a question, from the list, or from the first detail of an owner. */
export function goBackInOwners(state: OwnersState, hasRoom: HasRoom): OwnersMove {
    const {subStep, isReview, isAnyoneElseOwner, ownerKeys, ownerBeingModifiedID} = state;
    const goTo = (next: OwnersState['subStep']) => ({state: {...state, subStep: next, isReview: false}});
    // With nobody confirmed yet, the user's own details are the ones to open.
    const lastOwner = ownerKeys.at(-1) ?? CURRENT_USER_KEY;
    switch (subStep) {
        case IS_USER_BENEFICIAL_OWNER:
            return {state, end: 'leave'};
        case IS_ANYONE_ELSE_BENEFICIAL_OWNER:
            return goTo(IS_USER_BENEFICIAL_OWNER);
        case ARE_THERE_MORE_BENEFICIAL_OWNERS:
            return {state: openOwner(state, lastOwner)};
        case BENEFICIAL_OWNERS_LIST:
            // Without room the question about more owners was passed over on the way here, so
            // going back leads to the last owner's details.
            if (!hasRoom(ownerKeys)) {
                return {state: openOwner(state, lastOwner)};
            }
            return goTo(isAnyoneElseOwner ? ARE_THERE_MORE_BENEFICIAL_OWNERS : IS_ANYONE_ELSE_BENEFICIAL_OWNER);
        default: {
            // An owner opened from the list returns there, whoever it is, so this has to come
            // before the checks on the key.
            if (isReview) {
                return goTo(BENEFICIAL_OWNERS_LIST);
            }
            if (!isOther(ownerBeingModifiedID)) {
                return goTo(IS_USER_BENEFICIAL_OWNER);
            }
            // Whoever has named somebody else already, and then changes their mind about another, keeps the first.
            const isAnother = ownerKeys.some((key) => isOther(key) && key !== ownerBeingModifiedID);
            return goTo(isAnother ? ARE_THERE_MORE_BENEFICIAL_OWNERS : IS_ANYONE_ELSE_BENEFICIAL_OWNER);
        }
    }
}
