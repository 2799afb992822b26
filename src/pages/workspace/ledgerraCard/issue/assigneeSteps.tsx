import {CONST} from '@/CONST';
import {AssigneeList} from '@/components/cards/AssigneeList';
import {WorkspaceInviteMessageComponent} from '@/components/workspace/members/WorkspaceInviteMessageComponent';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useCurrencyForLedgerraCard} from '@/hooks/cards/useCurrencyForLedgerraCard';
import {useLocalize} from '@/hooks/look/useLocalize';
import {setDraftInviteAccountID} from '@/libs/actions/Card/flows';
import {setIssueNewCardStepAndData} from '@/libs/actions/Card/issuing';
import {softKeyboard} from '@/platform/softKeyboard';
import type {IssueNewCard} from '@/types';
import {getNameForHolder} from './holderName';
import {goOn} from './stepOrder';
import type {IssueStepProps} from './steps';

const {STEP} = CONST.LEDGERRA_CARD;

/** A card that still has the name of its first holder gets that of the new one. A name that somebody has typed stays. */
function nameAfter(assigneeEmail: string, {data}: IssueNewCard): Pick<NonNullable<IssueNewCard['data']>, 'cardTitle'> {
    const isDefault = !!data?.cardTitle && data.cardTitle === getNameForHolder(data.assigneeEmail);
    return isDefault ? {cardTitle: getNameForHolder(assigneeEmail)} : {};
}

export function AssigneeStep({policy, flow}: IssueStepProps) {
    const {translate} = useLocalize();
    const currency = useCurrencyForLedgerraCard({policyID: policy.id});
    return (
        <AssigneeList
            policy={policy}
            chosen={flow.data?.assigneeEmail}
            label={translate('workspace.card.issueNewCard.findMember')}
            onChoose={({login, accountID}) => {
                const email = login ?? '';
                softKeyboard.dismiss();
                if (Object.hasOwn(policy.employeeList ?? {}, email)) {
                    goOn(policy.id, flow, STEP.ASSIGNEE, {assigneeEmail: email, currency, ...nameAfter(email, flow)});
                    return;
                }
                const data = {currency, invitingMemberEmail: email, invitingMemberAccountID: accountID};
                setIssueNewCardStepAndData({policyID: policy.id, step: STEP.INVITE_NEW_MEMBER, data});
                setDraftInviteAccountID(email, accountID, policy.id);
            }}
        />
    );
}

/** Invites somebody to the workspace who then gets the card. */
export function InviteNewMemberStep({policy, flow}: IssueStepProps) {
    const currentUserPersonalDetails = useCurrentUserPersonalDetails();
    const assigneeEmail = flow.data?.invitingMemberEmail ?? '';
    return (
        <WorkspaceInviteMessageComponent
            policy={policy}
            policyID={policy.id}
            currentUserPersonalDetails={currentUserPersonalDetails}
            goToNextStep={() => goOn(policy.id, flow, STEP.INVITE_NEW_MEMBER, {assigneeEmail, ...nameAfter(assigneeEmail, flow)})}
        />
    );
}
