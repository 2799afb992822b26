import {useEffect, useState} from 'react';
import {retryLoading} from '@/common/retryLoading';
import {letScreenWaitFor} from '@/libs/records/runAfterFirstScreen';

export type LateModule<Module> = {
    get: () => Module | undefined;
    /** Gives nothing when the code can't be fetched. The next call tries again. */
    load: () => Promise<Module | undefined>;
};

/** Code that the first screen doesn't need: `createLateModule(() => import('./Large'))`. */
export function createLateModule<Module>(importModule: () => Promise<Module>): LateModule<Module> {
    let loaded: Module | undefined;
    let loading: Promise<Module | undefined> | undefined;
    const fetchModule = async () => {
        try {
            loaded = await retryLoading(importModule);
        } catch (error) {
            console.warn('A part of the app could not be loaded', error);
            loading = undefined;
        }
        return loaded;
    };
    return {
        get: () => loaded,
        load: () => {
            loading ??= fetchModule();
            return loading;
        },
    };
}

/** The module, as soon as it is there. One that was loaded before is there from the first frame. */
export function useLateModule<Module>(late: LateModule<Module>, isNeeded = true): Module | undefined {
    const [module, setModule] = useState(late.get);
    useEffect(() => {
        if (!module && isNeeded) {
            const loading = late.load();
            letScreenWaitFor(loading);
            loading.then(setModule);
        }
    }, [late, module, isNeeded]);
    return module;
}
