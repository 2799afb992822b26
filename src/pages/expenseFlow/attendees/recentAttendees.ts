import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getAttendees} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import type {Attendee, Transaction} from '@/types';
import {getLogin} from './attendeeOptions';

const IN_COMPANY = 'inCompany';

const byCompany = Korund.index(KORUNDKEYS.COLLECTION.TRANSACTION, ({comment, modifiedAttendees}) =>
    (modifiedAttendees ?? comment?.attendees ?? []).length > 1 ? IN_COMPANY : undefined,
);

const isOwn = ({reportID}: Transaction) => reportID === CONST.REPORT.UNREPORTED_REPORT_ID || getReport(reportID)?.ownerAccountID === getCurrentUserAccountID();
const getTime = ({inserted, created}: Transaction) => inserted ?? created ?? '';

/** With whom the user shared their latest expenses. An admin also has those of others, which say nothing about that. */
export function getRecentAttendees(): Attendee[] {
    const latestFirst = byCompany
        .get(IN_COMPANY)
        .filter(isOwn)
        .sort((one, other) => getTime(other).localeCompare(getTime(one)));
    const recent = new Map<string, Attendee>();
    for (const attendee of latestFirst.flatMap((expense) => getAttendees(expense))) {
        if (!recent.has(getLogin(attendee))) {
            recent.set(getLogin(attendee), attendee);
        }
    }
    return [...recent.values()].slice(0, CONST.IOU.MAX_RECENT_REPORTS_TO_SHOW * 2);
}
