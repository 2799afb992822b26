import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useArchivedReportsIdSet} from '@/hooks/chat/useArchivedReportsIdSet';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useSearchActions, useSearchState} from '@/hooks/search/useSearchContext';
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

/** A refresh asks again for no more than this. For those who have scrolled further it only asks whether anything has changed. */
const MOST_REFRESHED = 500;

/** Where the next page begins. The server also counts results that have no row here. */
const readPlace = (snapshot: SearchResultsSnapshot | undefined) => (snapshot?.search?.mark ? Number.parseInt(snapshot.search.mark, 10) : undefined);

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
    const [lastPlace, setLastPlace] = useState<number>();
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

    const askFor = async (query: SearchQueryJSON, offset?: number, limit?: number) => {
        if (!turn.current.isOpen) {
            return false;
        }
        const last = Korund.get(REPORT_NAVIGATION_LAST_SEARCH_QUERY);
        const answer = search(
            query.hash === hash ? {queryJSON, searchKey, shouldCalculateTotals, offset, prevReportsLength: offset, limit} : {queryJSON: query, offset},
        );
        // The reports tab returns to this search, and not to that of a group.
        if (last && query.hash !== hash) {
            saveLastSearchParams(last);
        }
        return (await answer) === CONST.JSON_CODE.SUCCESS;
    };

    const findPlace = (query: SearchQueryJSON) => readPlace(getSnapshot(query.hash)) ?? countStored(query);

    const askFromStart = async (query: SearchQueryJSON, wanted: number) => {
        let place: number | undefined;
        while ((await askFor(query, place)) && getSnapshot(query.hash)?.search.hasMoreResults) {
            const found = buildStored(query);
            // A page may hold nothing that has a row, such as deleted messages.
            if ((found.count >= wanted && found.rows.length > 0) || findPlace(query) === place) {
                return;
            }
            place = findPlace(query);
        }
    };

    /** One after the other, so that no page is added to results that are about to be replaced. */
    const inTurn = (task: () => Promise<unknown>) => {
        setTasks((number) => number + 1);
        const done = turn.current.last.then(task).then(() => {});
        turn.current.last = done.catch((error: unknown) => Log.warn('A search has failed', {error}));
        return turn.current.last.finally(() => setTasks((number) => number - 1));
    };

    /** Nobody tells a device of what others do to expenses that it has only found. At its end a list may also have grown. */
    const check = () => askFor(queryJSON, findPlace(queryJSON), getSnapshot(hash)?.search?.hasMoreResults ? 0 : undefined);

    const askForMore = async () => {
        const place = findPlace(queryJSON);
        if ((await askFor(queryJSON, place)) && findPlace(queryJSON) === place) {
            setLastPlace(place);
        }
    };

    const askAgain = useStableCallback(async (keepsPages: boolean) => {
        turn.current.isRefreshDue = false;
        setLastPlace(undefined);
        const before = getSnapshot(hash);
        const wanted = keepsPages && before?.search?.offset ? countStored(queryJSON) : 0;
        if (wanted > MOST_REFRESHED) {
            await check();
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

    const loadMore = useStableCallback(() => inTurn(askForMore));
    const recheck = useStableCallback(() => inTurn(check));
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

    const isFocused = useIsScreenFocused();
    const recheckAfterReturn = useEffectEvent(() => hasAsked && !isOffline && void recheck());
    useEffect(() => {
        if (isFocused) {
            recheckAfterReturn();
        }
    }, [isFocused]);

    const {setShouldRecheckResults} = useSearchActions();
    const shouldRecheck = useSearchState((state) => state.shouldRecheckResults);
    useEffect(() => {
        if (shouldRecheck) {
            setShouldRecheckResults(false);
            void recheck();
        }
    }, [shouldRecheck, setShouldRecheckResults, recheck]);

    return {
        rows,
        count,
        data,
        /** The server has said so since the page was opened, so the empty view may stay during a refresh. */
        isKnownEmpty: hasAsked && !!data && !stored?.errors,
        /** Not when the next page has brought nothing, whatever the server says. */
        hasMore: !!snapshot?.search?.hasMoreResults && (readPlace(snapshot) ?? count) !== lastPlace,
        /** An error that was stored with the results says nothing before they have been asked for again. */
        hasFailed: hasAsked && !!stored?.errors,
        isReadingDisk: status === 'loading',
        isBusy: tasks > 0 || (!hasAsked && !isOffline),
        refresh,
        loadMore,
        recheck,
        searchTransactions,
        /** The rows of this moment, for a handler that has waited. */
        readRows: useStableCallback(() => buildRows(queryJSON, getSnapshot(hash)?.data, settings).rows),
    };
}

export type SearchPages = ReturnType<typeof useSearchPages>;
