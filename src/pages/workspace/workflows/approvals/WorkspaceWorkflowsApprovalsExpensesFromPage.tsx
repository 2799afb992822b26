/*
 * Chooses whose expenses a workflow covers. The outer component makes sure that a fitting draft
 * exists, starting a new one if needed, and the inner one lets the user select people from it. The
 * selection stays local until it is confirmed, and then replaces the members of the stored draft.
 * After that the page returns to the editor it was opened from or, for a new workflow, goes on to
 * the first approver.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {INITIAL_APPROVAL_WORKFLOW, setApprovalWorkflow, setApprovalWorkflowMembers} from '@/libs/actions/Policy/rules';
import {Navigation} from '@/libs/Navigation';
import {ApproverSelectionList} from '@/pages/expenseReport/approver/ApproverSelectionList';
import {ConfirmButton} from '@/pages/expenseReport/parts';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {ApprovalWorkflowDraft, Policy} from '@/types';
import {addBadges, listMemberChoices} from './choices';
import {readWorkflows} from './readWorkflows';

type MembersProps = {policy: Policy; draft: ApprovalWorkflowDraft; backTo?: string};

function Members({policy, draft, backTo}: MembersProps) {
    const {translate} = useLocalize();
    const {availableMembers, members} = draft;
    // Read from the draft only on mount, which is why this component may be mounted only once the
    // draft is there. Leaving by the back button discards the selection, as the draft hasn't been
    // touched.
    const [chosen, setChosen] = useState(() => members.map(({email}) => email));
    // An error found by an earlier validation shows at once. Afterwards it is kept locally, and
    // any change of the selection removes it.
    const [hasError, setHasError] = useState(!!draft.errors?.members);
    // Current members come first, and the set drops those who are also available: members [A] and
    // available [A, B] give [A, B]. The preselected people are taken from the draft, not from
    // `chosen`, so the choices don't depend on each tap.
    const choices = useComputed(
        () =>
            listMemberChoices(
                policy,
                [...new Set([...members, ...availableMembers].map(({email}) => email))],
                members.map(({email}) => email),
            ),
        [policy, members, availableMembers],
    );

    const confirm = () => {
        // A workflow needs at least one member, so an empty selection stops here and the draft
        // keeps its old members.
        if (chosen.length === 0) {
            setHasError(true);
            return;
        }
        // Members are put in last because a later entry of a `Map` replaces an earlier one with
        // the same key. Somebody in both lists keeps the record from the draft.
        const known = new Map([...availableMembers, ...members].map((member) => [member.email, member]));
        // An email that neither list knows is dropped by the empty array. The order of the
        // selection is kept, and it counts: `isUnchanged` compares members position by position.
        setApprovalWorkflowMembers(chosen.flatMap((email) => known.get(email) ?? []));
        // The approver route is built without a way back. That is how the approver page knows that
        // it is on the first pass.
        if (backTo) {
            Navigation.goBack(backTo);
        } else {
            Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_APPROVER.getRoute(policy.id, 0));
        }
    };

    return (
        <ApproverSelectionList
            testID="WorkspaceWorkflowsApprovalsExpensesFromPage"
            title={translate('workflowsPage.expensesFrom')}
            subtitle={translate('workflowEditor.expensesFromSubtitle')}
            empty={{title: translate('workflowEditor.noMembers'), subtitle: translate('workflowEditor.noMembersSubtitle')}}
            approvers={addBadges(policy, choices, translate)}
            canSelectMultiple
            onSelectApprover={(selected) => {
                setChosen(selected.map(({login}) => login));
                setHasError(false);
            }}
            onBackButtonPress={() => Navigation.goBack(backTo)}
            footerContent={
                <ConfirmButton
                    text={translate(backTo ? 'common.save' : 'common.next')}
                    error={hasError ? translate('common.error.fieldRequired') : undefined}
                    onPress={confirm}
                />
            }
        />
    );
}

/** Chooses the people of a workflow. It is the first page of a new one. */
function ExpensesFrom({policy, route}: WorkspacePageProps) {
    const {localeCompare} = useLocalize();
    const [draft] = useKorundWithSnapshot(KORUNDKEYS.APPROVAL_WORKFLOW);
    const {usedApproverEmails, availableMembers} = useComputed(() => readWorkflows(policy, localeCompare), [policy, localeCompare]);
    const {backTo} = route.params;
    // The editor names itself as the way back. Without it a new workflow begins, and what is left of another one doesn't count.
    const isMissing = !draft || (!backTo && draft.action !== CONST.APPROVAL_WORKFLOW.ACTION.CREATE);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the page was opened by its address, and begins a workflow once
    useEffect(() => {
        // A draft that is already being created is kept, so coming back from the first approver
        // doesn't start over. Otherwise nothing is drawn until the new draft has arrived.
        if (isMissing) {
            setApprovalWorkflow({...INITIAL_APPROVAL_WORKFLOW, availableMembers, usedApproverEmails});
        }
    }, []);
    return !isMissing && <Members policy={policy} draft={draft} backTo={backTo} />;
}

export const WorkspaceWorkflowsApprovalsExpensesFromPage = withWorkspace(ExpensesFrom, {feature: CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
