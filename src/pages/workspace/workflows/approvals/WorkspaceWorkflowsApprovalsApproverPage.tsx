/*
 * Lets the user pick or clear the approver of one level and writes the choice to the stored draft.
 * The page is reached in two ways: as a step in making a new workflow, or from a row of the
 * editor, which passes a way back. That difference decides where both a choice and the back button
 * lead. The draft's action then tells whether the editor to return to is the one for a new
 * workflow or for an existing one.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {clearApprovalWorkflowApprover, clearApprovalWorkflowApprovers, setApprovalWorkflowApprover} from '@/libs/actions/Policy/rules';
import {getDefaultApprover} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {type ApproverOption, ApproverSelectionList} from '@/pages/expenseReport/approver/ApproverSelectionList';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {describeLevel} from './ApprovalWorkflowCard';
import {addBadges, listApproverChoices} from './choices';
import {readMembers} from './readWorkflows';

const {CREATE, EDIT} = CONST.APPROVAL_WORKFLOW.ACTION;

/** Chooses who approves on one level of the workflow that is being made. */
function Approver({policy, route}: WorkspacePageProps<{approverIndex: string}>) {
    const locale = useLocalize();
    const {translate} = locale;
    const [draft] = useKorundWithSnapshot(KORUNDKEYS.APPROVAL_WORKFLOW);
    const {id, employeeList} = policy;
    const {backTo} = route.params;
    // A missing or non-numeric index becomes NaN, which falls back to level 0.
    const level = Number(route.params.approverIndex) || 0;
    const choices = useComputed(() => (draft ? listApproverChoices(policy, draft, level) : []), [policy, draft, level]);
    // The editor names itself as the way back. A new workflow comes here first.
    const isFirstPass = draft?.action === CREATE && level === 0 && !backTo;
    const createRoute = ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_NEW.getRoute(id);

    // Going back on the first pass drops the approvers from the draft and returns to the choice of
    // members. In the other cases the draft is left as it is and the editor opens again.
    const leave = () => {
        if (isFirstPass) {
            clearApprovalWorkflowApprovers();
            Navigation.goBack(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM.getRoute(id), {compareParams: false});
            return;
        }
        // Only the default workflow can have lost its approver.
        const edited = draft?.originalApprovers?.[0]?.email ?? getDefaultApprover(policy);
        // The edit page is addressed by the first approver from when editing began. The one in the
        // draft may just have been replaced, and the policy has no workflow under that email yet.
        Navigation.goBack(draft?.action === EDIT ? ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EDIT.getRoute(id, edited) : createRoute);
    };

    // An empty selection clears the level. The name falls back to the login when the personal
    // details are missing or hold an empty name.
    const choose = ([chosen]: ApproverOption[]) => {
        if (chosen?.login) {
            const {avatar, displayName} = getPersonalDetail(chosen.value) ?? {};
            setApprovalWorkflowApprover({
                approver: {email: chosen.login, avatar, displayName: displayName || chosen.login},
                approverIndex: level,
                currentApprovalWorkflow: draft,
                policy,
                personalDetailsByEmail: readMembers(policy),
            });
        } else {
            clearApprovalWorkflowApprover({approverIndex: level, currentApprovalWorkflow: draft});
        }
        // The first pass must not end in `leave`, which would clear the approver that was just
        // stored.
        if (isFirstPass) {
            Navigation.navigate(createRoute);
        } else {
            leave();
        }
    };

    // The level being added isn't in the draft yet, so the total is at least `level + 1`: adding
    // level 2 to a chain of two is described as level 2 of 3.
    return (
        <ApproverSelectionList
            testID="WorkspaceWorkflowsApprovalsApproverPage"
            title={describeLevel(level, Math.max(level + 1, draft?.approvers.length ?? 0), locale)}
            subtitle={translate('workflowEditor.approverSubtitle')}
            empty={{title: translate('workflowEditor.noApprovers'), subtitle: translate('workflowEditor.noApproversSubtitle')}}
            approvers={addBadges(policy, choices, translate)}
            initiallyFocusedItemKey={draft?.approvers[level]?.email}
            isNotFound={!draft || !employeeList}
            onSelectApprover={choose}
            onBackButtonPress={leave}
        />
    );
}

export const WorkspaceWorkflowsApprovalsApproverPage = withWorkspace(Approver, {feature: CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
