/** A browser measures the loading of the page by itself. */
export const StartupTimer = {stop: (): void => {}};
