/** The same function, which works out nothing twice. */
export function remember<Key, Value>(compute: (key: Key) => Value): (key: Key) => Value {
    const known = new Map<Key, Value>();
    return (key) => {
        if (!known.has(key)) {
            known.set(key, compute(key));
        }
        // It has just been put there, and may be nothing.
        return known.get(key) as Value;
    };
}
