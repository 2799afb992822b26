import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useArchivedReportsIdSet} from '@/hooks/chat/useArchivedReportsIdSet';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {followStore, saveLastSearchParams, search} from '@/libs/actions/Search';
import {Log} from '@/libs/base/Log';
import {isSearchDataLoaded} from '@/libs/model/SearchUIUtils';
import type {SearchKey, SearchQueryJSON, SearchResultsSnapshot} from '@/types';
import {buildRows, getSnapshot} from './buildRows';

const {REPORT_NAVIGATION_LAST_SEARCH_QUERY} = KORUNDKEYS;

/** A refresh asks again for no more than this. Who has scrolled further gets the last page anew and keeps the rest. */
const MOST_REFRESHED = 500;

type PagesOptions = {queryJSON: SearchQueryJSON; searchKey?: SearchKey; shouldCalculateTotals: boolean; wasScrolled: boolean};

/** The results of a search, and all the asking for them: at first, after a time offline, for further pages and for the expenses of groups. */
export function useSearchPages({queryJSON, searchKey, shouldCalculateTotals, wasScrolled}: PagesOptions) {
    const {hash} = queryJSON;
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const {isOffline} = useNetwork();
    const archivedReportsIDList = useArchivedReportsIdSet();
    const [stored, {status}] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash));
    // A first page replaces all others. Until they are back the list shows what it had, or it would lose its place and its ticks.
    const [held, setHeld] = useState<SearchResultsSnapshot>();
    const [tasks, setTasks] = useState(0);
    const [hasAsked, setHasAsked] = useState(false);
    const [emptyPageAt, setEmptyPageAt] = useState<number>();
    const turn = useRef({last: Promise.resolve(), isRefreshDue: false, isOpen: true});

    const snapshot = held ?? stored;
    const data = isSearchDataLoaded(snapshot, queryJSON) ? snapshot?.data : undefined;
    const settings = useMemo(
        () => ({translate, localeCompare, formatPhoneNumber, searchKey, archivedReportsIDList}),
        [translate, localeCompare, formatPhoneNumber, searchKey, archivedReportsIDList],
    );
    const {rows, count} = useComputed(() => buildRows(queryJSON, data, settings), [queryJSON, data, settings]);

    const buildStored = (query: SearchQueryJSON) => buildRows(query, getSnapshot(query.hash)?.data, settings);
    const countStored = (query: SearchQueryJSON) => buildStored(query).count;

    const askFor = async (query: SearchQueryJSON, offset?: number) => {
        if (!turn.current.isOpen) {
            return false;
        }
        const last = Korund.get(REPORT_NAVIGATION_LAST_SEARCH_QUERY);
        const answer = search(
            query.hash === hash ? {queryJSON, searchKey, shouldCalculateTotals, offset, prevReportsLength: offset} : {queryJSON: query, offset},
        );
        // The reports tab returns to this search, and not to that of a group.
        if (last && query.hash !== hash) {
            saveLastSearchParams(last);
        }
        return (await answer) === CONST.JSON_CODE.SUCCESS;
    };

    const askFromStart = async (query: SearchQueryJSON, wanted: number) => {
        let offset = 0;
        while ((await askFor(query, offset || undefined)) && getSnapshot(query.hash)?.search.hasMoreResults) {
            const found = buildStored(query);
            // A page may hold nothing that has a row, such as deleted messages.
            if ((found.count >= wanted && found.rows.length > 0) || found.count <= offset) {
                return;
            }
            offset = found.count;
        }
    };

    /** One after the other, so that no page is added to results that are about to be replaced. */
    const inTurn = (task: () => Promise<unknown>) => {
        setTasks((number) => number + 1);
        const done = turn.current.last.then(task).then(() => {});
        turn.current.last = done.catch((error: unknown) => Log.warn('A search has failed', {error}));
        return turn.current.last.finally(() => setTasks((number) => number - 1));
    };

    const askAgain = useStableCallback(async (keepsPages: boolean) => {
        turn.current.isRefreshDue = false;
        setEmptyPageAt(undefined);
        const before = getSnapshot(hash);
        const wanted = keepsPages && before?.search?.offset ? countStored(queryJSON) : 0;
        if (wanted > MOST_REFRESHED) {
            await askFor(queryJSON, before?.search.offset);
        } else {
            setHeld(wanted > 0 ? before : undefined);
            await askFromStart(queryJSON, wanted);
        }
        setHeld(undefined);
        setHasAsked(true);
    });

    const refresh = useStableCallback((keepsPages: boolean = true) => {
        if (!turn.current.isRefreshDue) {
            turn.current.isRefreshDue = true;
            void inTurn(() => askAgain(keepsPages));
        }
    });

    const askForMore = async () => {
        const offset = countStored(queryJSON);
        if ((await askFor(queryJSON, offset)) && countStored(queryJSON) <= offset) {
            setEmptyPageAt(offset);
        }
    };
    const loadMore = useStableCallback(() => inTurn(askForMore));
    const searchTransactions = useStableCallback((query: SearchQueryJSON, wanted: number) =>
        inTurn(() => askFromStart(query, Math.max(wanted, countStored(query)))),
    );

    useEffect(() => {
        const current = turn.current;
        current.isOpen = true;
        followStore(hash);
        return () => {
            current.isOpen = false;
        };
    }, [hash]);

    const begin = useEffectEvent(() => refresh(hasAsked || wasScrolled));
    const hasRows = useEffectEvent(() => rows.length > 0);
    // biome-ignore lint/correctness/useExhaustiveDependencies: totals come only with a search that asks for them
    useEffect(() => {
        if (isOffline) {
            return;
        }
        // What is known is shown first.
        if (hasRows()) {
            return runAfterPaint(begin);
        }
        begin();
    }, [isOffline, shouldCalculateTotals, searchKey]);

    return {
        rows,
        count,
        data,
        /** The server has said so since the page was opened, so the empty view may stay during a refresh. */
        isKnownEmpty: hasAsked && !!data && !stored?.errors,
        /** Not when the next page has brought nothing, whatever the server says. */
        hasMore: !!snapshot?.search?.hasMoreResults && emptyPageAt !== count,
        /** An error that was stored with the results says nothing before they have been asked for again. */
        hasFailed: hasAsked && !!stored?.errors,
        isReadingDisk: status === 'loading',
        isBusy: tasks > 0 || (!hasAsked && !isOffline),
        refresh,
        loadMore,
        searchTransactions,
        /** The rows of this moment, for a handler that has waited. */
        readRows: useStableCallback(() => buildRows(queryJSON, getSnapshot(hash)?.data, settings).rows),
    };
}

export type SearchPages = ReturnType<typeof useSearchPages>;
