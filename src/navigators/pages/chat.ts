import {BaseSidebarScreen, ReportScreen} from '@/pages/chat';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

const settingsPages = () => import('@/pages/chat/settings');
const memberPages = () => import('@/pages/chat/members');
const notePages = () => import('@/pages/chat/notes');

export const CHAT_PAGES: PageTable = {
    [SCREENS.HOME]: now(BaseSidebarScreen),
    [SCREENS.REPORT]: now(ReportScreen),
    [SCREENS.RIGHT_MODAL.SEARCH_REPORT]: now(ReportScreen),
    [SCREENS.NEW_CHAT.ROOT]: later(async () => (await import('@/pages/chat/newChat/NewChatSelectorPage')).NewChatSelectorPage),
    [SCREENS.NEW_CHAT.CONFIRM]: later(async () => (await import('@/pages/chat/newChat/NewChatConfirmPage')).NewChatConfirmPage),
    [SCREENS.NEW_CHAT.EDIT_NAME]: later(async () => (await import('@/pages/chat/newChat/NewGroupNamePage')).NewGroupNamePage),
    [SCREENS.DOVETTA]: later(async () => (await import('@/pages/chat/DovettaPage')).DovettaPage),
    [SCREENS.PROFILE.ROOT]: later(async () => (await import('@/pages/chat/profile/ProfilePage')).ProfilePage),
    [SCREENS.REPORT_DETAILS.ROOT]: later(async () => (await import('@/pages/chat/details/ReportDetailsPage')).ReportDetailsPage),
    [SCREENS.REPORT_DETAILS.DESCRIPTION]: later(async () => (await settingsPages()).ReportDescriptionPage),
    [SCREENS.REPORT_SETTINGS.ROOT]: later(async () => (await settingsPages()).ReportSettingsPage),
    [SCREENS.REPORT_SETTINGS.NAME]: later(async () => (await settingsPages()).NamePage),
    [SCREENS.REPORT_SETTINGS.NOTIFICATION_PREFERENCES]: later(async () => (await settingsPages()).NotificationPreferencePage),
    [SCREENS.REPORT_SETTINGS.WRITE_CAPABILITY]: later(async () => (await settingsPages()).WriteCapabilityPage),
    [SCREENS.REPORT_SETTINGS.VISIBILITY]: later(async () => (await settingsPages()).VisibilityPage),
    [SCREENS.REPORT_SETTINGS.REPORT_LAYOUT]: later(async () => (await settingsPages()).ReportLayoutPage),
    [SCREENS.REPORT_PARTICIPANTS.ROOT]: later(async () => (await memberPages()).ReportParticipantsPage),
    [SCREENS.REPORT_PARTICIPANTS.INVITE]: later(async () => (await memberPages()).InviteReportParticipantsPage),
    [SCREENS.REPORT_PARTICIPANTS.DETAILS]: later(async () => (await memberPages()).ReportParticipantDetails),
    [SCREENS.REPORT_PARTICIPANTS.ROLE]: later(async () => (await memberPages()).ReportParticipantRolePage),
    [SCREENS.ROOM_MEMBERS.ROOT]: later(async () => (await memberPages()).RoomMembersPage),
    [SCREENS.ROOM_MEMBERS.INVITE]: later(async () => (await memberPages()).RoomInvitePage),
    [SCREENS.ROOM_MEMBERS.DETAILS]: later(async () => (await memberPages()).RoomMemberDetailsPage),
    [SCREENS.PRIVATE_NOTES.LIST]: later(async () => (await notePages()).PrivateNotesListPage),
    [SCREENS.PRIVATE_NOTES.EDIT]: later(async () => (await notePages()).PrivateNotesEditPage),
    [SCREENS.FLAG_COMMENT.ROOT]: later(async () => (await import('@/pages/chat/FlagCommentPage')).FlagCommentPage),
    [SCREENS.EDIT_REQUEST.REPORT_FIELD]: later(async () => (await import('@/pages/chat/reportFields/EditReportFieldPage')).EditReportFieldPage),
};
