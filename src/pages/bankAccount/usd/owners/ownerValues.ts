/*
 * Reads the beneficial owners out of the saved form draft and decides where the owners step
 * starts. The draft is flat: each detail sits under an input ID built from the owner's key and the
 * field, so owners are found by scanning those IDs. An owner with all eight details counts as
 * complete, one with fewer as begun, and both the starting state and the choice of the next key
 * rest on that split.
 */
import {CONST} from '@/CONST';
import {SafeString} from '@/common/SafeString';
import type {ACHData, Maybe} from '@/types';
import type {ReimbursementAccountForm} from '@/types/form';
import {findOwnerKey, getOwnerInputID, MOST_OWNERS, type OwnersState} from '../../owners/ownersState';

const {SUBSTEP, BENEFICIAL_OWNER_DATA} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
const {FIRST_NAME, LAST_NAME, DOB, SSN_LAST_4, STREET, CITY, STATE, ZIP_CODE} = BENEFICIAL_OWNER_DATA;

/** In the order in which the server wants them. */
const OWNER_FIELDS = [FIRST_NAME, LAST_NAME, DOB, SSN_LAST_4, STREET, CITY, STATE, ZIP_CODE] as const;
export type OwnerField = (typeof OWNER_FIELDS)[number];
export type OwnerValues = Record<OwnerField, string>;

type Draft = Maybe<Partial<ReimbursementAccountForm>>;

/** The details of an owner, question by question. */
export const getOwnerQuestions = (ownerKey: string) =>
    [[FIRST_NAME, LAST_NAME], [DOB], [SSN_LAST_4], [STREET, CITY, STATE, ZIP_CODE]].map((fields) => fields.map((field) => getOwnerInputID(ownerKey, field)));

/**
 * A missing draft or detail comes out as an empty string, which is what the completeness check
 * below counts as unanswered.
 */
export function getValuesForBeneficialOwner(ownerKey: string, draft: Draft): OwnerValues {
    return Object.fromEntries(OWNER_FIELDS.map((field) => [field, SafeString(draft?.[getOwnerInputID(ownerKey, field)])])) as OwnerValues;
}

/** What lets the form forget an owner. */
export const buildForgottenOwner = (ownerKey: string) => Object.fromEntries(OWNER_FIELDS.map((field) => [getOwnerInputID(ownerKey, field), null]));

function listDraftedOwners(draft: Draft): {complete: string[]; begun: string[]} {
    // Only filled inputs count, so the nulls from buildForgottenOwner do not bring an owner back.
    // The Set folds an owner's many inputs into one key.
    const keys = [...new Set(Object.entries(draft ?? {}).flatMap(([inputID, value]) => (value ? (findOwnerKey(inputID) ?? []) : [])))];
    const isComplete = (key: string) => Object.values(getValuesForBeneficialOwner(key, draft)).every(Boolean);
    // Sorted as numbers, because as text '10' would come before '2'.
    keys.sort((one, other) => Number(one) - Number(other));
    return {complete: keys.filter(isComplete), begun: keys.filter((key) => !isComplete(key))};
}

/** One that was begun and left is gone on with. */
export function createOwnerKey(draft: Draft, usedKeys: readonly string[]): string {
    const {complete, begun} = listDraftedOwners(draft);
    const open = begun.find((key) => !usedKeys.includes(key));
    // Counts on from the highest key and leaves gaps alone: keys 1 and 3 give '4', and no keys
    // give '1' thanks to the 0. Keys must read as numbers, or the result is 'NaN'.
    return open ?? String(Math.max(0, ...[...complete, ...begun, ...usedKeys].map(Number)) + 1);
}

/** Where the step begins: at the first question without an answer, or at the list of all owners. */
export function getInitialOwnersState(draft: Draft, achData: Maybe<ACHData>): OwnersState {
    const {complete, begun} = listDraftedOwners(draft);
    const isUserOwner = draft?.ownsMoreThan25Percent ?? achData?.ownsMoreThan25Percent;
    // Undefined means not answered yet. Complete owners in the draft stand in for a yes, but their
    // absence is not taken for a no.
    const isAnyoneElse = draft?.anyIndividualOwn25PercentOrMore ?? (complete.length > 0 || undefined);
    const state = {
        isUserOwner: isUserOwner === true,
        isAnyoneElseOwner: isAnyoneElse === true,
        ownerKeys: complete.slice(0, MOST_OWNERS - Number(isUserOwner === true)),
        ownerBeingModifiedID: begun[0] ?? '',
        isReview: false,
    };
    if (typeof isUserOwner !== 'boolean') {
        return {...state, subStep: SUBSTEP.IS_USER_UBO};
    }
    if (isAnyoneElse && begun.length > 0) {
        return {...state, subStep: SUBSTEP.UBO_DETAILS_FORM};
    }
    // With others, the list needs one complete owner; without others, the person must be an owner.
    // Otherwise the question about others is asked again.
    const hasOwners = isAnyoneElse ? complete.length > 0 : isAnyoneElse === false && isUserOwner;
    return {...state, subStep: hasOwners ? SUBSTEP.UBOS_LIST : SUBSTEP.IS_ANYONE_ELSE_UBO};
}
