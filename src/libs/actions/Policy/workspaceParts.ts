/*
 * Supplies the ids, the owner and the distance unit that go into a new workspace, and marks a
 * workspace that is built as still waiting for the server. The unit falls back on the signed-in
 * person's currency and makes its own ids unless the caller passes some.
 */
import {CONST} from '@/CONST';
import {generateHexadecimalValue} from '@/common/NumberUtils';
import {buildDefaultDistanceUnit, getFirstNames} from '@/libs/model/PolicyUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import type {Policy} from '@/types';

// What drafts and real workspaces are both made from.

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {FIELD_LIST_TITLE} = CONST.POLICY.FIELDS;

const POLICY_ID_DIGITS = 16;
const CUSTOM_UNIT_ID_DIGITS = 13;

export const generatePolicyID = (): string => generateHexadecimalValue(POLICY_ID_DIGITS);

export const generateCustomUnitID = (): string => generateHexadecimalValue(CUSTOM_UNIT_ID_DIGITS);

/** Whoever makes a workspace owns it, also when it is made for somebody else. */
export const getOwner = () => ({accountID: getCurrentUserAccountID(), login: getCurrentUserEmail()});

/** The way in which every new workspace counts distances. */
export function buildOptimisticDistanceRateCustomUnits(currency = '', customUnitID = generateCustomUnitID(), customUnitRateID = generateCustomUnitID()) {
    // An empty currency counts as none, hence "||": first the one asked for, then the person's
    // local one, then USD.
    const outputCurrency = currency || getPersonalDetail(getCurrentUserAccountID())?.localCurrencyCode || CONST.CURRENCY.USD;
    const customUnits = {[customUnitID]: buildDefaultDistanceUnit(customUnitID, customUnitRateID, outputCurrency, getFirstNames())};
    // The ids go back as well, because the caller may have left them to the defaults.
    return {customUnits, customUnitID, customUnitRateID, outputCurrency};
}

/**
 * Returns a copy and leaves the given workspace as it was. The title field is marked only where
 * there is one.
 */
export function markAsUnconfirmed(workspace: Policy): Policy {
    const title = workspace.fieldList?.[FIELD_LIST_TITLE];
    return {
        ...workspace,
        pendingAction: ADD,
        pendingFields: {autoReporting: ADD, approvalMode: ADD, reimbursementChoice: ADD},
        ...(title && {fieldList: {[FIELD_LIST_TITLE]: {...title, pendingFields: {defaultValue: ADD, deletable: ADD}}}}),
    };
}
