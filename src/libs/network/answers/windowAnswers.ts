import {rand64} from '@/common/NumberUtils';
import {getKeysOfWindow, KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, setUpdate} from '@/korund';
import type {ApiRequest, ApiResponse, KorundData} from '@/types';

const {ANSWERS_FOR_WINDOWS, AWAITED_ANSWERS} = KORUNDKEYS;
/** Nobody waits for as many at once. Older ones have been heard, or their window is closed. */
const MAX_AWAITED = 50;
const LISTS = ['successData', 'failureData', 'finallyData'] as const;

let keysOfWindow: readonly string[] | undefined;

/** Whether each window has a record of its own under a key. */
export function isOfWindow(key: string): boolean {
    keysOfWindow ??= getKeysOfWindow();
    return keysOfWindow.some((own) => key === own || (own.endsWith('_') && key.startsWith(own)));
}

const isAwaitedHere = (name: string | undefined) => !!name && !!Korund.get(AWAITED_ANSWERS)?.includes(name);

/**
 * The window that leads applies the answers to the writes of all. What they say of half-written things is meant for the window in which
 * those lie, so it is marked with a name that only that window knows.
 */
export function markForThisWindow<Data extends Omit<KorundData, 'optimisticData'>>(outcomeData: Data): Data {
    if (!LISTS.some((list) => outcomeData[list]?.some(({key}) => isOfWindow(key)))) {
        return outcomeData;
    }
    const awaitedBy = rand64();
    Korund.set(AWAITED_ANSWERS, [...(Korund.get(AWAITED_ANSWERS) ?? []), awaitedBy].slice(-MAX_AWAITED));
    const mark = (updates: readonly KorundUpdate[]) => updates.map((update) => (isOfWindow(update.key) ? {...update, awaitedBy} : update));
    return {...outcomeData, ...Object.fromEntries(LISTS.flatMap((list) => (outcomeData[list] ? [[list, mark(outcomeData[list])]] : [])))};
}

/** Marks what the server says in its answer for the window that has asked. */
export function markAnswer(request: ApiRequest, response: ApiResponse): ApiResponse {
    const awaitedBy = LISTS.flatMap((list) => request[list] ?? []).find((update) => update.awaitedBy)?.awaitedBy;
    return awaitedBy && response.korundData
        ? {...response, korundData: response.korundData.map((update) => (isOfWindow(update.key) ? {...update, awaitedBy} : update))}
        : response;
}

/** What this window has heard it no longer waits for. */
function hear(updates: readonly KorundUpdate[]): KorundUpdate[] {
    const heard = new Set(updates.map(({awaitedBy}) => awaitedBy).filter(isAwaitedHere));
    const awaited = heard.size > 0 ? Korund.get(AWAITED_ANSWERS)?.filter((name) => !heard.has(name)) : undefined;
    return awaited ? [setUpdate(AWAITED_ANSWERS, awaited.length > 0 ? awaited : null)] : [];
}

/** Leaves what other windows wait for where they find it. */
export function handToWindows(updates: readonly KorundUpdate[]): KorundUpdate[] {
    const isForOther = ({awaitedBy}: KorundUpdate) => !!awaitedBy && !isAwaitedHere(awaitedBy);
    const forOthers = updates.filter(isForOther);
    const waiting = [...(Korund.get(ANSWERS_FOR_WINDOWS) ?? []), ...forOthers].slice(-MAX_AWAITED);
    return [...updates.filter((update) => !isForOther(update)), ...hear(updates), ...(forOthers.length > 0 ? [setUpdate(ANSWERS_FOR_WINDOWS, waiting)] : [])];
}

/** Takes what another window has heard for this one. */
export function startHearingAnswers(): void {
    Korund.connectWithoutView({
        key: ANSWERS_FOR_WINDOWS,
        callback: (answers = []) => {
            const own = answers.filter(({awaitedBy}) => isAwaitedHere(awaitedBy));
            if (own.length > 0) {
                Korund.update([...own, ...hear(own)]);
            }
        },
    });
}
