import {renderKeyboardAwareScroller} from './KeyboardAwareScroller';

/** For any list of messages that has a composer beneath it. */
export const renderMessagesScroller = renderKeyboardAwareScroller;

/** What the list hands on to the phone's scroll view. */
export const SCROLLER_PROPS: object = {
    testID: 'report-actions-list',
    keyboardShouldPersistTaps: 'handled',
    renderScrollComponent: renderMessagesScroller,
};
