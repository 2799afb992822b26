import {CONST} from '@/CONST';
import {type CollectionKey, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {mergeValues} from '@/korund/merge';
import {Log} from '@/libs/base/Log';
import {mergeAndSortContinuousPages} from '@/libs/records/PaginationUtils';
import {readOnce} from '@/libs/records/readOnce';
import type {ApiRequest, ApiResponse, Page, Pages} from '@/types';
import type {Middleware} from '../Request';

export type PaginationConfig<Items extends Record<string, unknown>, Item> = {
    initialCommand: string;
    previousCommand: string;
    nextCommand: string;
    /** Holds the items of each resource, by their IDs. */
    resourceCollectionKey: CollectionKey<Items>;
    /** Holds which stretches of each resource have been loaded. */
    pageCollectionKey: CollectionKey<Pages>;
    sortItems: (items: Items, resourceID: string) => Item[];
    getItemID: (item: Item) => string;
};

/** The change of the page list that an answer brings, if it brings any items. */
type BuildPages = (request: ApiRequest & {resourceID: string}, response: ApiResponse) => Promise<KorundUpdate | undefined>;

const buildersByCommand = new Map<string, BuildPages>();

function addEnds(page: Page, response: ApiResponse, isInitialWithoutCursor: boolean): Page {
    const reachesStart = response.hasNewerActions === false || isInitialWithoutCursor;
    const reachesEnd = response.hasOlderActions === false || response.hasOlderActions === null;
    return [...(reachesStart ? [CONST.PAGINATION_START_ID] : []), ...page, ...(reachesEnd ? [CONST.PAGINATION_END_ID] : [])];
}

/** Makes the answers to three commands count as pages of one list. */
export function registerPaginationConfig<Items extends Record<string, unknown>, Item>(config: PaginationConfig<Items, Item>): void {
    const {initialCommand, previousCommand, nextCommand, resourceCollectionKey, pageCollectionKey, sortItems, getItemID} = config;

    const createBuilder =
        (isInitial: boolean): BuildPages =>
        async ({command, resourceID, cursorID}, response) => {
            const resourceKey = memberKey(resourceCollectionKey, resourceID);
            const pageKey = memberKey(pageCollectionKey, resourceID);
            // The key says what the value is.
            const pageItems = (response.korundData?.find(({key}) => key === resourceKey)?.value ?? {}) as Items;
            const sortedPageItems = sortItems(pageItems, resourceID);
            if (!sortedPageItems.length) {
                Log.hmmm(`[Pagination] Did not receive any items in the response to ${command}`);
                return undefined;
            }
            const newPage = addEnds(sortedPageItems.map(getItemID), response, isInitial && !cursorID);

            const [storedItems, storedPages] = await Promise.all([readOnce(resourceKey), readOnce(pageKey)]);
            const items = sortItems(mergeValues(storedItems ?? {}, pageItems) as Items, resourceID);
            return setUpdate(pageKey, mergeAndSortContinuousPages(items, [...(storedPages ?? []), newPage], getItemID));
        };

    buildersByCommand.set(initialCommand, createBuilder(true));
    buildersByCommand.set(previousCommand, createBuilder(false));
    buildersByCommand.set(nextCommand, createBuilder(false));
}

/** Notes which stretch of a long list an answer has brought, so that a screen can tell where items are missing. */
export const Pagination: Middleware = async (responsePromise, request) => {
    const buildPages = buildersByCommand.get(request.command);
    const {resourceID} = request;
    const response = await responsePromise;
    if (!buildPages || !request.isPaginated || !resourceID || !response?.korundData) {
        return response;
    }
    const pages = await buildPages({...request, resourceID}, response);
    return pages ? {...response, korundData: [...response.korundData, pages]} : response;
};
