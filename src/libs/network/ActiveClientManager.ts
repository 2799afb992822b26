/**
 * Several clients of one person share a store only where the platform lets an app run twice, and then one of them leads:
 * it sends the queued writes and applies what the server pushes. A phone runs the app once.
 */
export function init(): void {}

export function isClientTheLeader(): boolean {
    return true;
}

/** Resolves when it is known who leads. */
export function isReady(): Promise<void> {
    return Promise.resolve();
}
