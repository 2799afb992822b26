// Each page sees from its report whether it is a group's or a room's.
export {InvitePage as InviteReportParticipantsPage, InvitePage as RoomInvitePage} from './InvitePage';
export {MemberDetailsPage as ReportParticipantDetails, MemberDetailsPage as RoomMemberDetailsPage, ReportParticipantRolePage} from './MemberDetailsPage';
export {MembersPage as ReportParticipantsPage, MembersPage as RoomMembersPage} from './MembersPage';
