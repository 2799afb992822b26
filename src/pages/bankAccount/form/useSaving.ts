import {useEffect, useEffectEvent, useRef} from 'react';
import {isEmptyObject} from '@/common/isEmptyObject';
import {useNetwork} from '@/hooks/store/useNetwork';

type SavingSettings = {
    /** The record that tells how it went. All steps of a set-up share one. */
    state: {errors?: unknown; isSuccess?: boolean | null} | undefined;
    /** The answer has yet to come. */
    isSaving: boolean | undefined;
    /** Takes the outcome out of the record. */
    forget: () => unknown;
    onSaved: () => void;
};

/** Lets a step go on once what it has sent itself is accepted. A success that an earlier step has left behind is none of its business. */
export function useSaving({state, isSaving = false, forget, onSaved}: SavingSettings) {
    const {isOffline} = useNetwork();
    const isWaiting = useRef(false);
    const {errors, isSuccess} = state ?? {};

    const settle = useEffectEvent(() => {
        if (!isWaiting.current || isSaving || typeof isSuccess !== 'boolean') {
            return;
        }
        isWaiting.current = false;
        if (isSuccess && isEmptyObject(errors)) {
            forget();
            onSaved();
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: these say that an answer has come
    useEffect(() => settle(), [isSaving, isSuccess, errors]);

    const clear = useEffectEvent(() => void forget());
    useEffect(() => {
        clear();
        return () => clear();
    }, []);

    return {
        isLoading: isSaving && !isOffline,
        /** Sends once, however often somebody presses. */
        save: (send: () => void) => {
            if (!isWaiting.current) {
                isWaiting.current = true;
                forget();
                send();
            }
        },
    };
}
