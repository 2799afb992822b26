/** A phone's window has no title. */
export const showPageTitle =
    (_title: string): (() => void) =>
    () => {};

export function showUnreadCount(_count: number): void {}
