import type {Ref, RefCallback} from 'react';

/** One reference that serves several. */
export function mergeRefs<Instance>(...refs: ReadonlyArray<Ref<Instance> | undefined>): RefCallback<Instance> {
    return (instance) => {
        const cleanUps = refs.map((ref) => {
            if (typeof ref === 'function') {
                return ref(instance);
            }
            if (ref) {
                ref.current = instance;
            }
            return undefined;
        });
        return () => {
            refs.forEach((ref, index) => {
                const cleanUp = cleanUps[index];
                if (typeof cleanUp === 'function') {
                    cleanUp();
                } else if (typeof ref === 'function') {
                    ref(null);
                } else if (ref) {
                    ref.current = null;
                }
            });
        };
    };
}
