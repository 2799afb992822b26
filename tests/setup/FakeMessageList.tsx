/*
 * Works out by arithmetic where a list of messages stands: rows are 50 high and ten fit in sight.
 * The component draws its rows and, after each render, gives their keys to its `Scroller`, which
 * keeps or moves the place. On mounting it puts that `Scroller` into `shown`, through which tests
 * scroll and ask for the rows in sight. So a list must be mounted first, and of several the one
 * mounted last counts.
 */
import type {LegendListState} from '@legendapp/list/react-native';
import {act, Fragment, type ReactElement, type Ref, useEffect, useImperativeHandle, useLayoutEffect, useState} from 'react';

const ROW_HEIGHT = 50;
const ROWS_IN_SIGHT = 10;
const HEIGHT = ROWS_IN_SIGHT * ROW_HEIGHT;
/** So long the list looks for the place where it opens. */
const MEASURING_MS = 10;

/** What a list of messages does with its place, for rows of one height: it has no layout, so tests without a browser can scroll it. */
class Scroller {
    keys: readonly string[] = [];
    scroll = 0;
    /**
     * Changes only in `moveTo`. `take` leaves it alone, so a list that stood at its end still
     * counts as following after new rows have come.
     */
    isFollowingEnd = false;
    hasLoaded = false;
    /** Drawn once since it has loaded. Rows that change before cost it its place. */
    isPlaced = false;
    onScroll: () => void = () => {};

    /**
     * Twelve rows are 600 high and give 100. Ten or fewer give 0, and such a list can't scroll.
     */
    get lowest(): number {
        return Math.max(0, this.keys.length * ROW_HEIGHT - HEIGHT);
    }

    get start(): number {
        return Math.floor(this.scroll / ROW_HEIGHT);
    }

    /**
     * The last row in sight, itself included, even if only partly seen: at 75 with enough rows,
     * `start` is 1 and this is 11. Without rows it is -1, which makes the slices empty.
     */
    get end(): number {
        return Math.min(this.keys.length, Math.ceil((this.scroll + HEIGHT) / ROW_HEIGHT)) - 1;
    }

    moveTo(scroll: number): void {
        this.scroll = Math.min(this.lowest, Math.max(0, scroll));
        this.isFollowingEnd = this.scroll === this.lowest;
    }

    /** The topmost row in sight that is still there stays where it is. */
    take(keys: readonly string[]): void {
        // Needs the old keys, so it comes before they are replaced. At 100 the topmost row is
        // number 2; if two rows arrive above, it becomes number 4 and the place moves to 200. If
        // that row is gone, the next one kept is the anchor, and with none left the place is only
        // clamped.
        const anchors = this.keys.slice(this.start, this.end + 1);
        const kept = anchors.findIndex((key) => keys.includes(key));
        const shift = (keys.indexOf(anchors[kept] ?? '') - this.start - kept) * ROW_HEIGHT;
        this.keys = keys;
        this.scroll = Math.min(this.lowest, Math.max(0, this.scroll + (kept < 0 ? 0 : shift)));
    }

    getState(): Pick<LegendListState, 'scroll' | 'distanceFromEnd' | 'start' | 'end' | 'isFollowingEnd' | 'isNearStart' | 'isNearEnd'> {
        const {scroll, start, end, isFollowingEnd} = this;
        const distanceFromEnd = this.lowest - scroll;
        return {scroll, distanceFromEnd, start, end, isFollowingEnd, isNearStart: scroll < 1.5 * HEIGHT, isNearEnd: distanceFromEnd < HEIGHT};
    }
}

let shown = new Scroller();

/** The keys of the rows in sight, the topmost first. */
export const getRowsInSight = (): readonly string[] => shown.keys.slice(shown.start, shown.end + 1);

/** Somebody scrolls by so many rows, downwards. */
export async function scrollBy(rows: number): Promise<void> {
    await act(async () => {
        shown.moveTo(shown.scroll + rows * ROW_HEIGHT);
        shown.onScroll();
    });
}

type RowPlace = {viewOffset?: number; viewPosition?: number};

type FakeProps<Item> = {
    ref: Ref<object>;
    data: readonly Item[];
    keyExtractor: (item: Item) => string;
    renderItem: (row: {item: Item; index: number}) => ReactElement;
    initialScrollIndex?: RowPlace & {index: number};
    initialScrollAtEnd?: boolean;
    maintainScrollAtEnd: object | false;
    onScroll: (event: object) => void;
    onLoad: () => void;
};

/** Stands in for `LegendList`. */
export function FakeMessageList<Item>({ref, data, keyExtractor, renderItem, ...props}: FakeProps<Item>) {
    const {initialScrollIndex, initialScrollAtEnd, maintainScrollAtEnd, onScroll, onLoad} = props;
    const [scroller] = useState(() => new Scroller());
    // A `viewPosition` of 0 puts the row at the top and 1 at the bottom: row 20 then gives 1000 -
    // 450 = 550.
    const showRow = (index: number, {viewOffset = 0, viewPosition = 0}: RowPlace) =>
        scroller.moveTo(index * ROW_HEIGHT - viewOffset - viewPosition * (HEIGHT - ROW_HEIGHT));

    useLayoutEffect(() => {
        // Read before `take` fills the keys, as is `hasOtherRows` below. A list that was drawn
        // empty still counts as first.
        const isFirst = scroller.keys.length === 0;
        scroller.onScroll = () => onScroll({});
        const keys = data.map(keyExtractor);
        const hasOtherRows = keys.join() !== scroller.keys.join();
        scroller.take(keys);
        // A given row wins over the end at the opening. Later the list goes to its end if it
        // followed it and may, or if its rows change before it is placed.
        if (isFirst && initialScrollIndex) {
            showRow(initialScrollIndex.index, initialScrollIndex);
        } else if (isFirst ? initialScrollAtEnd : (scroller.isFollowingEnd && maintainScrollAtEnd) || (hasOtherRows && !scroller.isPlaced)) {
            scroller.moveTo(scroller.lowest);
        }
        // Set last, so the first render after loading is still treated as not placed.
        scroller.isPlaced = scroller.hasLoaded;
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: once it is there
    useEffect(() => {
        shown = scroller;
        const timer = setTimeout(() => {
            scroller.hasLoaded = true;
            onLoad();
        }, MEASURING_MS);
        return () => clearTimeout(timer);
    }, []);
    useImperativeHandle(ref, () => {
        // A move by the program reports itself as a scroll, like one by hand.
        const move = (go: () => void) => {
            go();
            onScroll({});
        };
        return {
            getState: () => scroller.getState(),
            scrollToEnd: () => move(() => scroller.moveTo(scroller.lowest)),
            scrollToOffset: ({offset}: {offset: number}) => move(() => scroller.moveTo(offset)),
            scrollToKey: ({key, ...place}: RowPlace & {key: string}) => move(() => showRow(scroller.keys.indexOf(key), place)),
            anchorVisibleContent: () => ({key: scroller.keys[scroller.start] ?? '', offset: scroller.scroll % ROW_HEIGHT}),
            cancelScroll: () => {},
            getScrollableNode: () => undefined,
        };
    });
    // Draws rows out of sight too, so finding a row on the page doesn't show that it is in sight.
    return data.map((item, index) => <Fragment key={keyExtractor(item)}>{renderItem({item, index})}</Fragment>);
}
