import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, type EntryChanges, Korund, TrackedValue} from '@/korund';
import {
    type DisplayedReports,
    getFirstReportsInLHN,
    getMiniReport,
    getReportsToDisplayInLHN,
    type LocaleCompare,
    type MiniReport,
    sortReportsToDisplayInLHN,
    updateReportsToDisplayInLHN,
} from '@/libs/model/SidebarUtils';
import {getReport} from '@/libs/records/reports';
import {reportStates} from './reportAttributes';

const {REPORT} = KORUNDKEYS.COLLECTION;

const getState = (reportID: string) => reportStates.get(reportID);

/** The reports that have a row in the inbox whichever chat is open. Were that read here, opening a chat would have all of them computed again. */
export const inboxEntries = Korund.computeEach(REPORT, (report, reportID) => getMiniReport(report, getState(reportID)));

/** The order of the inbox. It follows the store from `start` on, and places only the reports that have changed anew. */
export class InboxOrder {
    private readonly displayed: DisplayedReports = {entries: new Map(), reportIDs: []};
    private readonly currentReportID = new TrackedValue<string | undefined>(undefined);
    /** The rules have run for all reports. Without a report they haven't: those are on their way, from the disk or from the server. */
    private isComplete = false;
    /** Another object after each change. The IDs are copied into it when somebody asks, so not while the inbox is out of sight. */
    private readonly published = new TrackedValue<{reportIDs?: readonly string[]} | undefined>(undefined);
    private wereKept: readonly MiniReport[] = [];

    /** The open chat may have a row only because it is open, and so may the chat that it hangs from. */
    private readonly kept = new Computation(() => {
        const current = getReport(this.currentReportID.get());
        const reports = [current, getReport(current?.parentReportID)].filter((report) => !!report);
        return getReportsToDisplayInLHN(reports, getState, current?.reportID);
    });

    private readonly firstRows = new Computation(() => getFirstReportsInLHN(getState));

    constructor(private localeCompare: LocaleCompare) {}

    /** For a computation. In a large account the first screen comes ahead of the rest. */
    getReportIDs(): readonly string[] {
        const published = this.published.get();
        if (published) {
            published.reportIDs ??= this.displayed.reportIDs.slice();
            return published.reportIDs;
        }
        const entries = new Map([...this.firstRows.get(), ...this.kept.get()].map((entry) => [entry.reportID, entry]));
        return sortReportsToDisplayInLHN(entries.values(), this.localeCompare);
    }

    setCurrentReportID(reportID: string | undefined): void {
        this.currentReportID.set(reportID);
    }

    setLocaleCompare(localeCompare: LocaleCompare): void {
        if (localeCompare !== this.localeCompare) {
            this.localeCompare = localeCompare;
            this.displayed.reportIDs = sortReportsToDisplayInLHN(this.displayed.entries.values(), localeCompare);
            this.publish();
        }
    }

    /** Returns what ends it. */
    start(): () => void {
        let stopWatching: (() => void) | undefined;
        const unsubscribe = inboxEntries.subscribe((changes) => {
            stopWatching ??= this.kept.watch(() => this.place(new Map()));
            this.isComplete = Korund.isLoaded(REPORT) && Korund.count(REPORT) > 0;
            this.place(changes);
        });
        return () => {
            unsubscribe();
            stopWatching?.();
            this.displayed.entries.clear();
            this.displayed.reportIDs = [];
            this.isComplete = false;
            this.publish();
        };
    }

    private place(entryChanges: EntryChanges<MiniReport>): void {
        const changes = new Map(entryChanges);
        const kept = this.kept.get();
        for (const {reportID} of this.wereKept) {
            changes.set(reportID, inboxEntries.get(reportID));
        }
        for (const entry of kept) {
            changes.set(entry.reportID, entry);
        }
        this.wereKept = kept;
        if (updateReportsToDisplayInLHN(this.displayed, changes, this.localeCompare) || !this.isComplete || !this.published.get()) {
            this.publish();
        }
    }

    private publish(): void {
        this.published.set(this.isComplete ? {} : undefined);
    }
}
