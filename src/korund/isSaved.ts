/**
 * Waits for a write without failing with it, for steps that must not stop halfway. When the disk refuses, memory has the values all the same,
 * and the store logs it and tries again by itself.
 */
export function isSaved(write: Promise<void>): Promise<boolean> {
    return write.then(
        () => true,
        () => false,
    );
}
