import {flushSync} from 'react-dom';

/** The browser paints after its scroll event, so what is drawn within the event is in time. */
export const renderNow = (update: () => void): void => flushSync(update);

/** Entries that are ready above and below what is seen, in screens. */
export const SCREENS_AHEAD = 0.75;
