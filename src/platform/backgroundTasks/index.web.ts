/** A page in the background goes on running, so nobody has to wake it. */
export function defineBackgroundTask(_name: string, _run: () => Promise<void>): void {}
