/** Phones know no pointer. */
export function watchHover(_event: unknown): void {}
