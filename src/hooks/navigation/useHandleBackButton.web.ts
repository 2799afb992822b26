/** A browser has no such button: its way back belongs to the page's history, which the navigation follows. */
export function useHandleBackButton(_onBackPress: () => boolean): void {}
