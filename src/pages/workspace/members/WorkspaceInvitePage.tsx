import {useEffect} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {openWorkspaceInvitePage} from '@/libs/actions/Policy';
import {setWorkspaceInviteMembersDraft} from '@/libs/actions/Policy/people';
import {getParticipantsOption} from '@/libs/model/OptionsListUtils';
import {getIneligibleInvitees, getMemberAccountIDsForWorkspace} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {InvitePeoplePage} from '@/pages/frames/InvitePeoplePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

/** Whoever comes back from the message, or loads the page anew, finds their choice. */
function useChosenEarlier({id, employeeList}: Policy) {
    return useComputed(
        () =>
            Object.entries(Korund.get(memberKey(KORUNDKEYS.COLLECTION.WORKSPACE_INVITE_MEMBERS_DRAFT, id)) ?? {}).flatMap(([login, accountID]) =>
                employeeList?.[login] ? [] : [{...getParticipantsOption({accountID, login, ...getPersonalDetail(accountID)}), isSelected: true}],
            ),
        [id, employeeList],
    );
}

function Invite({policy, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id, name, employeeList} = policy;
    const memberLogins = useComputed(() => getIneligibleInvitees(employeeList), [employeeList]);
    const initialSelected = useChosenEarlier(policy);
    useEffect(() => openWorkspaceInvitePage(id, Object.keys(getMemberAccountIDsForWorkspace(getPolicy(id)?.employeeList))), [id]);
    return (
        <InvitePeoplePage
            testID="WorkspaceInvitePage"
            title={translate('workspace.invite.member')}
            subtitle={name}
            placeName={name}
            memberLogins={memberLogins}
            initialSelected={initialSelected}
            buttonText={translate('common.next')}
            backTo={route.params.backTo ?? ROUTES.WORKSPACE_MEMBERS.getRoute(id)}
            onSubmit={(invitees) => {
                setWorkspaceInviteMembersDraft(id, invitees);
                Navigation.navigate(ROUTES.WORKSPACE_INVITE_MESSAGE.getRoute(id, Navigation.getActiveRoute()));
            }}
        />
    );
}

export const WorkspaceInvitePage = withWorkspace(Invite);
