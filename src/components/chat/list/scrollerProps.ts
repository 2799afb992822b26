/** What the list hands on to the phone's scroll view. */
export const SCROLLER_PROPS: object = {testID: 'report-actions-list', keyboardShouldPersistTaps: 'handled'};
