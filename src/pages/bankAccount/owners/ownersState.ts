import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

const {SUBSTEP, BENEFICIAL_OWNER_DATA} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;

/** Nobody else can own a quarter. */
export const MOST_OWNERS = 4;

/** Where somebody is who tells who owns the company. What comes next differs between accounts at home and abroad. */
export type OwnersState = {
    subStep: ValueOf<typeof SUBSTEP>;
    /** Whether the person at the keyboard is an owner. */
    isUserOwner: boolean;
    isAnyoneElseOwner: boolean;
    /** Whose details are complete. */
    ownerKeys: readonly string[];
    /** Whose details are asked for. */
    ownerBeingModifiedID: string;
    /** Opened from the list, to which it leads back. */
    isReview: boolean;
};

/** `submit` and `leave` end the step. */
export type OwnersMove = {state: OwnersState; end?: 'leave' | 'submit'};

export const openOwner = (state: OwnersState, ownerKey: string): OwnersState => ({
    ...state,
    subStep: SUBSTEP.UBO_DETAILS_FORM,
    ownerBeingModifiedID: ownerKey,
    isReview: false,
});

export const reviewOwner = (state: OwnersState, ownerKey: string): OwnersState => ({...openOwner(state, ownerKey), isReview: true});

/** Under what name the form holds a detail of an owner. */
export const getOwnerInputID = (ownerKey: string, field: string): `${string}_${string}` => `${BENEFICIAL_OWNER_DATA.PREFIX}_${ownerKey}_${field}`;

/** The owner whose detail an input holds. */
export const findOwnerKey = (inputID: string): string | undefined => new RegExp(`^${BENEFICIAL_OWNER_DATA.PREFIX}_(.+)_[^_]+$`).exec(inputID)?.[1];
