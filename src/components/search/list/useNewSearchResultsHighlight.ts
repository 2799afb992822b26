/*
 * Watches the store for changes that may alter the results of a search, asks for a refresh when
 * one is seen, and returns for a short while the IDs to highlight. Store callbacks record what has
 * arrived and mark the results as stale. One effect turns that mark into a single refresh once the
 * screen is focused and online, and another compares the listed rows with what arrived. An ID is
 * highlighted if it both came through the store and was not listed before, so rows from further
 * pages stay plain.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {CollectionKey} from '@/korund';
import {isEqual, Korund} from '@/korund';
import {isInvoiceReport, isMoneyRequestReport, isTaskReport} from '@/libs/model/ReportUtils';
import {isTransactionGroupListItemType} from '@/libs/model/SearchUIUtils';
import type {Maybe, Report, SearchListItem, SearchQueryJSON, Transaction} from '@/types';
import type {SearchPages} from './useSearchPages';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;
const {CHAT, TASK} = CONST.SEARCH.DATA_TYPES;
const HIGHLIGHT_MS = 3000;
const NONE: ReadonlySet<string> = new Set();

/** What somebody reads or writes in a report, and what waits for an answer, moves no row. */
const UNSEARCHED_FIELDS: ReadonlySet<string> = new Set([
    ...CONST.OFFLINE_MARKS,
    ...['lastActionType', 'lastActorAccountID', 'lastMentionedTime', 'lastMessageHtml', 'lastMessageText', 'lastReadSequenceNumber', 'lastReadTime'],
    ...['hasOutstandingChildRequest', 'lastVisibleActionCreated', 'lastVisibleActionLastModified', 'nextStep', 'participants', 'permissions'],
]);

/**
 * Only the fields of the stored record are compared, so extra fields in the found one do not count
 * as a difference. A new lastReadTime alone leaves them alike, while a changed amount does not.
 */
const isFoundAlike = (found: Readonly<Record<string, unknown>>, record: Report | Transaction) =>
    Object.entries(record).every(([field, value]) => UNSEARCHED_FIELDS.has(field) || isEqual(found[field], value));

/** The expenses or messages that a row is or holds. */
export function listResultIDs(row: SearchListItem): string[] {
    return isTransactionGroupListItemType(row) ? row.transactions.map(({transactionID}) => transactionID) : [row.keyForList];
}

type HighlightOptions = Pick<SearchPages, 'rows' | 'data' | 'refresh'> & {queryJSON: SearchQueryJSON; hasTotals: boolean};

/** Searches again when the store changes in a way that only the server can judge, and gives the IDs of the results that have come of it. */
export function useNewSearchResultsHighlight({queryJSON: {type, groupBy}, rows, data, hasTotals, refresh}: HighlightOptions): ReadonlySet<string> {
    const isFocused = useIsScreenFocused();
    const {isOffline} = useNetwork();
    const [isStale, setIsStale] = useState(false);
    const [newIDs, setNewIDs] = useState(NONE);
    // This object is changed in place and never replaced, so noting an ID draws nothing again. Its
    // sets only grow, which is why an ID counts as new no more than once while the hook is
    // mounted.
    const [seen] = useState(() => ({arrived: new Set<string>(), listed: new Set<string>(), hasListed: false}));

    /** A change to what is listed shows by itself, but its place, and whether it is still found, only the server knows. A refusal changes nothing. */
    const noteRecord = useStableCallback((record: Maybe<Report | Transaction>, key: string) => {
        const found = data?.[key];
        // A record with errors never marks the results as stale, and a removed one does. Otherwise
        // it takes totals or groups, which any change may alter, a record that is not among the
        // results, a pending action or a differing field.
        if (!record?.errors && (!record || hasTotals || !!groupBy || !isRecord(found) || !!record.pendingAction || !isFoundAlike(found, record))) {
            setIsStale(true);
        }
    });

    useEffect(() => {
        // Values already stored are not reported on connecting. If they were, everything on the
        // device would count as arrived and the results would be stale at once.
        const watch = <Value>(key: CollectionKey<Value>, callback: (value: Maybe<Value>, key: string) => void) =>
            Korund.connect({key, initWithStoredValues: false, callback});
        const watchMessages = () =>
            watch(REPORT_ACTIONS, (actions) => {
                for (const id of Object.keys(actions ?? {})) {
                    seen.arrived.add(id);
                }
                setIsStale(true);
            });
        const watchExpenses = () =>
            watch(TRANSACTION, (expense, key) => {
                // The prefix is cut off because rows are listed by bare transaction ID, while
                // noteRecord needs the full key to look the record up in data.
                seen.arrived.add(key.slice(TRANSACTION.length));
                noteRecord(expense, key);
            });
        const isOfKind = (report: Maybe<Report>) => (type === TASK ? isTaskReport(report) : isMoneyRequestReport(report) || isInvoiceReport(report));
        const watchReports = () => watch(REPORT, (report, key) => isOfKind(report) && noteRecord(report, key));
        // Messages are watched alone for a chat search and reports alone for a task search. Other
        // searches watch both reports and expenses.
        const connections = type === CHAT ? [watchMessages()] : [watchReports(), ...(type === TASK ? [] : [watchExpenses()])];
        return () => {
            for (const connection of connections) {
                Korund.disconnect(connection);
            }
        };
    }, [type, seen, noteRecord]);

    useEffect(() => {
        // The mark is kept while the screen is out of focus or offline, so any number of changes
        // in that time lead to one refresh on return.
        if (!isStale || !isFocused || isOffline) {
            return;
        }
        return runAfterInteractions(() => {
            // Cleared before asking, so that a change arriving while the search is under way marks
            // the results again.
            setIsStale(false);
            refresh();
        });
    }, [isStale, isFocused, isOffline, refresh]);

    useEffect(() => {
        // Rows that come while the screen is out of focus are not noted as listed yet, so their
        // highlight waits until somebody can see it.
        if (!data || !isFocused) {
            return;
        }
        const added = rows.flatMap(listResultIDs).filter((id) => !seen.listed.has(id));
        // The first listing highlights nothing. Later, with 1 and 2 listed and 3 arrived, rows 1
        // to 4 add 3 and 4 but only 3 is fresh, as 4 was merely loaded.
        const fresh = seen.hasListed ? added.filter((id) => seen.arrived.has(id)) : [];
        seen.hasListed = true;
        for (const id of added) {
            seen.listed.add(id);
        }
        if (fresh.length > 0) {
            setNewIDs(new Set(fresh));
        }
    }, [rows, data, isFocused, seen]);

    useEffect(() => {
        // NONE is recognised by identity, so no timer runs while nothing is highlighted. A newer
        // set replaces the old one and gets the full time.
        const timer = newIDs === NONE ? undefined : setTimeout(() => setNewIDs(NONE), HIGHLIGHT_MS);
        return () => clearTimeout(timer);
    }, [newIDs]);

    return newIDs;
}
