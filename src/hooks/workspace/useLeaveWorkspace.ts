/*
 * Asks before leaving a workspace and reports the outcome as a promise. The returned function runs
 * `ask` through the session check. `ask` shows either a notice to somebody who can't leave or a
 * question with the consequences, and starts the leaving after a confirmation.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {leaveWorkspace} from '@/libs/actions/Policy';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {haveCardsOf} from '@/libs/model/CardUtils';
import {getLeavePrompt, isReimburser} from '@/libs/model/PolicyUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {describeOpenReportsOf} from './sumUpOpenReports';

/** Leaves a workspace once its user knows what that means. Who pays its reports can't. Gives whether they have left. */
export function useLeaveWorkspace(): (policyID: string) => Promise<boolean> {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();

    const ask = async (policyID: string) => {
        const policy = getPolicy(policyID);
        if (!policy) {
            return false;
        }
        const login = getCurrentUserEmail();
        const title = translate('workspace.leave.title', {name: policy.name});
        const prompt = getLeavePrompt(policy, login);
        // The notice has a single button and its result is ignored: whichever way it closes, the
        // answer is false.
        if (isReimburser(policy, login)) {
            await showConfirmModal({title, prompt, confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false});
            return false;
        }
        const own = [getCurrentUserAccountID()];
        // Parts that don't apply are falsy and drop out before joining, so no blank paragraphs
        // remain: with a prompt and cards but no text on reports, two paragraphs are left.
        const {action} = await showConfirmModal({
            title,
            prompt: [prompt, describeOpenReportsOf(own, policy, translate), haveCardsOf(policyID, own) && translate('common.leaveWorkspaceCards')]
                .filter(Boolean)
                .join('\n\n'),
            confirmText: translate('common.leave'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        if (action !== ModalActions.CONFIRM) {
            return false;
        }
        leaveWorkspace(policyID);
        return true;
    };
    return (policyID) =>
        new Promise((resolve) => {
            // `resolve` gets the promise of `ask`, so the caller's promise settles only once the
            // dialog has been answered.
            callFunctionIfActionIsAllowed(() => resolve(ask(policyID)))();
        });
}
