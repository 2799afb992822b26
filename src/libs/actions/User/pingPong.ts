import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {startInterval, startTimer} from '@/common/timers';
import {Log} from '@/libs/base/Log';
import {isClientTheLeader} from '@/libs/network/ActiveClientManager';
import {writeWithNoDuplicatesConflictAction} from '@/libs/network/API';
import {isOffline} from '@/libs/network/NetworkStore';
import {TYPE} from '@/libs/network/Pusher';
import {subscribeToPrivateUserChannelEvent} from '@/libs/network/Pusher/PusherUtils';
import {getSession} from '@/libs/records/SessionUtils';
import {Timing} from '@/libs/services/telemetry';

const PING_INTERVAL_MS = 30_000;
const CHECK_INTERVAL_MS = 60_000;
const LATE_PONG_MS = 60_000;

/** The checks begin a little after the pings, so that a pong that comes in time is never taken for late. */
const CHECK_DELAY_MS = 60;

let lastPingTime = 0;
let lastPongTime = 0;
let hasMissedPong = false;

let stopPinging = () => {};
let stopChecking = () => {};

/** Notes the server's answers to our pings. */
export function subscribeToPusherPong(): void {
    const accountID = getSession()?.accountID;
    if (!accountID) {
        return;
    }
    subscribeToPrivateUserChannelEvent(TYPE.PONG, String(accountID), (pong) => {
        Log.info('[Pusher PINGPONG] Received a PONG event from the server', false, {pong});
        lastPongTime = Date.now();
        const pingTimestamp = typeof pong === 'object' && pong !== null && 'pingTimestamp' in pong ? Number(pong.pingTimestamp) : Number.NaN;
        Log.info(`[Pusher PINGPONG] The event took ${lastPongTime - pingTimestamp} ms`);
        Timing.end(CONST.TIMING.PUSHER_PING_PONG);
        hasMissedPong = false;
    });
}

/** Asks the server for an answer over the real-time channel. */
export function pingPusher(): void {
    // Without a session the server would refuse, and the app would try to sign in again.
    if (!getSession()?.accountID) {
        return;
    }
    if (isOffline()) {
        Log.info('[Pusher PINGPONG] Skipping PING because the client is offline');
        return;
    }
    const pingID = rand64();
    const pingTimestamp = Date.now();
    if (pingTimestamp - lastPingTime < PING_INTERVAL_MS) {
        return;
    }
    lastPingTime = pingTimestamp;
    writeWithNoDuplicatesConflictAction(WRITE_COMMANDS.PUSHER_PING, {pingID, pingTimestamp});
    Log.info(`[Pusher PINGPONG] Sending a PING to the server: ${pingID} timestamp: ${pingTimestamp}`);
    Timing.start(CONST.TIMING.PUSHER_PING_PONG);
}

/** Notes when the server has been silent for too long. The connection itself is the real-time client's business. */
export function checkForLatePongReplies(): void {
    if (isOffline()) {
        Log.info('[Pusher PINGPONG] Skipping checkForLatePongReplies because the client is offline');
        return;
    }
    if (hasMissedPong) {
        Log.info('[Pusher PINGPONG] Skipped checking for late PONG events because a PONG has already been missed');
        return;
    }
    Log.info('[Pusher PINGPONG] Checking for late PONG events');
    const now = Date.now();
    const silence = now - lastPongTime;
    if (silence <= LATE_PONG_MS) {
        Log.info(`[Pusher PINGPONG] Last PONG event was ${silence} ms ago so not going offline`);
        return;
    }
    Log.info(`[Pusher PINGPONG] The server has not replied to the PING event in ${silence} ms so going offline`);
    lastPingTime = now;
    hasMissedPong = true;
}

/** Starts to check that the real-time channel is alive. Calling it again starts anew. */
export function initializePusherPingPong(): void {
    if (!isClientTheLeader()) {
        Log.info("[Pusher PINGPONG] Not starting PING PONG because this instance isn't the leader client");
        return;
    }
    Log.info(`[Pusher PINGPONG] Starting Pusher PING PONG and pinging every ${PING_INTERVAL_MS / 1000} seconds`);
    subscribeToPusherPong();
    lastPongTime = Date.now();
    hasMissedPong = false;

    stopPinging();
    stopPinging = startInterval(pingPusher, PING_INTERVAL_MS);
    stopChecking();
    stopChecking = startTimer(() => {
        stopChecking = startInterval(checkForLatePongReplies, CHECK_INTERVAL_MS);
    }, CHECK_DELAY_MS);
}
