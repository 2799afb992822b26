/*
 * Builds updates for the remembered payment method of each workspace, to match a bank account
 * being added or deleted. Nothing is written here: callers put the lists into a request's success
 * data, though their content is worked out from the record as stored when the request is made.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, mergeUpdate} from '@/korund';
import {getPersonalPolicy} from '@/libs/model/PolicyUtils/relations/lookups';
import type {LastPaymentMethod} from '@/types';

const {NVP_LAST_PAYMENT_METHOD} = KORUNDKEYS;
const {LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;

/**
 * An entry may be a bare name or an object; an empty name counts as none.
 */
const getName = (method: LastPaymentMethod | string | null | undefined) => (typeof method === 'string' ? method : method?.name) || undefined;

/** A workspace that has never paid its members pays them from its new account. */
export function buildFirstBusinessMethod(policyID: string): KorundUpdate[] {
    const methods = Korund.get(NVP_LAST_PAYMENT_METHOD)?.[policyID];
    // A bare string speaks for the whole workspace; otherwise only `expense` counts, whatever
    // `iou` holds.
    const known = typeof methods === 'string' ? methods : getName(methods?.expense);
    return known ? [] : [mergeUpdate(NVP_LAST_PAYMENT_METHOD, {[policyID]: {expense: {name: VBBA}, lastUsed: {name: VBBA}}})];
}

/** Without the account another way of paying is offered first: the one that was used last, if it isn't the same. */
export function buildForgottenMethods(): KorundUpdate[] {
    const personalPolicyID = getPersonalPolicy()?.id;
    return Object.entries(Korund.get(NVP_LAST_PAYMENT_METHOD) ?? {}).flatMap(([policyID, methods]) => {
        if (!methods || typeof methods === 'string') {
            return [];
        }
        const forget = (kind: 'expense' | 'iou', lostName: string) => {
            if (getName(methods[kind]) !== lostName) {
                return [];
            }
            const lastUsed = getName(methods.lastUsed);
            const name = lastUsed === lostName ? undefined : lastUsed;
            // With `expense` at VBBA and `lastUsed` at LEDGERRA, `expense` becomes LEDGERRA
            // without an account number; with both at VBBA, both become null.
            const next = {[kind]: name ? {name, bankAccountID: null} : null, ...(!name && {lastUsed: null})};
            return [mergeUpdate(NVP_LAST_PAYMENT_METHOD, {[policyID]: next})];
        };
        return [...(policyID === personalPolicyID ? forget('iou', LEDGERRA) : []), ...forget('expense', VBBA)];
    });
}
