/*
 * Owns the one InboxOrder of the provider, runs it from mount to unmount and feeds it the
 * language's comparison and the open report. The context carries the order object itself, which
 * stays the same throughout, so a change inside it does not reach consumers through the context
 * value.
 */
import {type ReactNode, useEffect, useLayoutEffect, useMemo, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useCurrentReportID} from '@/hooks/chat/useCurrentReportID';
import {SidebarOrderedReportsContext} from '@/hooks/chat/useSidebarOrderedReports';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {InboxOrder, noteFirstRows} from '@/libs/KorundDerived';
import {Performance} from '@/libs/services/telemetry';
import {logChangedDeps} from './logChangedDeps';

/** Keeps the inbox in order for as long as somebody is signed in, so that it is there at once when its tab is pressed. */
export function SidebarOrderedReportsContextProvider({children}: {children: ReactNode}) {
    const {localeCompare, preferredLocale} = useLocalize();
    const currentReportID = useCurrentReportID()?.currentReportID;
    // Built once, with the first comparison. Later ones arrive through setLocaleCompare in the
    // layout effect.
    const [order] = useState(() => new InboxOrder(localeCompare));
    const areReportsThere = useComputed(() => Korund.isLoaded(KORUNDKEYS.COLLECTION.REPORT), []);
    // Begins as true only if the reports are not loaded at mount. It turns false when loading has
    // finished and never goes back.
    const [isReadingReports, setIsReadingReports] = useState(!areReportsThere);

    // Noting works on the started order, so it is stopped first, in the reverse of the starting
    // order.
    useEffect(() => {
        Korund.load().then(() => setIsReadingReports(false));
        const stopOrdering = order.start();
        const stopNoting = noteFirstRows(order);
        return () => {
            stopNoting();
            stopOrdering();
        };
    }, [order]);

    const loggedInputs = useRef<Record<string, unknown>>(undefined);
    // A layout effect runs before the browser paints, so the order has the new language and report
    // by then.
    useLayoutEffect(() => {
        const start = performance.now();
        Performance.markStart(CONST.TIMING.GET_ORDERED_REPORT_IDS);
        order.setLocaleCompare(localeCompare);
        order.setCurrentReportID(currentReportID);
        Performance.markEnd(CONST.TIMING.GET_ORDERED_REPORT_IDS);
        const inputs = {currentReportID, preferredLocale};
        logChangedDeps('[SidebarOrderedReports] The inputs have changed', inputs, loggedInputs.current, performance.now() - start);
        loggedInputs.current = inputs;
    }, [order, localeCompare, currentReportID, preferredLocale]);

    // Without the memo each render of the provider would hand consumers a new object and render
    // them all again.
    const value = useMemo(() => ({order, currentReportID, isReadingReports}), [order, currentReportID, isReadingReports]);
    return <SidebarOrderedReportsContext value={value}>{children}</SidebarOrderedReportsContext>;
}
