/*
 * Offers times for calls with a guide and serves the pages on which a call is booked, moved or
 * cancelled. Each address carries a sealed purpose that tells the account, the room and the time,
 * so the pages need nothing else to know whose call it is. `callPage` unseals it, shows the form,
 * and on an answer applies the update that the page supplies to the calls stored with the room. A
 * booked call gets a sealed token in its event address, by which the other two pages find it
 * again.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {ScheduledCall} from '@/types';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import type {Services} from '../Services';
import {sealForAddress, unsealFromAddress} from './addressTokens';
import {type OutsideSystem, type Page, readSent, type Visit} from './system';

const DAY_MS = 24 * 60 * 60 * 1000;
const HOUR_MS = 60 * 60 * 1000;
const WORKING_DAYS = 5;
/**
 * Hours of the day in UTC, in rising order. Halves are half hours: 10.5 is 10:30 and 15.5 is
 * 15:30.
 */
const HOURS = [9, 10.5, 13, 15.5];

/** Who talks, and the room in which it was agreed. */
type Caller = {accountID: number; reportID: string};
type Purpose = Caller & {eventTime: string; timezone?: string};

const STYLE = `button { padding: 14px 20px; border-radius: 24px; border: 0; background: var(--main); color: var(--on-main); font-weight: 700; width: 100%; margin-top: 24px; }
select { font: inherit; color: inherit; background: var(--card); border: 1px solid var(--line); border-radius: 8px; padding: 12px; width: 100%; margin-top: 24px; }`;

/** Free on the next working days. */
function listTimes(now: number): string[] {
    // Milliseconds are counted from a midnight in UTC, so taking off the remainder gives the start
    // of the current UTC day.
    const today = now - (now % DAY_MS);
    // Sunday is 0 and Saturday is 6, and both leave no remainder by 6. Ten days in a row hold at
    // most four weekend days, so at least six are left for the five needed. From Monday, 1 March
    // 2027, the days kept are 2, 3, 4, 5 and 8 March.
    const days = Array.from({length: 2 * WORKING_DAYS}, (_, index) => today + (index + 1) * DAY_MS).filter((day) => new Date(day).getUTCDay() % 6 !== 0);
    return days.slice(0, WORKING_DAYS).flatMap((day) => HOURS.map((hour) => getDBTime(day + hour * HOUR_MS)));
}

/** Each time has a page of its own, on which it is booked. */
export function listTimeSlots(services: Services, caller: Caller) {
    return listTimes(services.clock.now()).map((startTime) => {
        const purpose: Purpose = {...caller, eventTime: startTime};
        return {startTime, scheduleURL: `/dev/calls/bookings/${sealForAddress(services, 'calls', purpose)}`};
    });
}

function formatTime(time: string, timezone = 'UTC'): string {
    // Stored times have a space and no zone. The "T" and "Z" make them ISO times in UTC, whatever
    // zone the server runs in.
    const format = (timeZone: string) =>
        new Intl.DateTimeFormat('en-US', {dateStyle: 'full', timeStyle: 'short', timeZone}).format(new Date(`${time.replace(' ', 'T')}Z`));
    // Intl throws on a time zone it doesn't know, and the zone may come from the address, so such
    // a page falls back to UTC.
    try {
        return `${format(timezone)} (${timezone})`;
    } catch {
        return `${format('UTC')} (UTC)`;
    }
}

const showPage = (title: string, body: string) => ({html: buildPage(title, `<h1>${title}</h1>${body}`, STYLE)});

/**
 * Returns a new list instead of changing the given one. It runs later, inside the change to the
 * records, with the time of that change.
 */
type CallsUpdate = (calls: readonly ScheduledCall[], now: string) => ScheduledCall[];

type CallPage = {
    title: string;
    form: (purpose: Purpose, visit: Visit) => string;
    done: string;
    /** What becomes of the calls. Nothing when the form makes no sense. */
    answer: (purpose: Purpose, visit: Visit) => CallsUpdate | undefined;
};

