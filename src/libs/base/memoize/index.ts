/*
 * Wraps a function or class so that a repeated call with an equal key gets the remembered result.
 * Unless skipCache applies, the wrapper asks its ArrayCache for the key's entry, and the target
 * runs only inside the factory that the cache calls when it finds none. Every wrapper has its own
 * cache and its own MemoizeStats, and puts its switches on the list in Memoize, through which all
 * are started and stopped together.
 */
import {ArrayCache} from './ArrayCache';
import {type MemoizeCounters, MemoizeStats} from './MemoizeStats';
import {getEqualityComparator, type MemoizeOptions, mergeOptions} from './options';

type Monitored = Pick<MemoizeStats, 'startMonitoring' | 'stopMonitoring'>;

export type Memoized<Target> = Target & Monitored & {readonly cache: {readonly size: number}};

/** Knows every memoised function, and counts the calls of all of them when asked to. */
// biome-ignore lint/complexity/noStaticOnlyClass: one registry for the whole app, with state of its own
export class Memoize {
    static isMonitoringEnabled = false;
    static readonly memoizedList: {id: string; memoized: Monitored}[] = [];

    static registerMemoized(id: string, memoized: Monitored) {
        Memoize.memoizedList.push({id, memoized});
    }

    static startMonitoring() {
        // A second start would set every count back to zero.
        if (Memoize.isMonitoringEnabled) {
            return;
        }
        Memoize.isMonitoringEnabled = true;
        for (const {memoized} of Memoize.memoizedList) {
            memoized.startMonitoring();
        }
    }

    static stopMonitoring(): {id: string; stats: MemoizeCounters}[] | undefined {
        if (!Memoize.isMonitoringEnabled) {
            return undefined;
        }
        Memoize.isMonitoringEnabled = false;
        return Memoize.memoizedList.map(({id, memoized}) => ({id, stats: memoized.stopMonitoring()}));
    }
}

/** Remembers the results of a function that depends on its arguments only, or the instances of such a class. */
export function memoize<Parameters extends unknown[], Result>(
    target: (...parameters: Parameters) => Result,
    options?: MemoizeOptions<Parameters>,
): Memoized<(...parameters: Parameters) => Result>;
export function memoize<Parameters extends unknown[], Instance extends object>(
    target: new (...parameters: Parameters) => Instance,
    options?: MemoizeOptions<Parameters>,
): Memoized<new (...parameters: Parameters) => Instance>;
export function memoize(
    target: ((...parameters: never[]) => unknown) | (new (...parameters: never[]) => object),
    options?: MemoizeOptions<unknown[]>,
): unknown {
    const {maxSize, maxArgs, transformKey, skipCache, monitor, monitoringName, ...others} = mergeOptions(options);
    const cache = new ArrayCache<unknown, unknown>({maxSize, keyComparator: getEqualityComparator(others)});
    // A function that is memoised while monitoring is on is counted from its first call.
    const stats = new MemoizeStats(monitor || Memoize.isMonitoringEnabled);

    function memoized(...parameters: unknown[]): unknown {
        // new.target is set when the wrapper is called with new. The target then gives an object,
        // and returning it replaces the one that new made for the wrapper.
        const isConstruction = new.target !== undefined;
        const call = (): unknown => (isConstruction ? Reflect.construct(target, parameters) : Reflect.apply(target, undefined, parameters));
        const entry = stats.createEntry();
        const start = performance.now();
        // Such a call leaves its entry unsaved, so it appears in no count.
        if (skipCache?.(parameters)) {
            return call();
        }

        const shortened = parameters.slice(0, maxArgs);
        // If the target throws, the error passes through getSet before anything is stored, and the
        // next equal call tries again.
        const {value} = cache.getSet(transformKey ? transformKey(shortened) : shortened, () => {
            const callStart = performance.now();
            const result = call();
            entry.trackTime('processingTime', callStart);
            entry.track('didHit', false);
            return result;
        });
        // The factory sets the time only on a miss, so a missing time means a hit. With counting
        // off the entry stays empty and these calls do nothing.
        if (entry.get('processingTime') === undefined) {
            entry.trackTime('processingTime', start);
            entry.track('didHit', true);
        }
        entry.track('cacheSize', cache.size);
        entry.save();
        return value;
    }

    const monitored: Monitored = {startMonitoring: () => stats.startMonitoring(), stopMonitoring: () => stats.stopMonitoring()};
    Memoize.registerMemoized(monitoringName ?? target.name, monitored);
    return Object.assign(memoized, {cache, ...monitored});
}
