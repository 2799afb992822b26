import {type DependencyList, use, useCallback, useState, useSyncExternalStore} from 'react';
import {Computation, hasSameItems} from '@/korund';
import {TextBasis} from '@/platform/compilerRuntime';

/** Gives a component the same computation for as long as it asks the same question. */
class Holder<Value> {
    private dependencies: DependencyList = [];
    private computation: Computation<Value> | undefined;

    take(compute: () => Value, dependencies: DependencyList): Computation<Value> {
        if (!this.computation || !hasSameItems(this.dependencies, dependencies)) {
            this.computation = new Computation(compute, this.computation);
            this.dependencies = dependencies;
        }
        return this.computation;
    }
}

/**
 * The result of a function that reads the store, kept up to date: it runs again when a record that it read, the language or one of the
 * dependencies has changed. An equal result keeps its identity and draws nothing. Results are compared by content, so return data, not elements.
 */
export function useComputed<Value>(compute: () => Value, dependencies: DependencyList): Value {
    const basis = use(TextBasis);
    const [holder] = useState(() => new Holder<Value>());
    const computation = holder.take(compute, [basis, ...dependencies]);
    const subscribe = useCallback((listener: () => void) => computation.watch(listener), [computation]);
    const read = useCallback(() => computation.get(), [computation]);
    return useSyncExternalStore(subscribe, read, read);
}
