import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Log} from '@/libs/base/Log';
import * as Pusher from '@/libs/network/Pusher';
import {watchSession} from '@/libs/network/sessionGuard';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';

const {REPORT_USER_IS_LEAVING_ROOM, REPORT_USER_IS_TYPING} = KORUNDKEYS.COLLECTION;
const {USER_IS_LEAVING_ROOM, USER_IS_TYPING} = Pusher.TYPE;

/** Somebody who has typed counts as typing for this long. The assistant takes its time. */
const TYPING_MS = 1500;
const DOVETTA_TYPING_MS = 10_000;

type Status = {accountID: string; isOn: boolean};

/** The events that are listened to, by report. They share its channel, which is left with the last of them. */
const eventsByReport = new Map<string, Set<string>>();
/** By report ID and account ID. */
const typingTimers = new Map<string, () => void>();

export function getReportChannelName(reportID: string): string {
    return `${CONST.PUSHER.PRIVATE_REPORT_CHANNEL_PREFIX}${reportID}${CONFIG.PUSHER.SUFFIX}`;
}

/** The payload comes from another device, and is a map from one account ID to a flag. */
function getNormalizedStatus(payload: unknown): Status | undefined {
    const [accountID, flag] = (isRecord(payload) && Object.entries(payload)[0]) || [];
    return accountID ? {accountID, isOn: flag === true} : undefined;
}

function listen(reportID: string, eventName: string, onStatus: (status: Status) => void): void {
    const channelName = getReportChannelName(reportID);
    eventsByReport.set(reportID, (eventsByReport.get(reportID) ?? new Set<string>()).add(eventName));
    Pusher.subscribe(channelName, eventName, (payload) => {
        const status = getNormalizedStatus(payload);
        if (status && eventsByReport.get(reportID)?.has(eventName)) {
            onStatus(status);
        }
    }).catch((error: unknown) => {
        const errorType = error instanceof Pusher.SubscriptionError ? error.type : undefined;
        Log.hmmm('[Report] Failed to initially subscribe to Pusher channel', {errorType, pusherChannelName: channelName});
    });
}

function stopListening(reportID: string | undefined, eventName: string): void {
    const events = reportID ? eventsByReport.get(reportID) : undefined;
    if (reportID && events?.delete(eventName) && events.size === 0) {
        eventsByReport.delete(reportID);
        Pusher.unsubscribe(getReportChannelName(reportID));
    }
}

function noteTyping(reportID: string, {accountID, isOn}: Status): void {
    const key = memberKey(REPORT_USER_IS_TYPING, reportID);
    const timerKey = `${reportID}-${accountID}`;
    typingTimers.get(timerKey)?.();
    typingTimers.delete(timerKey);
    Korund.merge(key, {[accountID]: isOn});
    if (isOn) {
        const isSameSession = watchSession();
        const end = () => isSameSession() && noteTyping(reportID, {accountID, isOn: false});
        typingTimers.set(timerKey, startTimer(end, Number(accountID) === CONST.ACCOUNT_ID.DOVETTA ? DOVETTA_TYPING_MS : TYPING_MS));
    }
}

export function subscribeToReportTypingEvents(reportID: string | undefined): void {
    if (!reportID) {
        return;
    }
    Korund.set(memberKey(REPORT_USER_IS_TYPING, reportID), {});
    listen(reportID, USER_IS_TYPING, (status) => {
        if (Number(status.accountID) !== getCurrentUserAccountID()) {
            noteTyping(reportID, status);
        }
    });
}

/** Hears when the user leaves the room on another device. */
export function subscribeToReportLeavingEvents(reportID: string | undefined): void {
    if (!reportID) {
        return;
    }
    const key = memberKey(REPORT_USER_IS_LEAVING_ROOM, reportID);
    Korund.set(key, false);
    listen(reportID, USER_IS_LEAVING_ROOM, ({accountID}) => {
        if (Number(accountID) === getCurrentUserAccountID()) {
            Korund.set(key, true);
        }
    });
}

/** Ends the listening for who types. */
export function unsubscribeFromReportChannel(reportID: string | undefined): void {
    stopListening(reportID, USER_IS_TYPING);
}

export function unsubscribeFromLeavingRoomReportChannel(reportID: string | undefined): void {
    stopListening(reportID, USER_IS_LEAVING_ROOM);
}

/** The caller spaces these out: the channel takes only a few events in a second. */
export function sendUserTypingEvent(reportID: string): void {
    Pusher.sendEvent(getReportChannelName(reportID), USER_IS_TYPING, {[getCurrentUserAccountID()]: true});
}

export function broadcastUserIsLeavingRoom(reportID: string): void {
    Pusher.sendEvent(getReportChannelName(reportID), USER_IS_LEAVING_ROOM, {[getCurrentUserAccountID()]: true});
}
