/** Children, labels and the like are given as they are, or as a function that makes them. */
export function callOrReturn<Value, Arguments extends readonly unknown[]>(value: Value | ((...args: Arguments) => Value), ...args: Arguments): Value {
    return value instanceof Function ? value(...args) : value;
}
