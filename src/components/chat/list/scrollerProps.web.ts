/** Browsers don't tell how their keyboard moves. */
export const renderMessagesScroller = undefined;

/**
 * In a browser the list scrolls a plain element, and gives it these as they are. Firefox makes whatever scrolls a stop of the Tab key, unless it has a
 * `tabIndex`. An empty one means nothing to others.
 */
export const SCROLLER_PROPS: object = {'data-testid': 'report-actions-list', role: 'group', tabIndex: ''};
