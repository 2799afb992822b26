/** A phone draws the bank's page inside the app, which follows it to its end. */
export const opensInWindow = false;

export function watchSessionEnd(_onEnd: () => void): () => void {
    return () => {};
}

export function tellSessionEnd(): void {}
