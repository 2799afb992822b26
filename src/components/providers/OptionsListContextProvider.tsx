/*
 * Counts the open pickers and computes the options for them while there is at least one. The first
 * picker makes the preparation due; once its callback has run, the flag goes up and the computed
 * list replaces the empty one. When the last picker leaves, the flag drops and the empty list
 * returns. Resetting with a picker still open makes the preparation due again.
 */
import {type ReactNode, useCallback, useEffect, useState} from 'react';
import {EMPTY_OPTION_LIST, OptionsListContext} from '@/hooks/chat/useOptionsList';
import {useComputed} from '@/hooks/store/useComputed';
import {createOptionList, prepareOptionList} from '@/libs/model/OptionsListUtils';
import {TelemetrySpans} from '@/libs/services/telemetry';

const SPAN_NAME = 'createOptionList';

/** Follows the store only while a picker is open. The entries stay, so the next picker pays only for what has changed since. */
export function OptionsListContextProvider({children}: {children: ReactNode}) {
    const [pickerCount, setPickerCount] = useState(0);
    const [areOptionsInitialized, setAreOptionsInitialized] = useState(false);
    // Set during rendering, so React renders again before the children see a stale flag. The check
    // of the flag itself keeps this from looping.
    if (areOptionsInitialized && pickerCount === 0) {
        setAreOptionsInitialized(false);
    }

    const isDue = pickerCount > 0 && !areOptionsInitialized;
    useEffect(() => {
        if (!isDue) {
            return;
        }
        TelemetrySpans.startSpan(SPAN_NAME, {name: SPAN_NAME, op: SPAN_NAME});
        const stop = prepareOptionList(() => {
            const {reports, personalDetails} = createOptionList();
            TelemetrySpans.getSpan(SPAN_NAME)?.setAttributes({personalDetails: personalDetails.length, reports: reports.length});
            TelemetrySpans.endSpan(SPAN_NAME);
            setAreOptionsInitialized(true);
        });
        // Runs after a finished preparation too, because raising the flag makes isDue false.
        return () => {
            stop();
            TelemetrySpans.cancelSpan(SPAN_NAME);
        };
    }, [isDue]);

    const options = useComputed(() => (areOptionsInitialized ? createOptionList() : EMPTY_OPTION_LIST), [areOptionsInitialized]);
    // The returned function takes back exactly one count. With two pickers open, closing one
    // leaves 1 and the options stay.
    const initializeOptions = useCallback(() => {
        setPickerCount((count) => count + 1);
        return () => setPickerCount((count) => count - 1);
    }, []);
    const resetOptions = () => setAreOptionsInitialized(false);

    return <OptionsListContext value={{options, areOptionsInitialized, initializeOptions, resetOptions}}>{children}</OptionsListContext>;
}
