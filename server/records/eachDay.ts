import {getDayIn, toClockIn} from '@/common/localDay';
import type {KorundKey} from '@/korund/types';
import type {Services} from '../Services';

const HOUR_MS = 60 * 60 * 1000;
const DAY_MS = 24 * HOUR_MS;

/** No device has a record under this key. */
const keyOf = (work: string) => `lastDayOf_${work}` as KorundKey<string>;

const addDay = (day: string, count = 1) => toDay(Date.parse(day) + count * DAY_MS);
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/**
 * Does something at the end of each day, in UTC. It makes up for the days at whose end the machine slept or the server stood still, in their order.
 *
 * @param name under which the last of these days is remembered
 */
export function doEachDay(services: Services, name: string, work: (endedDay: string, begunDay: string) => void): void {
    const {clock, store} = services;
    const yesterday = toDay(clock.now() - DAY_MS);
    const last = store.get(keyOf(name)) ?? yesterday;
    for (let day = last; day < yesterday; ) {
        day = addDay(day);
        work(day, addDay(day));
    }
    // Somebody may have moved the clock ahead and back, so this can also be an earlier day.
    store.set(keyOf(name), yesterday);
    clock.after(DAY_MS - (clock.now() % DAY_MS), () => doEachDay(services, name, work));
}

/**
 * The same at the end of each person's own day, for all whose day has ended. Whoever flies to where that day is long over is made up for too.
 *
 * @param name under which the last day of each person is remembered
 */
export function doEachOwnDay(services: Services, name: string, work: (endedDay: string, people: ReadonlySet<number>) => void): void {
    const {clock, store} = services;
    const now = clock.now();
    const key = `lastDays_${name}` as KorundKey<Record<string, string>>;
    const lastDays = store.get(key) ?? {};
    const ended = new Map<string, Set<number>>();
    const zones = Map.groupBy(store.listTimezones(), ({timezone}) => timezone ?? undefined);
    const news: Record<string, string> = {};
    for (const [timezone, people] of zones) {
        const yesterday = addDay(getDayIn(timezone, now), -1);
        for (const {accountID} of people.filter((person) => lastDays[person.accountID] !== yesterday)) {
            for (let day = lastDays[accountID] ?? yesterday; day < yesterday; ) {
                day = addDay(day);
                ended.set(day, (ended.get(day) ?? new Set()).add(accountID));
            }
            news[accountID] = yesterday;
        }
    }
    for (const [day, people] of [...ended].sort(([one], [other]) => one.localeCompare(other))) {
        work(day, people);
    }
    if (Object.keys(news).length > 0) {
        store.set(key, {...lastDays, ...news});
    }
    const midnights = [...zones.keys()].map((timezone) => DAY_MS - (toClockIn(timezone, now) % DAY_MS));
    // Meanwhile somebody may travel, or clocks may be changed.
    clock.after(Math.min(...midnights, HOUR_MS), () => doEachOwnDay(services, name, work));
}
