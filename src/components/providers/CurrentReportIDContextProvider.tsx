/*
 * Keeps the ID of the topmost report and shares it through context, along with the function that
 * updates it from a navigation state. That function skips states that bring no change, and
 * otherwise tells the ref, the caller's callback and the React state, in that order.
 */
import {type ReactNode, useCallback, useMemo, useRef, useState} from 'react';
import {CurrentReportIDContext} from '@/hooks/chat/useCurrentReportID';
import {Navigation, type RootState} from '@/libs/Navigation';

type CurrentReportIDContextProviderProps = {
    children: ReactNode;
    onSetCurrentReportID?: (reportID: string | undefined) => void;
};

/**
 * Without an `index` the last route counts. A route whose `params.screen` is "Settings_Profile"
 * gives true; missing params or no routes give false.
 */
function isOnSettings({routes, index = routes.length - 1}: RootState): boolean {
    const params: unknown = routes[index]?.params;
    const screen = typeof params === 'object' && params !== null && 'screen' in params ? params.screen : undefined;
    return typeof screen === 'string' && screen.includes('Settings_');
}

export function CurrentReportIDContextProvider({children, onSetCurrentReportID}: CurrentReportIDContextProviderProps) {
    const [currentReportID, setCurrentReportID] = useState<string | undefined>('');
    // Two states can arrive before the next render, and the second must know what the first one changed.
    const latestReportID = useRef<string | undefined>('');

    const updateCurrentReportID = useCallback(
        (state: RootState) => {
            // An empty string and undefined both mean no report, so moving from one to the other
            // changes nothing. Leaving report "5" for none does count, and passes on undefined.
            const reportID = Navigation.getTopmostReportId(state);
            // Whoever moves among the settings comes back to the same chat.
            if (isOnSettings(state) || reportID === latestReportID.current || (!reportID && !latestReportID.current)) {
                return;
            }
            latestReportID.current = reportID;
            onSetCurrentReportID?.(reportID);
            setCurrentReportID(reportID);
        },
        [onSetCurrentReportID],
    );

    const value = useMemo(() => ({currentReportID, updateCurrentReportID}), [currentReportID, updateCurrentReportID]);
    return <CurrentReportIDContext value={value}>{children}</CurrentReportIDContext>;
}
