/*
 * Maps the screens around chats to their pages, some ready at once and others imported on demand.
 * The sidebar and the report screen are imported statically and wrapped with now, so they arrive
 * together with this table. Settings, members and private notes each share an import function,
 * while the remaining pages are imported by their own path.
 */
import {BaseSidebarScreen, ReportScreen} from '@/pages/chat';
import {SCREENS} from '@/SCREENS';
import {later, now, type PageTable} from '../laterPage';

/**
 * Also holds the page for REPORT_DETAILS.DESCRIPTION, although the root of that group has a module
 * of its own.
 */
const settingsPages = () => import('@/pages/chat/settings');
/**
 * Group chat participants and room members have separate screens and components but come from this
 * one module.
 */
const memberPages = () => import('@/pages/chat/members');
const notePages = () => import('@/pages/chat/notes');

/**
 * ReportScreen is used for both the central report and the one in the right modal. The record type
 * in index.tsx leaves out the RIGHT_MODAL names, so it does not ask for the SEARCH_REPORT entry;
 * without it getPage would show NotFoundPage there.
 */
export const CHAT_PAGES = {
    [SCREENS.HOME]: now(BaseSidebarScreen),
    [SCREENS.REPORT]: now(ReportScreen),
    [SCREENS.RIGHT_MODAL.SEARCH_REPORT]: now(ReportScreen),
    [SCREENS.NEW_CHAT.ROOT]: later(() => import('@/pages/chat/newChat/NewChatSelectorPage'), 'NewChatSelectorPage'),
    [SCREENS.NEW_CHAT.CONFIRM]: later(() => import('@/pages/chat/newChat/NewChatConfirmPage'), 'NewChatConfirmPage'),
    [SCREENS.NEW_CHAT.EDIT_NAME]: later(() => import('@/pages/chat/newChat/NewGroupNamePage'), 'NewGroupNamePage'),
    [SCREENS.DOVETTA]: later(() => import('@/pages/chat/DovettaPage'), 'DovettaPage'),
    [SCREENS.PROFILE.ROOT]: later(() => import('@/pages/chat/profile/ProfilePage'), 'ProfilePage'),
    [SCREENS.REPORT_DETAILS.ROOT]: later(() => import('@/pages/chat/details/ReportDetailsPage'), 'ReportDetailsPage'),
    [SCREENS.REPORT_DETAILS.DESCRIPTION]: later(settingsPages, 'ReportDescriptionPage'),
    [SCREENS.REPORT_SETTINGS.ROOT]: later(settingsPages, 'ReportSettingsPage'),
    [SCREENS.REPORT_SETTINGS.NAME]: later(settingsPages, 'NamePage'),
    [SCREENS.REPORT_SETTINGS.NOTIFICATION_PREFERENCES]: later(settingsPages, 'NotificationPreferencePage'),
    [SCREENS.REPORT_SETTINGS.WRITE_CAPABILITY]: later(settingsPages, 'WriteCapabilityPage'),
    [SCREENS.REPORT_SETTINGS.VISIBILITY]: later(settingsPages, 'VisibilityPage'),
    [SCREENS.REPORT_SETTINGS.REPORT_LAYOUT]: later(settingsPages, 'ReportLayoutPage'),
    [SCREENS.REPORT_PARTICIPANTS.ROOT]: later(memberPages, 'ReportParticipantsPage'),
    [SCREENS.REPORT_PARTICIPANTS.INVITE]: later(memberPages, 'InviteReportParticipantsPage'),
    [SCREENS.REPORT_PARTICIPANTS.DETAILS]: later(memberPages, 'ReportParticipantDetails'),
    [SCREENS.REPORT_PARTICIPANTS.ROLE]: later(memberPages, 'ReportParticipantRolePage'),
    [SCREENS.ROOM_MEMBERS.ROOT]: later(memberPages, 'RoomMembersPage'),
    [SCREENS.ROOM_MEMBERS.INVITE]: later(memberPages, 'RoomInvitePage'),
    [SCREENS.ROOM_MEMBERS.DETAILS]: later(memberPages, 'RoomMemberDetailsPage'),
    [SCREENS.PRIVATE_NOTES.LIST]: later(notePages, 'PrivateNotesListPage'),
    [SCREENS.PRIVATE_NOTES.EDIT]: later(notePages, 'PrivateNotesEditPage'),
    [SCREENS.FLAG_COMMENT.ROOT]: later(() => import('@/pages/chat/FlagCommentPage'), 'FlagCommentPage'),
    [SCREENS.EDIT_REQUEST.REPORT_FIELD]: later(() => import('@/pages/chat/reportFields/EditReportFieldPage'), 'EditReportFieldPage'),
} satisfies PageTable;
