/*
 * Manages a workspace's connections to receipt partners: loading their state, changing Uber's
 * settings, inviting employees and disconnecting. Each function that takes only a workspace and a
 * value logs a warning and stops when the workspace ID is empty. The simple settings go through
 * `buildFieldUpdates` at the place that `inUber` gives. Inviting and disconnecting build their
 * lists by hand, because they mark a whole entry and not a single field.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inUber} from '@/libs/actions/settings/workspacePlaces';
import {Log} from '@/libs/base/Log';
import {read, write} from '@/libs/network/API';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {UberReceiptPartner, ValueOf} from '@/types';

const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {NAME, UBER_EMPLOYEE_STATUS} = CONST.POLICY.RECEIPT_PARTNERS;

/** Brings everybody's state at the partner, and what opens the partner's page for a workspace that isn't connected. */
export function openPolicyReceiptPartnersPage(policyID: string): void {
    if (!policyID) {
        Log.warn('openPolicyReceiptPartnersPage invalid params', {policyID});
        return;
    }
    // The flag has to go off after a refusal as well as after success, or the page would go on
    // loading.
    const setLoading = (isLoadingReceiptPartners: boolean) => [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {isLoadingReceiptPartners})];
    read(
        READ_COMMANDS.OPEN_POLICY_RECEIPT_PARTNERS_PAGE,
        {policyID},
        {optimisticData: setLoading(true), successData: setLoading(false), failureData: setLoading(false)},
    );
}

export function changePolicyUberBillingAccount(policyID: string, email: string): void {
    if (!policyID) {
        Log.warn('changePolicyUberBillingAccount invalid params', {policyID});
        return;
    }
    // The command calls the address `email`, the workspace stores it as
    // `centralBillingAccountEmail`.
    write(WRITE_COMMANDS.SET_WORKSPACE_UBER_CENTRAL_BILL, {policyID, email}, buildFieldUpdates(inUber(policyID), {centralBillingAccountEmail: email}));
}

export function togglePolicyUberAutoInvite(policyID: string, enabled: boolean): void {
    if (!policyID) {
        Log.warn('togglePolicyUberAutoInvite invalid params', {policyID});
        return;
    }
    write(WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_INVITE, {policyID, enabled}, buildFieldUpdates(inUber(policyID), {autoInvite: enabled}));
}

export function togglePolicyUberAutoRemove(policyID: string, enabled: boolean): void {
    if (!policyID) {
        Log.warn('togglePolicyUberAutoRemove invalid params', {policyID});
        return;
    }
    write(WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_REMOVE, {policyID, enabled}, buildFieldUpdates(inUber(policyID), {autoRemove: enabled}));
}

/** Whoever could not be invited is where they were, with the reason. */
export function inviteWorkspaceEmployeesToUber(policyID: string, emails: readonly string[]): void {
    // An empty list is treated like a missing workspace: a warning and no command.
    if (!policyID || emails.length === 0) {
        Log.warn('inviteWorkspaceEmployeesToUber invalid params', {policyID, emails});
        return;
    }
    // Gives each invited address the same entry, keyed by the address. Employees who aren't named
    // don't occur in the change.
    const forEach = (employee: NonNullable<UberReceiptPartner['employees']>[string]) =>
        inUber(policyID)({employees: Object.fromEntries(emails.map((email) => [email, employee]))});
    const status = UBER_EMPLOYEE_STATUS.INVITED;
    const errors = getMicroSecondKorundErrorWithTranslationKey('workspace.receiptPartners.uber.invitationFailure');
    // The status shows as invited at once, with a pending mark that goes when the server accepts.
    // `errors: null` removes the reason left by an earlier try. After a refusal the status is
    // taken back and the new reason is written to each address.
    const lists = joinUpdateLists(takenBack(forEach({status, pendingAction: UPDATE, errors: null}), forEach({status, pendingAction: null, errors: null})), {
        failureData: forEach({errors}),
    });
    // Joined with commas and no spaces: the entries x and y go as 'x,y'.
    write(WRITE_COMMANDS.INVITE_WORKSPACE_EMPLOYEES_TO_UBER, {policyID, emailList: emails.join()}, lists);
}

/** The connection stays in sight, switched off, until the server has answered. */
export function removePolicyReceiptPartnersConnection(policyID: string, partnerName: ValueOf<typeof NAME>): void {
    // The partner's name is a parameter, so the path is built here and not by `inUber`. Passing
    // null removes the partner's whole entry.
    const place = (partner: UberReceiptPartner | null) => [
        mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {receiptPartners: {[partnerName]: partner}}),
    ];
    // First the entry is marked for deletion and switched off, and once accepted it is removed. A
    // refusal takes this back and puts an error under `name`, so there is still an entry to show
    // it on.
    const lists = joinUpdateLists(takenBack(place({pendingAction: DELETE, enabled: false}), place(null)), {
        failureData: place({errorFields: {name: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}}),
    });
    write(WRITE_COMMANDS.DISCONNECT_WORKSPACE_RECEIPT_PARTNER, {policyID, partnerName}, lists);
}
