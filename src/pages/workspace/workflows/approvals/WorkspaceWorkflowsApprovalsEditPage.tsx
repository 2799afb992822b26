/*
 * Edits an existing workflow through a stored draft, and can delete it unless it is the default
 * one. When the page opens, the workflow is copied into the draft once and also kept as `initial`.
 * From then on three versions exist side by side: `draft` with the user's changes, `initial` as
 * the baseline, and `current`, which follows the policy. Saving compares the first two, merges all
 * three through `catchUp`, and updates the workspace only if the result is valid.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {
    clearApprovalWorkflow,
    removeApprovalWorkflow,
    setApprovalWorkflow,
    updateApprovalWorkflow,
    validateApprovalWorkflow,
} from '@/libs/actions/Policy/rules';
import {getDefaultApprover} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {ApprovalWorkflow, Policy} from '@/types';
import {ApprovalWorkflowEditor} from './ApprovalWorkflowEditor';
import {catchUp, isUnchanged} from './catchUp';
import {readWorkflows} from './readWorkflows';

function findWorkflow(policy: Policy, firstApprover: string, localeCompare: (first: string, second: string) => number) {
    const {approvalWorkflows, usedApproverEmails} = readWorkflows(policy, localeCompare, firstApprover);
    const defaultWorkflow = approvalWorkflows.find(({isDefault}) => isDefault);
    // The email of the default approver stands for the default workflow, which is found by its
    // flag. This works even when its chain doesn't start with that person. Other workflows are
    // found by their first approver.
    const current =
        firstApprover === getDefaultApprover(policy) ? defaultWorkflow : approvalWorkflows.find(({approvers}) => approvers[0]?.email === firstApprover);
    return {current, isOnly: approvalWorkflows.length === 1, defaultWorkflowMembers: defaultWorkflow?.members ?? [], usedApproverEmails};
}

/** Changes a workflow. What others change meanwhile leaves the draft alone. */
function EditWorkflow({policy, route}: WorkspacePageProps<{firstApproverEmail: string}>) {
    const {translate, localeCompare} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {firstApproverEmail} = route.params;
    const [draft] = useKorundWithSnapshot(KORUNDKEYS.APPROVAL_WORKFLOW);
    // Serves as the baseline for `isUnchanged` and `catchUp`. The editor also waits for it, so a
    // draft left over from another workflow isn't drawn before this page has written its own.
    const [initial, setInitial] = useState<ApprovalWorkflow>();
    const {current, isOnly, defaultWorkflowMembers, usedApproverEmails} = useComputed(
        () => findWorkflow(policy, firstApproverEmail, localeCompare),
        [policy, firstApproverEmail, localeCompare],
    );
    useEffect(() => {
        if (initial) {
            return;
        }
        // No workflow starts with this approver, so no draft may remain. As `initial` stays unset,
        // the effect still fills the draft if the workflow turns up in a later policy.
        if (!current) {
            clearApprovalWorkflow();
            return;
        }
        const {members, approvers, isDefault} = current;
        // Only the workflow's own members and those of the default workflow can be chosen, so
        // nobody is taken out of a third one. With 2 members here and 5 in the default workflow, 7
        // are available. The original approvers are kept because the approver page needs the first
        // of them to find its way back.
        setApprovalWorkflow({
            ...current,
            availableMembers: isDefault ? members : [...members, ...defaultWorkflowMembers],
            usedApproverEmails,
            action: CONST.APPROVAL_WORKFLOW.ACTION.EDIT,
            errors: null,
            originalApprovers: approvers,
        });
        // From here on the guard at the top ends the effect, so later changes to the policy can't
        // overwrite what the user has edited.
        setInitial(current);
    }, [initial, current, defaultWorkflowMembers, usedApproverEmails]);

    const save = () => {
        if (!draft || !initial) {
            return;
        }
        // Without changes nothing is written, so this draft can't undo what others have done to
        // the workflow meanwhile.
        if (isUnchanged(draft, initial)) {
            Navigation.dismissModal();
            return;
        }
        const {edited, membersToRemove} = catchUp(draft, initial, {policy, current, defaultMembers: defaultWorkflowMembers});
        setApprovalWorkflow(edited);
        if (!validateApprovalWorkflow(edited)) {
            return;
        }
        // Whoever approves in another workflow too still passes reports on there.
        const approversToRemove = initial.approvers.filter(
            ({email}) => policy.employeeList?.[email] && !edited.approvers.some((approver) => approver?.email === email) && !usedApproverEmails.includes(email),
        );
        // If the chain was [A, B] and is now [A, C], B is removed as an approver, provided B is
        // still an employee and isn't among `usedApproverEmails`. The update runs as the callback
        // of the closing modal, with the values worked out above.
        Navigation.dismissModal({callback: () => updateApprovalWorkflow(edited, membersToRemove, approversToRemove, policy)});
    };

    const remove = async () => {
        const {action} = await showConfirmModal({
            title: translate('workflowEditor.delete'),
            prompt: translate('workflowEditor.deletePrompt'),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Every other outcome of the dialog leaves the workflow and the draft alone.
        if (action === ModalActions.CONFIRM) {
            // Somebody else may have deleted it already.
            Navigation.dismissModal({callback: () => current && removeApprovalWorkflow(current, policy)});
        }
    };

    // `initial` keeps the page allowed when the workflow disappears from the policy during
    // editing, so the user doesn't lose the draft.
    return (
        <PanelPage testID="WorkspaceWorkflowsApprovalsEditPage" title={translate('workflowEditor.editTitle')} isAllowed={!!current || !!initial}>
            {draft && initial && (
                <ApprovalWorkflowEditor
                    policy={policy}
                    draft={draft}
                    isOnly={isOnly}
                    intro={translate('workflowEditor.editSubtitle')}
                    ownRoute={ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EDIT.getRoute(policy.id, firstApproverEmail)}
                    footer={<Button success large pressOnEnter text={translate('common.save')} onPress={save} />}
                >
                    {!initial.isDefault && <MenuItem title={translate('workflowEditor.delete')} icon="Trashcan" onPress={remove} />}
                </ApprovalWorkflowEditor>
            )}
        </PanelPage>
    );
}

export const WorkspaceWorkflowsApprovalsEditPage = withWorkspace(EditWorkflow, {feature: CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
