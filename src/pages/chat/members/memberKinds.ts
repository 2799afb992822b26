import {isChatRoom, isChatThread, isPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';

/** Groups and rooms have the same pages under different addresses. Only the members of a group have roles. */
export const MEMBER_ROUTES = {
    group: {list: ROUTES.REPORT_PARTICIPANTS, invite: ROUTES.REPORT_PARTICIPANTS_INVITE, details: ROUTES.REPORT_PARTICIPANTS_DETAILS},
    room: {list: ROUTES.ROOM_MEMBERS, invite: ROUTES.ROOM_INVITE, details: ROUTES.ROOM_MEMBER_DETAILS},
};

export type MembersKind = keyof typeof MEMBER_ROUTES;

/** The people of a task or an expense report are listed like those of a group. */
export function getMembersKind(report: Report): MembersKind {
    return isChatRoom(report) || isPolicyExpenseChat(report) || isChatThread(report) ? 'room' : 'group';
}
