/*
 * Draws the switch that turns approvals on or off and, unless the workflow is an external one, the
 * list of workflows beneath it. The switch takes its position from the policy and writes the mode
 * together with an approver. The list is computed from four fields of the policy, narrowed by the
 * search text and then cut to the number of cards to draw. Opening a card goes to the edit page by
 * the email of a first approver, while adding stores a fresh draft and then goes to the page that
 * chooses its members.
 */
import {useDeferredValue, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {INITIAL_APPROVAL_WORKFLOW, setApprovalWorkflow, setWorkspaceApprovalMode} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getDefaultApprover, hasDynamicExternalWorkflow, isSubmitAndClose} from '@/libs/model/PolicyUtils';
import {getModeAfterWorkflowRemoval} from '@/libs/model/WorkflowUtils';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {ROUTES} from '@/ROUTES';
import type {ApprovalWorkflow, Policy} from '@/types';
import {ApprovalWorkflowCard} from './ApprovalWorkflowCard';
import {readWorkflows} from './readWorkflows';

const {OPTIONAL} = CONST.POLICY.APPROVAL_MODE;

/** More than anybody looks through. The others are found by a name. */
const MOST_AT_ONCE = 10;
/** As many as are in sight when the page opens. The others follow at once. */
const FIRST_DRAWN = 3;

/**
 * A search can hit anybody in a workflow, by name or by email. One approver and two members give
 * six texts.
 */
const getTexts = ({members, approvers}: ApprovalWorkflow) => [...approvers, ...members].flatMap(({displayName, email}) => [displayName, email]);

function Workflows({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    // These four fields are all that `readWorkflows` gets here, and they are its dependencies too.
    // A field that it comes to need has to be added in both places.
    const {approvalMode, approver, employeeList, owner} = policy;
    const [searchText, setSearchText] = useState('');
    const [shownCount, setShownCount] = useState(MOST_AT_ONCE);
    // The first render draws 3 cards, and React then renders again in the background with the full
    // count of 10. After a press on the button the cards already drawn stay in view while the
    // longer list is prepared.
    const drawnCount = useDeferredValue(shownCount, FIRST_DRAWN);
    const {approvalWorkflows, usedApproverEmails, availableMembers} = useComputed(
        () => readWorkflows({approvalMode, approver, employeeList, owner}, localeCompare),
        [approvalMode, approver, employeeList, owner, localeCompare],
    );
    const found = searchText ? tokenizedSearch(approvalWorkflows, searchText, getTexts) : approvalWorkflows;
    // Counted from `shownCount`, not from `drawnCount`, so cards that are about to be drawn don't
    // count as hidden. With 45 found and 10 shown, 35 are hidden and the button offers 20. After a
    // press 30 are shown and it offers 15, and after the next one the count is negative and the
    // button goes away.
    const hiddenCount = found.length - shownCount;
    // Without an argument this opens the workflow of the default approver, which the edit page
    // recognises by comparing the email with `getDefaultApprover`.
    const open = useStableCallback((firstApprover: string = getDefaultApprover(policy)) =>
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EDIT.getRoute(policy.id, firstApprover)),
    );
    const add = () => {
        // The draft is replaced before the page opens, because that page reads its people from the
        // stored draft. Nothing chosen for an earlier workflow is carried over.
        setApprovalWorkflow({...INITIAL_APPROVAL_WORKFLOW, availableMembers, usedApproverEmails});
        Navigation.navigate(ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_EXPENSES_FROM.getRoute(policy.id));
    };
    // The search field and `isOnly` go by all workflows rather than by those found. Otherwise the
    // field would vanish as soon as a search narrowed the list, and a single hit would pass for
    // the only workflow.
    return (
        <View style={[styles.gap3, styles.mt3]}>
            {approvalWorkflows.length >= CONST.STANDARD_LIST_ITEM_LIMIT && (
                <TextInput label={translate('workflowsPage.findWorkflow')} value={searchText} onChangeText={setSearchText} />
            )}
            {found.length === 0 && !!searchText && <Text style={styles.textSupportingNormal}>{translate('common.noResultsFound')}</Text>}
            {found.slice(0, drawnCount).map((workflow) => (
                <ApprovalWorkflowCard
                    key={workflow.isDefault ? '' : workflow.approvers[0]?.email}
                    workflow={workflow}
                    isOnly={approvalWorkflows.length === 1}
                    onOpen={open}
                />
            ))}
            {hiddenCount > 0 && (
                <Button
                    text={translate('workflowsPage.showMore', {count: Math.min(hiddenCount, MOST_AT_ONCE * 2)})}
                    onPress={() => setShownCount(shownCount + MOST_AT_ONCE * 2)}
                />
            )}
            <MenuItem title={translate('workflowsPage.addWorkflow')} icon="Plus" onPress={add} wrapperStyle={styles.sectionMenuItemTopDescription} />
        </View>
    );
}

/** Whether anybody approves, and who approves for whom. */
export function ApprovalsSection({policy}: {policy: Policy}) {
    const {translate} = useLocalize();
    // Without an employee list the lookup in `toggle` finds nobody, so the owner becomes the
    // approver.
    const {id, employeeList = {}, owner} = policy;
    const isExternal = hasDynamicExternalWorkflow(policy);
    const isActive = !isSubmitAndClose(policy);
    const toggle = (isOn: boolean) => {
        // The one who was chosen may have left.
        const approver = [getDefaultApprover(policy)].find((login) => employeeList[login]) ?? owner;
        // An approver is written in both directions. Switching on derives the mode from the
        // employees and that same approver, so the approver has to be settled first.
        setWorkspaceApprovalMode(id, approver, isOn ? getModeAfterWorkflowRemoval(employeeList, approver) : OPTIONAL);
    };
    return (
        <Section isCentralPane title={translate('workflowsPage.approvalsTitle')}>
            <ToggleSettingOptionRow
                {...readMarks(policy, inWorkspace(id))('approvalMode')}
                title={translate('workflowsPage.addApprovals')}
                subtitle={translate(isExternal ? 'customApprovalWorkflow.description' : 'workflowsPage.addApprovalsSubtitle')}
                isActive={isActive}
                disabled={isExternal}
                showLockIcon={isExternal}
                onToggle={toggle}
            >
                {!isExternal && <Workflows policy={policy} />}
            </ToggleSettingOptionRow>
        </Section>
    );
}
