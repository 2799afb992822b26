/*
 * Lets the user choose which admin of the workspace pays members back. The admins become a sorted
 * list of people, identified by their email, and the chosen email is saved as the payer. Saving
 * depends on the policy's reimbursement choice, so a press may change nothing.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {setWorkspacePayer} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getAdminEmployees} from '@/libs/model/PolicyUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';

const {MORE_FEATURES, REIMBURSEMENT_CHOICES} = CONST.POLICY;

function Payer({policy}: WorkspacePageProps) {
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const {id, achAccount, reimbursementChoice} = policy;
    // Employees without an email are dropped, since the email is the value that gets saved;
    // flatMap does this and narrows the type in one step. An admin without a display name has the
    // formatted login as both label and description. The sort goes by label, so such people are
    // ordered by login among the names.
    const admins = useComputed(
        () =>
            getAdminEmployees(policy)
                .flatMap(({email}) =>
                    email
                        ? [
                              {
                                  value: email,
                                  label: getPersonalDetailByLogin(email)?.displayName || formatPhoneNumber(email),
                                  description: formatPhoneNumber(email),
                              },
                          ]
                        : [],
                )
                .sort((first, second) => localeCompare(first.label, second.label)),
        [policy, localeCompare, formatPhoneNumber],
    );
    // The stored reimburser is what shows as selected; the payments section asks getPayer instead.
    // If nobody is stored, or the one stored is no longer an admin, no entry in the list matches.
    return (
        <SelectionScreen
            {...readMarks(policy, inWorkspace(id))('reimburser')}
            testID="WorkspaceWorkflowsPayerPage"
            title={translate('workflowsPayerPage.title')}
            text={translate('workflowsPayerPage.subtitle')}
            choices={admins}
            arePeople
            value={achAccount?.reimburser}
            backTo={ROUTES.WORKSPACE_WORKFLOWS.getRoute(id)}
            // Only where the app pays is there somebody who does it.
            onChoose={(login) => (reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES ? setWorkspacePayer(id, login) : undefined)}
        />
    );
}

export const WorkspaceWorkflowsPayerPage = withWorkspace(Payer, {feature: MORE_FEATURES.ARE_WORKFLOWS_ENABLED});
