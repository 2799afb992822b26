import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {ReportAction} from '@/types';

/** What the screens of a report can hear of, by the start of the event's name. The report's ID ends it. */
type ReportEvents = {
    /** The new time of the last reading. */
    readNewestAction_: string;
    unreadAction_: string;
    /** The ID of the action. */
    deletedReportAction_: string;
    /** The ID of an action whose editor should be in sight. */
    editReportAction_: string;
    /** The listener saves what it still holds, such as typed text, and then calls back. */
    switchToPreExistingReport_: {preexistingReportID: string; callback: () => void};
    newAction_: {isFromCurrentUser: boolean; reportAction?: ReportAction};
};

type Listeners = {[Name in keyof ReportEvents]: Map<string, Set<(payload: ReportEvents[Name]) => void>>};

const listeners: Listeners = {
    readNewestAction_: new Map(),
    unreadAction_: new Map(),
    deletedReportAction_: new Map(),
    editReportAction_: new Map(),
    switchToPreExistingReport_: new Map(),
    newAction_: new Map(),
};

/** Returns what ends the listening. */
export function subscribeToReportEvent<Name extends keyof ReportEvents>(
    name: Name,
    reportID: string,
    listener: (payload: ReportEvents[Name]) => void,
): () => void {
    const byReport: Listeners[Name] = listeners[name];
    const ofReport = byReport.get(reportID) ?? new Set();
    byReport.set(reportID, ofReport.add(listener));
    return () => {
        if (ofReport.delete(listener) && ofReport.size === 0) {
            byReport.delete(reportID);
        }
    };
}

/** Tells whether anybody has listened. */
export function emitReportEvent<Name extends keyof ReportEvents>(name: Name, reportID: string, payload: ReportEvents[Name]): boolean {
    const byReport: Listeners[Name] = listeners[name];
    const ofReport = [...(byReport.get(reportID) ?? [])];
    for (const listener of ofReport) {
        listener(payload);
    }
    return ofReport.length > 0;
}

/** Returns what ends the listening. */
export function subscribeToNewActionEvent(reportID: string, callback: (isFromCurrentUser: boolean, reportAction?: ReportAction) => void): () => void {
    return subscribeToReportEvent('newAction_', reportID, ({isFromCurrentUser, reportAction}) => callback(isFromCurrentUser, reportAction));
}

/** Tells the screens of a report that an action has been added to it. */
export function notifyNewAction(reportID: string | undefined, accountID: number | undefined, reportAction?: ReportAction): void {
    if (reportID) {
        emitReportEvent('newAction_', reportID, {isFromCurrentUser: accountID === getCurrentUserAccountID(), reportAction});
    }
}
