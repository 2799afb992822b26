import {getDerivedReportName} from '@/libs/records/reportAttributes';
import type {BrickRoadIndicator, ValueOf} from '@/types';

/** The groups of the inbox, in the order in which they follow each other. */
export const LHN_CATEGORY = {PINNED_AND_GBR: 0, ERROR: 1, DRAFT: 2, NON_ARCHIVED: 3, ARCHIVED: 4} as const;

export type LHNCategory = ValueOf<typeof LHN_CATEGORY>;

/** What the inbox keeps of each of its reports. */
export type MiniReport = {
    reportID: string;
    category: LHNCategory;
    /** Empty where the report stands by its name. */
    lastVisibleActionCreated: string;
    /** Missing where the report stands by its time. */
    displayName?: string;
    brickRoadStatus?: BrickRoadIndicator;
};

export type LocaleCompare = (left: string, right: string) => number;

/** Of reports that stand by time, only those of the very same moment need a name. An entry keeps the one that it was placed by, so it is found again. */
const tieBreakers = new WeakMap<MiniReport, string>();

function getName(entry: MiniReport): string {
    let name = entry.displayName ?? tieBreakers.get(entry);
    if (name === undefined) {
        name = entry.category === LHN_CATEGORY.ARCHIVED ? '' : (getDerivedReportName(entry.reportID) ?? '');
        tieBreakers.set(entry, name);
    }
    return name;
}

/** Inside a category. No two reports are equal, so each has one place, however the list came about. */
function compareEntries(left: MiniReport, right: MiniReport, localeCompare: LocaleCompare): number {
    if (left.lastVisibleActionCreated !== right.lastVisibleActionCreated) {
        return left.lastVisibleActionCreated > right.lastVisibleActionCreated ? -1 : 1;
    }
    if (left.reportID === right.reportID) {
        return 0;
    }
    return localeCompare(getName(left), getName(right)) || (left.reportID < right.reportID ? -1 : 1);
}

/** One list for each category, in their order. */
export function categorizeReportsForLHN(entries: Iterable<MiniReport>): MiniReport[][] {
    const categories = Object.values(LHN_CATEGORY).map((): MiniReport[] => []);
    for (const entry of entries) {
        categories[entry.category]?.push(entry);
    }
    return categories;
}

/** In place: the newest first, then by name. */
export function sortCategorizedReports(categories: MiniReport[][], localeCompare: LocaleCompare): MiniReport[][] {
    return categories.map((entries) => entries.sort((left, right) => compareEntries(left, right, localeCompare)));
}

export function combineReportCategories(categories: readonly MiniReport[][]): string[] {
    const reportIDs: string[] = [];
    for (const entries of categories) {
        for (const {reportID} of entries) {
            reportIDs.push(reportID);
        }
    }
    return reportIDs;
}

export function sortReportsToDisplayInLHN(entries: Iterable<MiniReport>, localeCompare: LocaleCompare): string[] {
    return combineReportCategories(sortCategorizedReports(categorizeReportsForLHN(entries), localeCompare));
}

/** The inbox's reports: their entries, and their IDs in order. */
export type DisplayedReports = {entries: Map<string, MiniReport>; reportIDs: string[]};

/** From so many changes on, sorting everything is quicker than placing each. */
const MOST_SINGLE_PLACINGS = 100;

/** Where an entry stands, or would stand. */
function findPlace({entries, reportIDs}: DisplayedReports, entry: MiniReport, localeCompare: LocaleCompare): number {
    let low = 0;
    let high = reportIDs.length;
    while (low < high) {
        const middle = (low + high) >>> 1;
        const other = entries.get(reportIDs[middle] ?? '');
        if (other && (other.category - entry.category || compareEntries(other, entry, localeCompare)) < 0) {
            low = middle + 1;
        } else {
            high = middle;
        }
    }
    return low;
}

/** Places the reports that have changed anew, in the record that it is given. One without an entry leaves. Tells whether the order may be another now. */
export function updateReportsToDisplayInLHN(
    displayed: DisplayedReports,
    changes: ReadonlyMap<string, MiniReport | undefined>,
    localeCompare: LocaleCompare,
): boolean {
    const {entries, reportIDs} = displayed;
    const isSortedAnew = changes.size > MOST_SINGLE_PLACINGS;
    let hasMoved = isSortedAnew;
    for (const [reportID, entry] of changes) {
        const old = entries.get(reportID);
        if (!isSortedAnew && entry !== old) {
            const from = old ? findPlace(displayed, old, localeCompare) : -1;
            if (old) {
                reportIDs.splice(from, 1);
            }
            const to = entry ? findPlace(displayed, entry, localeCompare) : -1;
            if (entry) {
                reportIDs.splice(to, 0, reportID);
            }
            hasMoved ||= from !== to;
        }
        if (entry) {
            entries.set(reportID, entry);
        } else {
            entries.delete(reportID);
        }
    }
    if (isSortedAnew) {
        displayed.reportIDs = sortReportsToDisplayInLHN(entries.values(), localeCompare);
    }
    return hasMoved;
}
