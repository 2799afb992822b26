/** Node's own, kept before the phone's library puts its `fetch` in its place. */
export const fetchOfNode = globalThis.fetch;
