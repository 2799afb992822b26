import {CONST} from '@/CONST';
import type {Page, Pages} from '@/types';

/** A loaded part of a list, by the places of its ends in the whole list. */
type Stretch = {
    first: number;
    last: number;
    /** Nothing lies before it, or after it, on the server either. */
    reachesStart: boolean;
    reachesEnd: boolean;
};

export type ContinuousChain<Item> = {
    data: Item[];
    /** Items after the chain can be loaded: older ones, in a chat. */
    hasNextPage: boolean;
    /** Items before the chain can be loaded. */
    hasPreviousPage: boolean;
    /** The anchor's own item, when there is an anchor. */
    resourceItem: {index: number; item: Item} | undefined;
};

type GetItemID<Item> = (item: Item) => string;

function getPositions<Item>(sortedItems: readonly Item[], getItemID: GetItemID<Item>): Map<string, number> {
    return new Map(sortedItems.map((item, index) => [getItemID(item), index]));
}

/** Items that have gone since the page was loaded don't count; a page without any others is none. */
function toStretch(page: Page, positions: ReadonlyMap<string, number>): Stretch | undefined {
    const places = page.flatMap((itemID) => positions.get(itemID) ?? []);
    if (!places.length) {
        return undefined;
    }
    return {
        first: places.reduce((a, b) => Math.min(a, b)),
        last: places.reduce((a, b) => Math.max(a, b)),
        reachesStart: page[0] === CONST.PAGINATION_START_ID,
        reachesEnd: page.at(-1) === CONST.PAGINATION_END_ID,
    };
}

/** Joins pages that share items, in the order of the list. Pages that only touch may have missed what lay between them. */
function findStretches(pages: Pages, positions: ReadonlyMap<string, number>): Stretch[] {
    const stretches: Stretch[] = [];
    for (const stretch of pages.flatMap((page) => toStretch(page, positions) ?? []).sort((a, b) => a.first - b.first)) {
        const previous = stretches.at(-1);
        if (previous && stretch.first <= previous.last) {
            previous.reachesStart ||= stretch.reachesStart;
            previous.reachesEnd ||= stretch.reachesEnd;
            previous.last = Math.max(previous.last, stretch.last);
        } else {
            stretches.push(stretch);
        }
    }
    // A page that once reached the start does so no longer when newer items have been loaded apart from it.
    return stretches.map((stretch, index) => ({
        ...stretch,
        reachesStart: stretch.reachesStart && index === 0,
        reachesEnd: stretch.reachesEnd && index === stretches.length - 1,
    }));
}

/** The loaded pages of a list, with those joined that hang together. Their items are in the order of the list. */
export function mergeAndSortContinuousPages<Item>(sortedItems: readonly Item[], pages: Pages, getItemID: GetItemID<Item>): Pages {
    return findStretches(pages, getPositions(sortedItems, getItemID)).map(({first, last, reachesStart, reachesEnd}) => [
        ...(reachesStart ? [CONST.PAGINATION_START_ID] : []),
        ...sortedItems.slice(first, last + 1).map(getItemID),
        ...(reachesEnd ? [CONST.PAGINATION_END_ID] : []),
    ]);
}

/**
 * The part of a list that can be shown without a hole: the one around the anchor, or else the first.
 *
 * Items that lie in no page were made on this device or pushed by the server since. They belong to the page that reaches the start,
 * or the end, of the list. While there are no pages at all, the whole list counts as one.
 */
export function getContinuousChain<Item>(sortedItems: readonly Item[], pages: Pages, getItemID: GetItemID<Item>, anchorID?: string): ContinuousChain<Item> {
    const positions = getPositions(sortedItems, getItemID);
    const index = anchorID ? positions.get(anchorID) : undefined;
    const item = index === undefined ? undefined : sortedItems[index];
    const resourceItem = index === undefined || item === undefined ? undefined : {index, item};
    if (anchorID && !resourceItem) {
        return {data: [], hasNextPage: false, hasPreviousPage: false, resourceItem};
    }

    const stretches = findStretches(pages, positions).map((stretch) => ({
        ...stretch,
        first: stretch.reachesStart ? 0 : stretch.first,
        last: stretch.reachesEnd ? sortedItems.length - 1 : stretch.last,
    }));
    if (!stretches.length) {
        return {data: [...sortedItems], hasNextPage: false, hasPreviousPage: false, resourceItem};
    }
    const chain = resourceItem ? stretches.find(({first, last}) => first <= resourceItem.index && resourceItem.index <= last) : stretches[0];
    if (!chain) {
        return {data: resourceItem ? [resourceItem.item] : [], hasNextPage: true, hasPreviousPage: true, resourceItem};
    }
    return {data: sortedItems.slice(chain.first, chain.last + 1), hasNextPage: !chain.reachesEnd, hasPreviousPage: !chain.reachesStart, resourceItem};
}
