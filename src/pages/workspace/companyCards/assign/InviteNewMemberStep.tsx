/*
 * Runs the invitation through WorkspaceInviteMessageComponent and then goes on with the invited
 * person as if they had been picked from the list. Who that is comes from invitingMemberEmail,
 * which the assignee step stores before it opens this page.
 */
import {InteractiveStepWrapper} from '@/components/kit/forms/InteractiveStepWrapper';
import {WorkspaceInviteMessageComponent} from '@/components/workspace/members/WorkspaceInviteMessageComponent';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {chooseAssignee} from './AssigneeStep';
import {type AssignmentStepProps, withAssignment} from './withAssignment';

/** Invites somebody to the workspace who then gets the card. */
function InviteNewMember({policy, card, place}: AssignmentStepProps) {
    const {translate} = useLocalize();
    const currentUserPersonalDetails = useCurrentUserPersonalDetails();
    // Only goToNextStep makes the invited person the assignee, as chooseAssignee then writes the
    // address into email. Going back leaves the assignment's email untouched.
    return (
        <InteractiveStepWrapper
            wrapperID="InviteNewMemberStep"
            headerTitle={translate('workspace.card.issueNewCard.inviteNewMember')}
            handleBackButtonPress={() => Navigation.goBack()}
            shouldEnableMaxHeight
        >
            <WorkspaceInviteMessageComponent
                policy={policy}
                policyID={policy.id}
                currentUserPersonalDetails={currentUserPersonalDetails}
                goToNextStep={() => chooseAssignee(card.invitingMemberEmail ?? '', card, place)}
            />
        </InteractiveStepWrapper>
    );
}

export const InviteNewMemberStepPage = withAssignment(InviteNewMember);
