import {createContext} from 'react';

export type AttachmentPagerContextValue = {
    /** Shows or hides the arrows, unless the page is zoomed. */
    onTap: (showArrows?: boolean) => void;
    /** Only at 1 does a swipe turn the page. */
    onScaleChanged: (scale: number) => void;
};

/** How a page of the viewer speaks to the pager around it. */
export const AttachmentPagerContext = createContext<AttachmentPagerContextValue | undefined>(undefined);
