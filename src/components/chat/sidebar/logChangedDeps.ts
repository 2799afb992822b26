/*
 * Writes one info entry with the inputs, the names of those that differ from the previous run, and
 * how long the work and the logging took.
 */
import {sidebarConsumers} from '@/hooks/chat/useSidebarOrderedReports';
import {isEqual} from '@/korund';
import {Log} from '@/libs/base/Log';

type Inputs = Readonly<Record<string, unknown>>;

const inMilliseconds = (duration: number) => `${duration.toFixed(2)}ms`;

/** Tells the log why the inbox was worked out again. Of a list or a record only the size is told. */
export function logChangedDeps(message: string, inputs: Inputs, previousInputs: Inputs | undefined, hookDuration: number): void {
    const start = performance.now();
    // In the first run there are no previous inputs, so each one is compared with undefined and
    // those with a value count as changed.
    const changedDeps = Object.keys(inputs).filter((name) => !isEqual(inputs[name], previousInputs?.[name]));
    // A list of three and a record with three keys both become 3. Strings, numbers and null are
    // logged as they are.
    const deps = Object.fromEntries(
        Object.entries(inputs).map(([name, value]) => [name, value && typeof value === 'object' ? Object.keys(value).length : value]),
    );
    Log.info(message, false, {
        deps,
        changedDeps,
        performance: {
            hookDuration: inMilliseconds(hookDuration),
            loggingDuration: inMilliseconds(performance.now() - start),
            componentsUsingHook: [...sidebarConsumers].map(([component, since]) => ({component, renderDuration: inMilliseconds(start - since)})),
        },
        timestamp: new Date().toISOString(),
    });
}
