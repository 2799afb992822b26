/** Phones have no focus that would have to return. */
export function useReturnFocus(): void {}
