import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {openExternalLink} from '@/libs/actions/Link/openURL';
import {buildRequestUpdatesIn} from '@/libs/actions/settings/buildRequestUpdates';
import {Navigation} from '@/libs/Navigation';
import {read, write} from '@/libs/network/API';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import type {CallSchedule, PersonalDetails, ScheduleCallDraft, ScheduledCall} from '@/types';

/** Asks when the specialists are free. */
export function getGuideCallAvailabilitySchedule(reportID: string): void {
    if (!reportID) {
        return;
    }
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
    const lists = buildRequestUpdatesIn<CallSchedule>((calendlySchedule) => [mergeUpdate(key, {calendlySchedule})], 'isLoading');
    read(READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE, {reportID}, lists);
}

export function saveBookingDraft(draft: ScheduleCallDraft): void {
    Korund.merge(KORUNDKEYS.SCHEDULE_CALL_DRAFT, draft);
}

export function clearBookingDraft(): void {
    Korund.set(KORUNDKEYS.SCHEDULE_CALL_DRAFT, null);
}

/** The specialist's own page takes it from here. */
export function confirmBooking({guide, reportID = ''}: ScheduleCallDraft, {displayName = '', login = ''}: PersonalDetails, timezone: string): void {
    const query = [
        ...[`name=${encodeURIComponent(displayName)}`, `email=${encodeURIComponent(login)}`],
        ...['utm_source=nuvo', 'utm_medium=report', `utm_content=${reportID}`],
        // A plain plus would reach the page as a blank.
        `timezone=${timezone.replaceAll('+', '%2B')}`,
    ];
    openExternalLink(`${tryResolveUrlFromApiRoot(guide?.scheduleURL ?? '')}?${query.join('&')}`);
    clearBookingDraft();
    Navigation.dismissModal();
}

export const getEventIDFromURI = (eventURI: string) => eventURI.slice(eventURI.lastIndexOf('/') + 1);

export function rescheduleBooking({eventURI}: Pick<ScheduledCall, 'eventURI'>): void {
    openExternalLink(`${CONST.CALENDLY_URL}reschedulings/${getEventIDFromURI(eventURI)}`);
}

export function cancelBooking({eventURI}: Pick<ScheduledCall, 'eventURI'>): void {
    openExternalLink(`${CONST.CALENDLY_URL}cancellations/${getEventIDFromURI(eventURI)}`);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function sendScheduleCallNudge(accountID: number, reportID: string): void {
    write(WRITE_COMMANDS.SEND_SCHEDULE_CALL_NUDGE, {accountID, reportID});
}
