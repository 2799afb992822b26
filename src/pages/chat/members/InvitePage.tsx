/*
 * Lets the user pick people to invite to a room or a group chat. The shared invite page does the
 * searching and choosing; this code supplies the present members, the starting search text and the
 * submit step. Group and room differ in the action called and in where the user ends up.
 */
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {clearUserSearchPhrase, inviteToGroupChat, inviteToRoomAction} from '@/libs/actions/Report';
import {getLoginsByAccountIDs} from '@/libs/model/PersonalDetailsUtils';
import {canInviteToChat, getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {InvitePeoplePage} from '@/pages/frames/InvitePeoplePage';
import {ROUTES} from '@/ROUTES';
import {type ChatPageProps, withChat} from '../withChat';
import {getMembersKind, MEMBER_ROUTES} from './memberKinds';

function Invite({report, route}: ChatPageProps) {
    const {formatPhoneNumber, translate} = useLocalize();
    const {reportID} = report;
    const kind = getMembersKind(report);
    const {title} = useReportHeading(report);
    const isAllowed = useComputed(() => canInviteToChat(report), [report]);
    // Somebody who only reads along, or is being removed, can be invited.
    const memberLogins = useComputed(() => getLoginsByAccountIDs(getParticipantsAccountIDsForDisplay(report, kind === 'room', true)), [report, kind]);
    // This is the phrase that the members page stores while one types there, so a search for
    // somebody who wasn't found continues here.
    const initialSearchText = useComputed(() => Korund.get(KORUNDKEYS.ROOM_MEMBERS_USER_SEARCH_PHRASE), []);

    const {backTo} = route.params;
    // Without a backTo, leaving the page leads to the member list of this kind of chat.
    const goBack = () => Navigation.goBack(backTo ?? MEMBER_ROUTES[kind].list.getRoute(reportID));
    const submit = (chosen: Record<string, number>) => {
        // Logins are trimmed and put in lower case, so ' Ann ' becomes 'ann'. If two of them
        // become equal this way, Object.fromEntries keeps the account ID of the later one.
        const invitees = Object.fromEntries(Object.entries(chosen).map(([login, accountID]) => [login.trim().toLowerCase(), accountID]));
        // Clears the stored phrase, which also empties the search field of the members page, so
        // that its list isn't still narrowed down to the old search.
        clearUserSearchPhrase();
        // A group returns to its member list like the back button does. A room falls back to the
        // chat itself, though a given backTo wins in both cases.
        if (kind === 'group') {
            inviteToGroupChat(reportID, invitees, formatPhoneNumber);
            goBack();
        } else {
            inviteToRoomAction(reportID, invitees);
            Navigation.goBack(backTo ?? ROUTES.REPORT_WITH_ID.getRoute(reportID));
        }
    };
    return (
        <InvitePeoplePage
            testID={kind === 'room' ? 'RoomInvitePage' : 'InviteReportParticipantsPage'}
            title={translate('roomMembersPage.inviteMembers')}
            subtitle={title}
            isAllowed={isAllowed}
            placeName={title}
            memberLogins={memberLogins}
            initialSearchText={initialSearchText}
            buttonText={translate('common.invite')}
            onBackButtonPress={goBack}
            onSubmit={submit}
        />
    );
}

export const InvitePage = withChat(Invite);
