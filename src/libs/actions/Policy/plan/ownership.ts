import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type MergeInput, memberKey, mergeUpdate} from '@/korund';
import {addPaymentCardSCA, sendPaymentCard} from '@/libs/actions/PaymentMethods/sendPaymentCard';
import {buildRequestUpdates} from '@/libs/actions/settings/buildRequestUpdates';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {Policy, PolicyOwnershipChangeChecks} from '@/types';

const {AMOUNT_OWED, DUPLICATE_SUBSCRIPTION, OWNER_OWES_AMOUNT, SUBSCRIPTION} = CONST.POLICY.OWNERSHIP_ERRORS;

type Checks = PolicyOwnershipChangeChecks[string];

/** What the server is told once somebody has accepted what stands in the way. */
const ACCEPTANCES: Partial<Record<string, keyof Checks>> = {
    [AMOUNT_OWED]: 'shouldClearOutstandingBalance',
    [OWNER_OWES_AMOUNT]: 'shouldTransferAmountOwed',
    [SUBSCRIPTION]: 'shouldTransferSubscription',
    [DUPLICATE_SUBSCRIPTION]: 'shouldTransferSingleSubscription',
};

export type BillingCard = Omit<CommandParameters[typeof WRITE_COMMANDS.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE], 'policyID'>;

const inPolicy = (policyID: string, value: MergeInput<Policy>) => mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), value);

function buildOwnerChange(policyID: string, ownerAccountID: number, owner: string): UpdateLists {
    const state = {isLoading: false, isChangeOwnerSuccessful: false, isChangeOwnerFailed: false};
    return {
        optimisticData: [inPolicy(policyID, {...state, errorFields: null, isLoading: true})],
        successData: [inPolicy(policyID, {...state, isChangeOwnerSuccessful: true, owner, ownerAccountID})],
        failureData: [inPolicy(policyID, {...state, isChangeOwnerFailed: true})],
    };
}

/**
 * Takes a workspace over. What stands in the way comes back in `errorFields.changeOwner`; asking once more accepts the first of that.
 *
 * @param ownerAccountID of the one who takes over, like `owner`, their login
 */
export function requestWorkspaceOwnerChange(policyID: string | undefined, ownerAccountID: number, owner: string): void {
    if (!policyID) {
        return;
    }
    const [open] = Object.keys(getPolicy(policyID)?.errorFields?.changeOwner ?? {});
    const acceptance = open && ACCEPTANCES[open];
    const checks: Checks = {...Korund.get(KORUNDKEYS.POLICY_OWNERSHIP_CHANGE_CHECKS)?.[policyID], ...(acceptance && {[acceptance]: true})};
    if (open) {
        Korund.merge(KORUNDKEYS.POLICY_OWNERSHIP_CHANGE_CHECKS, {[policyID]: checks});
    }
    write(WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE, {policyID, ...checks}, buildOwnerChange(policyID, ownerAccountID, owner));
}

/** Takes a workspace over and pays for it with a new card. Only while there is a connection. */
export function addBillingCardAndRequestPolicyOwnerChange(policyID: string | undefined, card: BillingCard): void {
    if (!policyID) {
        return;
    }
    if (CONST.SCA_CURRENCIES.has(card.currency)) {
        addPaymentCardSCA({...card, isP2PDebitCard: false}, buildRequestUpdates(KORUNDKEYS.FORMS.ADD_PAYMENT_CARD_FORM, 'isLoading'));
        return;
    }
    sendPaymentCard(
        WRITE_COMMANDS.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE,
        {policyID, ...card},
        buildOwnerChange(policyID, getCurrentUserAccountID(), getCurrentUserEmail()),
    );
}

/** Takes a workspace over once the bank has confirmed the new card. */
export function verifySetupIntentAndRequestPolicyOwnerChange(policyID: string): void {
    const accountID = getCurrentUserAccountID();
    write(
        WRITE_COMMANDS.VERIFY_SETUP_INTENT_AND_REQUEST_POLICY_OWNER_CHANGE,
        {accountID, policyID},
        buildOwnerChange(policyID, accountID, getCurrentUserEmail()),
    );
}

/** Forgets how an earlier change of owner went, so that the next one begins afresh. */
export function clearWorkspaceOwnerChangeFlow(policyID: string | undefined): void {
    if (!policyID) {
        return;
    }
    Korund.update([
        mergeUpdate(KORUNDKEYS.POLICY_OWNERSHIP_CHANGE_CHECKS, {[policyID]: null}),
        inPolicy(policyID, {errorFields: {changeOwner: null}, isLoading: false, isChangeOwnerSuccessful: false, isChangeOwnerFailed: false}),
    ]);
}
