import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import type {useDeleteWorkspace} from '@/hooks/workspace/useDeleteWorkspace';
import {useLeaveWorkspace} from '@/hooks/workspace/useLeaveWorkspace';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setDefaultWorkspace} from '@/libs/actions/Policy';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {useStartOwnerChange} from '../ownerChange/useStartOwnerChange';
import type {WorkspaceItem} from './listItems';

type Deletion = ReturnType<typeof useDeleteWorkspace>;

/** What can be done with the workspaces of the list: a function from a row to the entries of its menu. */
export function useWorkspaceMenu(open: (policyID: string) => void, {askForDeletion, isBillFirst, billedPolicyID}: Deletion) {
    const {translate} = useLocalize();
    const [defaultID] = useKorundWithSnapshot(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const {isRestrictedToPreferredPolicy, preferredPolicyID} = usePreferredPolicy();
    const leave = useLeaveWorkspace();
    const startOwnerChange = useStartOwnerChange();

    return ({policyID, isOwner, isAdmin, isJoinRequestPending}: WorkspaceItem): PopoverMenuItem[] => {
        if (isJoinRequestPending) {
            return [];
        }
        const entries: ReadonlyArray<readonly [isOffered: boolean, entry: PopoverMenuItem]> = [
            [true, {text: translate('workspace.common.goToWorkspace'), icon: 'Building', shouldCallAfterModalHide: true, onSelected: () => open(policyID)}],
            [
                !isOwner && !(isRestrictedToPreferredPolicy && policyID === preferredPolicyID),
                {text: translate('common.leave'), icon: 'Exit', shouldCallAfterModalHide: true, onSelected: () => leave(policyID)},
            ],
            [
                isAdmin,
                {
                    text: translate('workspace.common.duplicateWorkspace'),
                    icon: 'Copy',
                    shouldCallAfterModalHide: true,
                    onSelected: () => Navigation.navigate(ROUTES.WORKSPACE_DUPLICATE.getRoute(policyID)),
                },
            ],
            [
                policyID !== defaultID && !isRestrictedToPreferredPolicy,
                {text: translate('workspace.common.setAsDefault'), icon: 'Star', onSelected: () => setDefaultWorkspace(policyID)},
            ],
            [
                isOwner,
                {
                    text: translate('workspace.common.delete'),
                    icon: 'Trashcan',
                    shouldShowLoadingSpinnerIcon: policyID === billedPolicyID,
                    shouldCloseModalOnSelect: !isBillFirst,
                    shouldCallAfterModalHide: !isBillFirst,
                    onSelected: () => askForDeletion(policyID),
                },
            ],
            [
                isAdmin && !isOwner,
                {
                    text: translate('workspace.people.transferOwner'),
                    icon: 'Transfer',
                    shouldCallAfterModalHide: true,
                    onSelected: () => startOwnerChange(policyID),
                },
            ],
        ];
        return entries.flatMap(([isOffered, entry]) => (isOffered ? [entry] : []));
    };
}
