/**
 * Runs a function once after a while. Returns what cancels it.
 * Under Node a waiting timer does not keep the process alive: nothing in the app is worth waiting for after its last work is done.
 */
export function startTimer(callback: () => void, delayMs: number): () => void {
    const timer: unknown = setTimeout(callback, delayMs);
    letProcessEnd(timer);
    return () => clearTimeout(timer as ReturnType<typeof setTimeout>);
}

/** Runs a function again and again. Returns what stops it. */
export function startInterval(callback: () => void, delayMs: number): () => void {
    const timer: unknown = setInterval(callback, delayMs);
    letProcessEnd(timer);
    return () => clearInterval(timer as ReturnType<typeof setInterval>);
}

function letProcessEnd(timer: unknown): void {
    if (typeof timer === 'object' && timer !== null && 'unref' in timer && typeof timer.unref === 'function') {
        timer.unref();
    }
}
