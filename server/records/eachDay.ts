import type {KorundKey} from '@/korund/types';
import type {Services} from '../Services';

const DAY_MS = 24 * 60 * 60 * 1000;

/** No device has a record under this key. */
const keyOf = (work: string) => `lastDayOf_${work}` as KorundKey<string>;

const addDay = (day: string) => toDay(Date.parse(day) + DAY_MS);
const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/**
 * Does something at the end of each day, in UTC. It makes up for the days at whose end the machine slept or the server stood still, in their order.
 *
 * @param name under which the last of these days is remembered
 */
export function doEachDay(services: Services, name: string, work: (endedDay: string) => void): void {
    const {clock, store} = services;
    const yesterday = toDay(clock.now() - DAY_MS);
    const last = store.get(keyOf(name)) ?? yesterday;
    for (let day = last; day < yesterday; ) {
        day = addDay(day);
        work(day);
    }
    // Somebody may have moved the clock ahead and back, so this can also be an earlier day.
    store.set(keyOf(name), yesterday);
    clock.after(DAY_MS - (clock.now() % DAY_MS), () => doEachDay(services, name, work));
}
