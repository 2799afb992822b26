const DAY_MS = 24 * 60 * 60 * 1000;
/** Banks settle once a day, at noon in UTC. */
const SETTLEMENT_MS = DAY_MS / 2;

const isWeekend = (time: number) => [0, 6].includes(new Date(time).getUTCDay());

/** The next time after this one at which banks settle. */
export function getNextSettlement(time: number): number {
    const today = time - (time % DAY_MS) + SETTLEMENT_MS;
    const next = today > time ? today : today + DAY_MS;
    return isWeekend(next) ? getNextSettlement(next) : next;
}

/** So many settlements later. */
export function addBankDays(time: number, days: number): number {
    return days > 0 ? addBankDays(getNextSettlement(time), days - 1) : time;
}