/** A page about one call. Its address tells which. */
function callPage(name: string, {title, form, done, answer}: CallPage): Page {
    const readPurpose = ({path: {token = ''}, services, url}: Visit): Purpose | undefined => {
        const purpose = unsealFromAddress<Purpose>(services, 'calls', token);
        // A token that can't be read, or lacks the room or the time, gives nothing. A zone in the
        // address wins over the sealed one.
        return purpose?.reportID && purpose.eventTime ? {...purpose, timezone: url.searchParams.get('timezone') ?? purpose.timezone} : undefined;
    };
    return {
        path: `/dev/calls/${name}/:token`,
        open: (visit) => {
            const purpose = readPurpose(visit);
            // The form names no address, so it is posted to the one it was opened at, with the
            // same token and time zone.
            return purpose && showPage(title, `<p class="soft">A stand-in of the local server.</p><form method="post">${form(purpose, visit)}</form>`);
        },
        answer: (visit) => {
            const purpose = readPurpose(visit);
            const update = purpose && answer(purpose, visit);
            // Decided before any record is touched, so an answer that makes no sense changes
            // nothing.
            if (!update) {
                return undefined;
            }
            visit.change((recordsOf, now) => {
                const records = recordsOf(purpose.accountID);
                const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, records.report(purpose.reportID).reportID);
                // The calls are read within the change, so the update works on the list as it is
                // then. A room without calls counts as having an empty list.
                records.merge(key, {calendlyCalls: update(records.store.get(key)?.calendlyCalls ?? [], now)});
            });
            return showPage(done, '<p>The app knows of it. You can close this window.</p>');
        },
    };
}

/**
 * The slash makes the whole last part match, not just its ending.
 */
const isAbout = ({eventURI}: ScheduledCall, {path: {token}}: Visit) => eventURI.endsWith(`/${token}`);

/** Where calls with the people who help with the set-up are booked, moved and called off. */
export const guideCalls: OutsideSystem = {
    name: 'guideCalls',
    pages: [
        callPage('bookings', {
            title: 'Book your call',
            form: ({eventTime, timezone}) => `<p>${escapeHTML(formatTime(eventTime, timezone))}</p><button>Book</button>`,
            done: 'Booked',
            answer:
                (purpose, {services}) =>
                (calls, now) => {
                    const {eventTime} = purpose;
                    const eventURI = `${CONST.CALENDLY_URL}events/${sealForAddress(services, 'calls', purpose)}`;
                    // Pressed twice, it is still one call.
                    const others = calls.filter((call) => call.eventTime !== eventTime);
                    // Whatever call the room had at that time gives way to this one, even a
                    // cancelled one. The new call goes to the end of the list.
                    return [...others, {status: 'active', host: CONST.ACCOUNT_ID.GUIDES, eventTime, eventURI, inserted: now}];
                },
        }),
        callPage('reschedulings', {
            title: 'Choose another time',
            form: ({timezone}, {services: {clock}}) => {
                const options = listTimes(clock.now()).map((time) => `<option value="${time}">${escapeHTML(formatTime(time, timezone))}</option>`);
                return `<select name="time" aria-label="Time">${options.join('')}</select><button>Move the call</button>`;
            },
            done: 'Moved',
            answer: (_purpose, visit) => {
                // The times are worked out again when the answer arrives, so one that was on offer
                // when the page opened can be gone after midnight UTC.
                const eventTime = listTimes(visit.services.clock.now()).find((time) => time === readSent(visit, 'time'));
                // Only the time changes. `eventURI` stays, although the time sealed in it is the
                // old one, because later pages find the call by it.
                return eventTime ? (calls) => calls.map((call) => (isAbout(call, visit) ? {...call, eventTime} : call)) : undefined;
            },
        }),
        callPage('cancellations', {
            title: 'Call it off?',
            form: () => '<button>Cancel the call</button>',
            done: 'Canceled',
            answer: (_purpose, visit) => (calls) => calls.map((call) => (isAbout(call, visit) ? {...call, status: 'cancelled'} : call)),
        }),
    ],
};
