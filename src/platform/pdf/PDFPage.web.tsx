/*
 * Draws one page of a PDF into a canvas and puts its text beside it for screen readers. An effect
 * waits, fetches the page, reports its proportions, renders, and only then swaps the canvas in.
 * Its cleanup runs when the document, page number or width changes, and stops the stage that has
 * been reached.
 */
import type {PDFDocumentProxy, PDFPageProxy, RenderTask} from 'pdfjs-dist';
import {type CSSProperties, useEffect, useEffectEvent, useRef, useState} from 'react';

/** Phones' browsers leave a larger canvas empty. */
const MOST_PIXELS = 16_000_000;
/** While the width keeps changing, as in a pinch, the old picture is stretched. */
const REDRAW_DELAY_MS = 120;

const FILL: CSSProperties = {position: 'absolute', inset: 0, width: '100%', height: '100%'};
const ONLY_SPOKEN: CSSProperties = {position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)'};

type PDFPageProps = {
    pages: PDFDocumentProxy;
    number: number;
    box: {top: number; left: number; width: number; height: number};
    onMeasure: (number: number, ratio: number) => void;
};

export function PDFPage({pages, number, box, onMeasure}: PDFPageProps) {
    const holder = useRef<HTMLDivElement>(null);
    const [text, setText] = useState('');
    // The parent passes a new function on each render; as a dependency it would restart the
    // drawing.
    const measure = useEffectEvent(onMeasure);
    const {width} = box;

    useEffect(() => {
        let isWanted = true;
        let page: PDFPageProxy | undefined;
        let drawing: RenderTask | undefined;
        const draw = async () => {
            page = await pages.getPage(number);
            if (!isWanted) {
                return;
            }
            const size = page.getViewport({scale: 1});
            measure(number, size.height / size.width);
            // The smaller of two scales: sharp at this width, or as large as MOST_PIXELS allows.
            // For a page of 600 × 800, width 900 and devicePixelRatio 2 give 3, below the limit of
            // about 5.77, so the canvas has 1800 × 2400 pixels. Width 2250 would need 7.5 and gets
            // 5.77.
            const viewport = page.getViewport({scale: Math.min((width * devicePixelRatio) / size.width, Math.sqrt(MOST_PIXELS / (size.width * size.height)))});
            const canvas = document.createElement('canvas');
            canvas.width = viewport.width;
            canvas.height = viewport.height;
            canvas.style.cssText = 'display: block; width: 100%; height: 100%';
            drawing = page.render({canvas, viewport});
            await drawing.promise;
            // Until here the old canvas stays visible.
            holder.current?.replaceChildren(canvas);
            const {items} = await page.getTextContent();
            setText(items.map((item) => ('str' in item ? item.str : '')).join(' '));
        };
        // A page that is damaged, or no longer wanted, stays white.
        const timer = setTimeout(() => draw().catch(() => {}), holder.current?.hasChildNodes() ? REDRAW_DELAY_MS : 0);
        return () => {
            // Stops a draw that still waits for its page. One that is rendering is rejected by the
            // cancel below, and the catch above swallows that.
            isWanted = false;
            clearTimeout(timer);
            drawing?.cancel();
            page?.cleanup();
        };
    }, [pages, number, width]);

    return (
        <div data-page={number} style={{position: 'absolute', background: 'white', boxShadow: '0 0 0 1px rgba(0, 0, 0, 0.12)', ...box}}>
            <div ref={holder} aria-hidden style={FILL} />
            <p style={ONLY_SPOKEN}>{text}</p>
        </div>
    );
}
