/**
 * Two small labels for threads.
 */
export const threads = {
    in: 'in',
    thread: 'Thread',
};
