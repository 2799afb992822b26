import {type AnyKorundKey, type CollectionKey, Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {DerivedValueConfig} from './createDerivedValueConfig';

const NO_MEMBERS: Readonly<Record<string, unknown>> = {};

/** Computes a record once what it depends on has been read, and again after each change. Changes of one turn make one computation. */
export function startDerivedValue<Value, const Dependencies extends readonly AnyKorundKey[]>({
    key,
    dependencies,
    compute,
}: DerivedValueConfig<Value, Dependencies>): void {
    const values: unknown[] = dependencies.map(() => undefined);
    const unread = new Set<AnyKorundKey>(dependencies);
    let changes = new Map<string, Set<string>>();
    let currentValue: Value | undefined;
    let isScheduled = false;

    const run = () => {
        isScheduled = false;
        const given = changes;
        changes = new Map();
        try {
            // Each value came from the dependency in its place.
            currentValue = compute(values as Parameters<typeof compute>[0], {currentValue, changes: given});
            Korund.setComputed<unknown>(key, currentValue);
        } catch (error) {
            // What was missed can't be made up for later, so the next computation starts from nothing.
            currentValue = undefined;
            Log.alert(`[KorundDerived] Computing "${key}" failed`, {error});
        }
    };

    const schedule = () => {
        if (!isScheduled && unread.size === 0) {
            isScheduled = true;
            Promise.resolve().then(run);
        }
    };

    for (const [index, dependency] of dependencies.entries()) {
        Korund.connectWithoutView({
            // A plain key is read in the same way: the store tells it by its last character.
            key: dependency as CollectionKey<unknown>,
            waitForCollectionCallback: true,
            callback: (value, _key, changedMembers = NO_MEMBERS) => {
                values[index] = value;
                unread.delete(dependency);
                const changedKeys = changes.get(dependency) ?? new Set<string>();
                for (const memberKey in changedMembers) {
                    changedKeys.add(memberKey);
                }
                changes.set(dependency, changedKeys);
                schedule();
            },
        });
    }

    // Emptying the store takes the computed record too, while what it depends on may stay.
    Korund.connectWithoutView({
        key,
        initWithStoredValues: false,
        callback: (value) => {
            if (value === undefined && currentValue !== undefined) {
                schedule();
            }
        },
    });
}
