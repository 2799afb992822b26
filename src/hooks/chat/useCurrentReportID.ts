import {createContext, useContext} from 'react';
import type {RootState} from '@/libs/Navigation';

export type CurrentReportIDContextValue = {
    /** The report that the topmost report screen shows. */
    currentReportID: string | undefined;
    updateCurrentReportID: (state: RootState) => void;
};

export const CurrentReportIDContext = createContext<CurrentReportIDContextValue | null>(null);

/** Null outside the app's root. */
export function useCurrentReportID(): CurrentReportIDContextValue | null {
    return useContext(CurrentReportIDContext);
}
