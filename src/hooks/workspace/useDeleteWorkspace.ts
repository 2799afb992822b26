/*
 * Takes a deletion from its possible bill to its possible refusal. `askForDeletion` clears away a
 * workspace whose creation failed, has the bill calculated where that matters, and passes on to
 * `ask`, which shows the question and starts the deletion. `ask` also puts the ID into state, so
 * the hook subscribes to that workspace. Errors that turn up on it later open the refusal dialog
 * through an effect, and closing the dialog clears both the errors and the ID.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {close} from '@/libs/actions/Modal';
import {deleteWorkspace, dismissWorkspaceError} from '@/libs/actions/Policy';
import {calculateBillNuvo} from '@/libs/actions/Policy/plan';
import {toMemberID} from '@/libs/base/toMemberID';
import {shouldCalculateBillNuvo} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {Account} from '@/types';
import {describeDeletion} from './describeDeletion';

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
/**
 * Lives outside the hook so that renders share one selector object.
 */
const READ_DOWNGRADE = {selector: (account: Account | undefined) => account?.canDowngrade};

/**
 * Deletes a workspace: what it costs comes first, then the question. A refusal is told in a dialog.
 *
 * `isBillFirst`: the menu that offers the deletion stays open meanwhile, with a spinner for `billedPolicyID`.
 */
export function useDeleteWorkspace() {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {isOffline} = useNetwork();
    const [canDowngrade] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT, READ_DOWNGRADE);
    const [billedPolicyID, setBilledPolicyID] = useState<string>();
    const [deletedPolicyID, setDeletedPolicyID] = useState<string>();
    // Follows the workspace whose deletion was confirmed last; this is how a refusal that comes
    // long after the question gets noticed.
    const [deletedPolicy] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, toMemberID(deletedPolicyID)));
    // Nobody can tell the bill without a connection.
    const isBillFirst = shouldCalculateBillNuvo(canDowngrade) && !isOffline;

    const ask = async (policyID: string, onDeleted?: () => void) => {
        const policy = getPolicy(policyID);
        if (!policy) {
            return;
        }
        // Right after the start, not all reports are in memory.
        await Korund.load();
        const {action} = await showConfirmModal({
            title: translate('workspace.common.delete'),
            prompt: describeDeletion(policy, translate),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action === ModalActions.CONFIRM) {
            // Moves the subscription above to this workspace; without it, errors from the deletion
            // would reach no dialog.
            setDeletedPolicyID(policyID);
            deleteWorkspace(policyID);
            // Runs as soon as the deletion has been started, so it doesn't mean that a refusal can
            // no longer come.
            onDeleted?.();
        }
    };

    const askForDeletion = async (policyID: string, onDeleted?: () => void) => {
        const {pendingAction, errors} = getPolicy(policyID) ?? {};
        // Both conditions count: a new workspace without errors goes through the usual question.
        if (pendingAction === ADD && !isEmptyObject(errors)) {
            // It was never made.
            dismissWorkspaceError(policyID, pendingAction);
            onDeleted?.();
            return;
        }
        // While one bill is being calculated, further requests are dropped, for other workspaces
        // too.
        if (billedPolicyID) {
            return;
        }
        if (!isBillFirst) {
            await ask(policyID, onDeleted);
            return;
        }
        setBilledPolicyID(policyID);
        await calculateBillNuvo();
        setBilledPolicyID(undefined);
        // What follows opens a dialog or a page, so it is handed to `close` as a callback. The
        // flag is read in there, after the calculation has been awaited. If it is set, the user
        // goes to the payment page, and neither the question nor `onDeleted` follows.
        close(() => {
            if (Korund.get(KORUNDKEYS.SHOULD_BILL_WHEN_DOWNGRADING)) {
                Navigation.navigate(ROUTES.WORKSPACE_PAY_AND_DOWNGRADE.getRoute(Navigation.getActiveRoute()));
            } else {
                ask(policyID, onDeleted);
            }
        });
    };

    const isRefused = !!deletedPolicy && !isEmptyObject(deletedPolicy.errors);
    // Reads the workspace and `translate` as of the latest render, so neither has to be a
    // dependency that would open the dialog again.
    const tellRefusal = useEffectEvent(async () => {
        if (deletedPolicy) {
            const reason = getLatestErrorMessage(deletedPolicy);
            await showConfirmModal({
                title: translate('workspace.deletion.refused', {name: deletedPolicy.name}),
                prompt: isPlainTranslationKey(reason) ? translate(reason) : reason,
                confirmText: translate('common.buttonConfirm'),
                shouldShowCancelButton: false,
            });
            // Comes after the dialog is closed, as the errors hold the reason it shows. Resetting
            // the ID makes `isRefused` false, so a second refusal can trigger the effect again.
            dismissWorkspaceError(deletedPolicy.id, deletedPolicy.pendingAction);
            setDeletedPolicyID(undefined);
        }
    });
    useEffect(() => {
        if (isRefused) {
            tellRefusal();
        }
    }, [isRefused]);

    return {askForDeletion, isBillFirst, billedPolicyID, deletedPolicyID};
}
