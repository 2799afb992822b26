import {READ_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {isReportEntry, isTransactionEntry} from '@/libs/model/SearchUIUtils';
import {makeRequestWithSideEffects, waitForWrites} from '@/libs/network/API';
import {watchSession} from '@/libs/network/sessionGuard';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ApiResponse, Errors, LastSearchParams, SearchKey, SearchQueryJSON, SearchResultsSnapshot} from '@/types';
import {followStore} from './followStore';

const {COLLECTION, REPORT_NAVIGATION_LAST_SEARCH_QUERY} = KORUNDKEYS;

/** One entry for each request under way. */
const runningHashes: number[] = [];

/** What to give `search` as `isLoading`. The stored flag would stay for good when the app is closed during a search. */
export function isSearchRunning(hash: number): boolean {
    return runningHashes.includes(hash);
}

function emptyResults(hash: number): KorundUpdate[] {
    const key = memberKey(COLLECTION.SNAPSHOT, hash);
    return [mergeUpdate(key, {data: null}), mergeUpdate(key, {data: {}})];
}

export function getKorundLoadingData(hash: number, queryJSON?: SearchQueryJSON, offset?: number, isOffline = false, isSearch = false) {
    const key = memberKey(COLLECTION.SNAPSHOT, hash);
    const markLoading = (isLoading: boolean) => (isSearch ? {isLoading} : {});
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    // Pages that have come stay when the next one fails.
    const emptying = isOffline || offset ? [] : emptyResults(hash);
    const lists: Record<'optimisticData' | 'finallyData' | 'failureData', KorundUpdate[]> = {
        optimisticData: [mergeUpdate(key, {search: {...markLoading(true), ...(!!offset && {offset})}}), mergeUpdate(key, {errors: null})],
        finallyData: [mergeUpdate(key, {search: markLoading(false)})],
        failureData: [...emptying, mergeUpdate(key, {search: {status: queryJSON?.status, type: queryJSON?.type, ...markLoading(false)}, errors})],
    };
    return lists;
}

export function saveLastSearchParams(parameters: LastSearchParams): void {
    Korund.set(REPORT_NAVIGATION_LAST_SEARCH_QUERY, parameters);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearLastSearchParams(): void {
    Korund.set(REPORT_NAVIGATION_LAST_SEARCH_QUERY, {});
}

type SearchOptions = {
    queryJSON: SearchQueryJSON;
    searchKey?: SearchKey;
    /** How many results to skip. Without it the answer replaces all pages that have come. */
    offset?: number;
    /** 0 asks only whether the results that have come still hold, and brings them anew when they don't. */
    limit?: number;
    shouldCalculateTotals?: boolean;
    /** How many reports are listed already. */
    prevReportsLength?: number;
    isOffline?: boolean;
    isLoading?: boolean;
};

function rememberAnswer({queryJSON, offset, prevReportsLength}: SearchOptions, {korundData}: ApiResponse): void {
    // The first entry of the answer is the snapshot.
    const {search: found, data = {}} = (korundData?.[0]?.value ?? {}) as Partial<SearchResultsSnapshot>;
    const isFirstPage = !found?.offset;
    const previousLengthOfResults = isFirstPage ? Object.keys(data).filter(isReportEntry).length : prevReportsLength;
    const isStillLast = Korund.get(REPORT_NAVIGATION_LAST_SEARCH_QUERY)?.queryJSON?.hash === queryJSON.hash;
    if (isStillLast && previousLengthOfResults !== undefined) {
        saveLastSearchParams({queryJSON, offset, hasMoreResults: !!found?.hasMoreResults, previousLengthOfResults, allowPostSearchRecount: isFirstPage});
    }
}

/** What each first page under way will put back, by the keys of the records. */
const keptRefusals = new Set<Map<string, {errors: Errors}>>();

/** Of a record whose error has been closed, or whose step is tried again. */
export function forgetRefusal(recordKey: string): void {
    for (const refusals of keptRefusals) {
        refusals.delete(recordKey);
    }
}

/** Why steps were refused is known only here, and must outlast a new first page. Gives what puts it back on the records that are still found. */
function keepRefusals(hash: number): (isSameSession: boolean) => void {
    const key = memberKey(COLLECTION.SNAPSHOT, hash);
    const refusals = new Map(
        Object.entries(Korund.get(key)?.data ?? {}).flatMap(([name, record]) =>
            (isReportEntry(name) || isTransactionEntry(name)) && typeof record === 'object' && record && 'errors' in record && record.errors
                ? [[name, {errors: record.errors as Errors}] as const]
                : [],
        ),
    );
    keptRefusals.add(refusals);
    return (isSameSession) => {
        keptRefusals.delete(refusals);
        const stillFound = isSameSession ? [...refusals].filter(([name]) => Korund.get(key)?.data?.[name]) : [];
        if (stillFound.length > 0) {
            Korund.merge(key, {data: Object.fromEntries(stillFound)});
        }
    };
}

async function ask(options: SearchOptions): Promise<number | undefined> {
    const {queryJSON, searchKey, offset, limit, shouldCalculateTotals = false, isOffline} = options;
    const {flatFilters, filters = null, hash, ...query} = queryJSON;
    const isSameSession = watchSession();
    await waitForWrites(READ_COMMANDS.SEARCH);
    if (!isSameSession()) {
        return undefined;
    }
    const known = Korund.get(memberKey(COLLECTION.SNAPSHOT, hash))?.search?.mark;
    const mark = known?.startsWith(`${offset}-`) ? known : undefined;
    const jsonQuery = JSON.stringify({...query, hash, filters, searchKey, offset, limit, mark, shouldCalculateTotals});
    const restoreRefusals = keepRefusals(hash);
    // What was found before stays when no answer comes: the connection may have gone without the app knowing yet.
    const korundData = getKorundLoadingData(hash, queryJSON, offset, true, true);
    const response = await makeRequestWithSideEffects(READ_COMMANDS.SEARCH, {hash, jsonQuery}, korundData).catch((): ApiResponse => ({}));
    if (!isSameSession()) {
        restoreRefusals(false);
        return undefined;
    }
    if (response.jsonCode !== undefined && response.jsonCode !== CONST.JSON_CODE.SUCCESS && !isOffline && !offset) {
        Korund.update(emptyResults(hash));
    }
    restoreRefusals(true);
    rememberAnswer(options, response);
    return response.jsonCode === undefined ? undefined : Number(response.jsonCode);
}

/** Asks for one page of results, after all that has been written before. They reach the store under the query's hash. Gives the answer's code. */
export function search(options: SearchOptions): Promise<number | undefined> | undefined {
    const {queryJSON, offset, isLoading} = options;
    if (isLoading) {
        return undefined;
    }
    followStore(queryJSON.hash);
    saveLastSearchParams({queryJSON, offset, allowPostSearchRecount: false});
    runningHashes.push(queryJSON.hash);
    return ask(options).finally(() => runningHashes.splice(runningHashes.indexOf(queryJSON.hash), 1));
}
