import {createContext, use, useEffect} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import type {InboxOrder} from '@/libs/KorundDerived';

export type SidebarOrderedReports = {
    /** A row reads its own report. */
    orderedReportIDs: readonly string[];
    /** The report that is open. */
    currentReportID: string | undefined;
    /** The reports are still on their way from the disk. */
    isReadingReports: boolean;
};

type ContextValue = Omit<SidebarOrderedReports, 'orderedReportIDs'> & {order?: InboxOrder};

export const SidebarOrderedReportsContext = createContext<ContextValue>({currentReportID: '', isReadingReports: false});

/** For the log: since when each consumer has been using the list. */
export const sidebarConsumers = new Map<string, number>();

/** The chats of the inbox, in their order. */
export function useSidebarOrderedReports(consumerName?: string): SidebarOrderedReports {
    useEffect(() => {
        if (!consumerName) {
            return;
        }
        sidebarConsumers.set(consumerName, performance.now());
        return () => void sidebarConsumers.delete(consumerName);
    }, [consumerName]);
    const {order, currentReportID, isReadingReports} = use(SidebarOrderedReportsContext);
    const orderedReportIDs = useComputed(() => order?.getReportIDs() ?? [], [order]);
    return {orderedReportIDs, currentReportID, isReadingReports};
}
