import {createContext, use} from 'react';
// The package has no types, because only the compiler is meant to call it. Its code is what lands here: see metro.config.js.
import * as compilerRuntime from 'react/compiler-runtime';

type Memory = unknown[];

const {c: rememberInComponent} = compilerRuntime as unknown as {c: (size: number) => Memory};

const UNSET = Symbol.for('react.memo_cache_sentinel');

/**
 * What texts depend on besides the values that a component hands over: the language, the user's time zone and country, and how many
 * decimals the server gives to currencies. A new value makes every component write its texts anew.
 */
export const TextBasis = createContext<unknown>(undefined);

/**
 * Gives a component the memory in which the compiler keeps its results. The compiler takes
 * `convertToDisplayString(amount, currency)` for done as long as both values stay the same. But functions like this one also
 * read the current language, so after a switch the amount would stand there in the old one. This forgets everything then.
 *
 * @public Compiled components call it.
 */
export function c(size: number): Memory {
    const basis = use(TextBasis);
    const memory = rememberInComponent(size + 1);
    if (memory[size] !== basis) {
        memory.fill(UNSET, 0, size);
        memory[size] = basis;
    }
    return memory;
}
