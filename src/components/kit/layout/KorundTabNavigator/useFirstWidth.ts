/** Phones tell the layout in time. */
export function useFirstWidth(_scrollView: unknown, _onMeasured: (width: number) => void): void {}
