/*
 * Lays out the pages of a PDF in a scrolling box and mounts those near the visible part. The file
 * comes from usePDFFile and the scale from usePDFZoom; with the measured room they give the page
 * width, from which the places of the pages follow. Scrolling changes which places count as near,
 * and pages that have been read report their ratios, which corrects the layout.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {PDFPage} from './PDFPage.web';
import type {PDFDocumentHandle, PDFDocumentProps} from './types';
import {usePDFFile} from './usePDFFile.web';
import {usePDFZoom} from './usePDFZoom.web';

export type {PDFDocumentHandle, PDFDocumentProps};

const WIDEST_PAGE = 900;
const GAP = 12;
/**
 * Used at scale 1; at another scale a double click passes the factor 0 instead.
 */
const DOUBLE_CLICK_SCALE = 2.5;

/** Where each page begins and how high it is. Until a page has been read, it counts as high as the first. */
function stackPages(count: number, getHeight: (number: number) => number, gap: number) {
    // With two pages 800 high and a gap of 12, the tops are 0 and 812.
    let top = 0;
    return Array.from({length: count}, (_, index) => {
        const place = {number: index + 1, top, height: getHeight(index + 1)};
        top += place.height + gap;
        return place;
    });
}

/** The pages of a PDF beneath each other. Only those within a window's height of what is seen are held. */
export function PDFDocument({ref, ...props}: PDFDocumentProps) {
    const {name, isThumbnail = false, isFocused = false, onTap, onScaleChanged} = props;
    const scroller = useRef<HTMLDivElement>(null);
    const file = usePDFFile(props);
    const {scale, zoomBy} = usePDFZoom(scroller);
    // Stays 0 × 0 until the observer first reports, and no page is laid out before that.
    const [room, setRoom] = useState({width: 0, height: 0});
    const [scrollTop, setScrollTop] = useState(0);
    // Height divided by width, by page number, kept here so that it outlasts a page that scrolls
    // away. When a reported ratio equals the one in use, the same object is returned, which spares
    // a render.
    const [ratios, setRatios] = useState<Partial<Record<number, number>>>({});

    // There is no dependency list, so the handle carries the zoomBy of the latest render.
    useImperativeHandle(ref, () => ({zoomBy}));
    const reportScale = useEffectEvent((newScale: number) => onScaleChanged?.(newScale));
    useEffect(() => {
        reportScale(scale);
    }, [scale]);
    useEffect(() => {
        const observer = new ResizeObserver(([entry]) => entry && setRoom({width: entry.contentRect.width, height: entry.contentRect.height}));
        if (scroller.current) {
            observer.observe(scroller.current);
        }
        return () => observer.disconnect();
    }, []);
    useEffect(() => {
        if (isFocused && file) {
            scroller.current?.focus({preventScroll: true});
        }
    }, [isFocused, file]);

    // The limit applies before zooming: a room 1200 wide at scale 2 gives 900 × 2 = 1800.
    const width = Math.min(room.width, WIDEST_PAGE) * scale;
    const count = isThumbnail ? 1 : (file?.pages.numPages ?? 0);
    // The gap grows with the scale too, so the stack keeps its proportions when zoomed.
    const places = file && width > 0 ? stackPages(count, (number) => width * (ratios[number] ?? file.ratio), GAP * scale) : [];
    const last = places.at(-1);
    // With a room 800 high and scrollTop 2000, those pages stay that end below 1200 and begin
    // above 3600. The others unmount, but the inner box keeps the height of the whole stack, and
    // with it the scroll range.
    const near = places.filter(({top, height}) => top + height > scrollTop - room.height && top < scrollTop + 2 * room.height);

    return (
        // biome-ignore lint/a11y/useKeyWithClickEvents: a tap only shows the arrows, and the keys that zoom are the viewer's
        <div
            ref={scroller}
            role="document"
            aria-label={name}
            tabIndex={isThumbnail ? undefined : 0}
            style={{
                position: 'absolute',
                inset: 0,
                outline: 'none',
                overflow: isThumbnail ? 'hidden' : 'auto',
                scrollbarGutter: isThumbnail ? undefined : 'stable',
                // Unzoomed, a finger that goes sideways is left to the pager.
                touchAction: scale === 1 ? 'pan-y' : 'pan-x pan-y',
            }}
            onScroll={({currentTarget}) => setScrollTop(currentTarget.scrollTop)}
            onClick={onTap}
            onDoubleClick={(event) => zoomBy(scale === 1 ? DOUBLE_CLICK_SCALE : 0, event)}
        >
            <div style={{position: 'relative', margin: '0 auto', width, height: last ? last.top + last.height : 0}}>
                {file &&
                    near.map(({number, top, height}) => (
                        <PDFPage
                            key={number}
                            pages={file.pages}
                            number={number}
                            box={{top, left: 0, width, height}}
                            onMeasure={(measured, ratio) =>
                                setRatios((known) => ((known[measured] ?? file.ratio) === ratio ? known : {...known, [measured]: ratio}))
                            }
                        />
                    ))}
            </div>
        </div>
    );
}
