/*
 * Changes who may act for this account, and keeps the list on the account record in step with each
 * request. The three writes work from the list the caller hands in: the lists for waiting, success
 * and failure are all computed from it before the request goes out. Marks on an entry show what is
 * pending, and errors lie beside the list, by kind of change and email. The clearing functions
 * write only to the local record and send nothing.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {Account, Delegate, DelegatedAccess, DelegateRole} from '@/types';

type DelegateTarget = {
    email: string;
    /**
     * The list as the caller sees it now. Without a list of delegates in it, the writes below
     * return without sending anything.
     */
    delegatedAccess: DelegatedAccess | undefined;
};

type RoleChange = DelegateTarget & {role: DelegateRole; validateCode: string};

/**
 * The keys under errorFields. Each holds errors by email, so a failed role change and a failed
 * removal of the same person don't overwrite each other.
 */
type DelegateErrorField = 'addDelegate' | 'removeDelegate' | 'updateDelegateRole';

const {ADD, UPDATE, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Lists are replaced whole, so a change of one entry is a new list. */
const changeEntry = (delegates: readonly Delegate[], email: string, change: (delegate: Delegate) => Delegate): Delegate[] =>
    delegates.map((delegate) => (delegate.email === email ? change(delegate) : delegate));

/**
 * The list after an accepted change, where that is certain. When another change of it waits too, the server alone knows how both end, and its
 * answer brings the whole list.
 */
const getAccepted = (delegates: readonly Delegate[], email: string, accepted: Delegate[]): Delegate[] | undefined =>
    delegates.some((other) => other.email !== email && (other.isLoading || other.pendingAction === DELETE)) ? undefined : accepted;

/**
 * Leaves the two pending marks out instead of setting them to null. That is enough to remove them,
 * since the list is replaced whole.
 */
const settle = ({pendingAction: _, pendingFields: __, ...delegate}: Delegate): Delegate => ({...delegate, isLoading: false});

const updateAccount = (value: MergeInput<Account>) => mergeUpdate(KORUNDKEYS.ACCOUNT, value);

/**
 * Null goes under one email only, so that errors of other people in the same field are left alone.
 */
const clearError = (field: DelegateErrorField, email: string) => ({errorFields: {[field]: {[email]: null}}});

const buildError = (field: DelegateErrorField, email: string) => ({
    errorFields: {[field]: {[email]: getMicroSecondKorundErrorWithTranslationKey('delegate.genericError')}},
});

/** Lets somebody act for this account. */
export function addDelegate({email, role, validateCode, delegatedAccess}: RoleChange): void {
    const delegates = delegatedAccess?.delegates;
    if (!delegates) {
        return;
    }
    // Somebody can be listed already, for example after a failed attempt that is now repeated.
    // Then their entry is changed in place, so the email doesn't appear twice.
    const isListed = delegates.some((delegate) => delegate.email === email);
    // Builds the list for each outcome from the same start. With a listed and b being added, it
    // gives a unchanged followed by change applied to b's email and role. With b listed already,
    // only b's entry goes through change.
    const getList = (change: (delegate: Delegate) => Delegate): Delegate[] =>
        isListed ? changeEntry(delegates, email, change) : [...delegates, change({email, role})];
    const pending = {pendingAction: ADD, pendingFields: {email: ADD, role: ADD}};

    // After a refusal, a new person keeps the ADD marks but no longer loads, which is the state
    // forgetFailedDelegate looks for. Somebody listed before gets their earlier entry back, so a
    // repeated attempt that fails again still carries the ADD mark from the first.
    write(
        WRITE_COMMANDS.ADD_DELEGATE,
        {delegateEmail: email, validateCode, role},
        {
            optimisticData: [
                updateAccount({
                    isLoading: true,
                    delegatedAccess: {delegates: getList((delegate) => ({...delegate, ...pending, isLoading: true})), ...clearError('addDelegate', email)},
                }),
                mergeUpdate(KORUNDKEYS.VALIDATE_ACTION_CODE, {validateCodeSent: null}),
            ],
            successData: [
                updateAccount({
                    isLoading: false,
                    delegatedAccess: {delegates: getAccepted(delegates, email, getList(settle)), ...clearError('addDelegate', email)},
                }),
            ],
            failureData: [
                updateAccount({
                    isLoading: false,
                    delegatedAccess: {
                        delegates: getList((delegate) => ({...delegate, ...(!isListed && pending), isLoading: false})),
                        ...buildError('addDelegate', email),
                    },
                }),
            ],
        },
    );
}

export function updateDelegateRole({email, role, validateCode, delegatedAccess}: RoleChange): void {
    const delegates = delegatedAccess?.delegates;
    if (!delegates) {
        return;
    }
    // The new role isn't shown ahead of the answer: while waiting, the entry keeps its old role
    // and is marked as UPDATE. Success puts the role in, and failure only takes the marks off, so
    // there is no old role to restore.
    write(
        WRITE_COMMANDS.UPDATE_DELEGATE_ROLE,
        {delegateEmail: email, validateCode, role},
        {
            optimisticData: [
                updateAccount({
                    isLoading: true,
                    delegatedAccess: {
                        delegates: changeEntry(delegates, email, (delegate) => ({
                            ...delegate,
                            isLoading: true,
                            pendingAction: UPDATE,
                            pendingFields: {role: UPDATE},
                        })),
                        ...clearError('updateDelegateRole', email),
                    },
                }),
            ],
            successData: [
                updateAccount({
                    isLoading: false,
                    delegatedAccess: {
                        delegates: getAccepted(
                            delegates,
                            email,
                            changeEntry(delegates, email, (delegate) => settle({...delegate, role})),
                        ),
                        ...clearError('updateDelegateRole', email),
                    },
                }),
            ],
            failureData: [
                updateAccount({
                    isLoading: false,
                    delegatedAccess: {delegates: changeEntry(delegates, email, settle), ...buildError('updateDelegateRole', email)},
                }),
            ],
        },
    );
}

export function removeDelegate({email, delegatedAccess}: DelegateTarget): void {
    const delegates = delegatedAccess?.delegates;
    // An empty email would match nobody in the list, so nothing is sent for it.
    if (!email || !delegates) {
        return;
    }
    // The entry stays listed with a DELETE mark until the server agrees, and is filtered out then.
    // Here isLoading isn't set, which is why getAccepted looks for the DELETE mark as well. If a
    // is already marked DELETE when b is removed, b's success gives undefined and not a list that
    // holds a.
    write(
        WRITE_COMMANDS.REMOVE_DELEGATE,
        {delegateEmail: email},
        {
            optimisticData: [
                updateAccount({
                    delegatedAccess: {
                        delegates: changeEntry(delegates, email, (delegate) => ({
                            ...delegate,
                            pendingAction: DELETE,
                            pendingFields: {email: DELETE, role: DELETE},
                        })),
                        ...clearError('removeDelegate', email),
                    },
                }),
            ],
            successData: [
                updateAccount({
                    delegatedAccess: {
                        delegates: getAccepted(
                            delegates,
                            email,
                            delegates.filter((delegate) => delegate.email !== email),
                        ),
                    },
                }),
            ],
            failureData: [updateAccount({delegatedAccess: {delegates: changeEntry(delegates, email, settle), ...buildError('removeDelegate', email)}})],
        },
    );
}

export function clearDelegateErrorsByField({email, fieldName, delegatedAccess}: DelegateTarget & {fieldName: DelegateErrorField}): void {
    // Without a list there is no entry whose error could be showing, and the account record isn't
    // touched.
    if (delegatedAccess?.delegates) {
        Korund.merge(KORUNDKEYS.ACCOUNT, {delegatedAccess: clearError(fieldName, email)});
    }
}

/** Somebody who could not be added stays listed with the reason, so that one can try again. Once that is closed, they go. */
export function forgetFailedDelegate(email: string): void {
    // Reads the account record itself, not a list from the caller, so it judges by the state at
    // this moment. Missing records count as an empty list.
    const {delegates = [], errorFields} = Korund.get(KORUNDKEYS.ACCOUNT)?.delegatedAccess ?? {};
    // An attempt that is still on its way also has the ADD mark, but it is loading, so it is kept.
    const hasFailed = (delegate: Delegate) => delegate.email === email && delegate.pendingAction === ADD && !delegate.isLoading;
    // As long as the error is there, the entry stays to show it. The second test spares a write
    // when nobody would be taken out.
    if (!errorFields?.addDelegate?.[email] && delegates.some(hasFailed)) {
        Korund.update([updateAccount({delegatedAccess: {delegates: delegates.filter((delegate) => !hasFailed(delegate))}})]);
    }
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearDelegateRolePendingAction({email, delegatedAccess}: DelegateTarget): void {
    if (delegatedAccess?.delegates) {
        // Works on the entry with this email alone: pendingFields is left out of it and
        // pendingAction becomes null.
        const delegates = changeEntry(delegatedAccess.delegates, email, ({pendingFields: _, ...delegate}) => ({...delegate, pendingAction: null}));
        Korund.update([updateAccount({delegatedAccess: {delegates}})]);
    }
}

/**
 * Takes the errors off the list of people for whom the user may act.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function clearDelegatorErrors({delegatedAccess}: {delegatedAccess: DelegatedAccess | undefined}): void {
    if (delegatedAccess?.delegators) {
        // Copies each entry without its errorFields and leaves the given list as it was.
        const delegators = delegatedAccess.delegators.map(({errorFields: _, ...delegator}) => delegator);
        Korund.merge(KORUNDKEYS.ACCOUNT, {delegatedAccess: {delegators}});
    }
}
