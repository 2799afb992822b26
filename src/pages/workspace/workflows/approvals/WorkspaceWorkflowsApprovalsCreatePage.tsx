/*
 * Shows the stored draft of a new workflow in the editor and creates the workflow when the button
 * is pressed. Saving first takes out people who are no longer in the employee list, stores the
 * result and validates it. Only a valid draft closes the modal and is created, otherwise the page
 * stays open.
 */
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createApprovalWorkflow, setApprovalWorkflow, validateApprovalWorkflow} from '@/libs/actions/Policy/rules';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {ApprovalWorkflowEditor} from './ApprovalWorkflowEditor';
import {withoutLeavers} from './catchUp';

/** The whole of a new workflow, before it is added. */
function CreateWorkflow({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const [draft] = useKorundWithSnapshot(KORUNDKEYS.APPROVAL_WORKFLOW);
    const save = () => {
        const current = draft && withoutLeavers(draft, policy);
        if (!current) {
            return;
        }
        // Stored before it is validated, so a page that stays open shows what was checked. If A
        // has left, the chain [A, B] becomes [empty, B] and the editor shows the gap.
        setApprovalWorkflow(current);
        if (validateApprovalWorkflow(current)) {
            // The callback works on `current` as captured here, so it doesn't depend on what the
            // stored draft holds once the modal is gone.
            Navigation.dismissModal({callback: () => createApprovalWorkflow(current, policy)});
        }
    };
    return (
        <PanelPage testID="WorkspaceWorkflowsApprovalsCreatePage" title={translate('workflowEditor.createTitle')} isAllowed={!!draft}>
            {draft && (
                <ApprovalWorkflowEditor
                    policy={policy}
                    draft={draft}
                    intro={translate('workflowEditor.createSubtitle')}
                    ownRoute={ROUTES.WORKSPACE_WORKFLOWS_APPROVALS_NEW.getRoute(policy.id)}
                    footer={<Button success large pressOnEnter text={translate('workflowEditor.create')} onPress={save} />}
                />
            )}
        </PanelPage>
    );
}

export const WorkspaceWorkflowsApprovalsCreatePage = withWorkspace(CreateWorkflow, {feature: CONST.POLICY.MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
