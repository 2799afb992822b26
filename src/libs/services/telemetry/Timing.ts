import {READ_COMMANDS} from '@/COMMANDS';
import {getEnvironment, isDevelopment} from '@/libs/base/Environment';
import {Log} from '@/libs/base/Log';
import {read} from '@/libs/network/API';
import {getAppVersion, getPlatform} from '@/platform/appInfo';
import {Performance} from './Performance';

type TimingEvent = {startTime: number; hasTrace: boolean};

const runningEvents = new Map<string, TimingEvent>();

/** Begins to measure an event. Starting it again begins anew. */
function start(eventName: string, shouldUseFirebase = true): void {
    if (shouldUseFirebase) {
        Performance.startTrace(eventName);
    }
    runningEvents.set(eventName, {startTime: performance.now(), hasTrace: shouldUseFirebase});
}

/**
 * Tells the server how long an event took.
 *
 * @param maxExecutionTime milliseconds; an event that takes longer leaves a warning
 */
async function end(eventName: string, secondaryName = '', maxExecutionTime = 0): Promise<void> {
    const event = runningEvents.get(eventName);
    if (!event) {
        return;
    }
    runningEvents.delete(eventName);
    const eventTime = performance.now() - event.startTime;
    if (event.hasTrace) {
        Performance.stopTrace(eventName);
    }
    if (isDevelopment()) {
        return;
    }
    const name = [`${await getEnvironment()}.new.ledgerra`, eventName, ...(secondaryName ? [secondaryName] : [])].join('.');
    if (maxExecutionTime && eventTime > maxExecutionTime) {
        Log.warn(`${eventName} exceeded max execution time of ${maxExecutionTime}.`, {eventTime, eventName});
    }
    read(READ_COMMANDS.SEND_PERFORMANCE_TIMING, {name, value: eventTime, platform: getPlatform(), version: getAppVersion()});
}

/** At sign-out: what runs belongs to the session that ends. */
function clearData(): void {
    runningEvents.clear();
}

/** Names of events are members of `CONST.TIMING`. */
export const Timing = {start, end, clearData};
