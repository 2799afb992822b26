/** A window in the background draws nothing, so the wait has an end. */
const LONGEST_WAIT_MS = 100;

/** Runs a function once what is being drawn now can be seen. Returns what cancels it. */
export function runAfterPaint(callback: () => void): () => void {
    let isDone = false;
    const run = () => {
        if (!isDone) {
            isDone = true;
            callback();
        }
    };
    const timer = setTimeout(run, LONGEST_WAIT_MS);
    const frame = requestAnimationFrame(() => setTimeout(run, 0));
    return () => {
        isDone = true;
        clearTimeout(timer);
        cancelAnimationFrame(frame);
    };
}
