/*
 * Mirrors each batch of store changes to the browser's state inspector with secret parts masked,
 * while one running state object collects the latest shown value of each key for as long as the
 * connection lives.
 */
import type {SealedFields} from './options';
import {copyForSealing, createRules, type SecretPlace} from './secrets';

/** What the browser's state inspector offers to pages. */
type Inspector = {connect: (options: {name: string}) => {send: (action: {type: string; changes: unknown}, state: unknown) => void}};

const HIDDEN = '(hidden)';

/** Sends the changes of each turn to the browser's state inspector, without secrets. Nothing where none is installed. */
export function connectDevTools(sealedFields: SealedFields = {}): ((changes: ReadonlyMap<string, unknown>) => void) | undefined {
    const inspector = (globalThis as {__REDUX_DEVTOOLS_EXTENSION__?: Inspector}).__REDUX_DEVTOOLS_EXTENSION__?.connect({name: 'Korund'});
    if (!inspector) {
        return undefined;
    }
    const ruleOf = createRules(sealedFields);
    const state: Record<string, unknown> = {};
    const show = (key: string, value: unknown) => {
        const rule = ruleOf(key);
        // A removed record stays undefined even under a rule for whole values; masked, it would
        // look as if it still existed.
        if (!rule || value === undefined) {
            return value;
        }
        const places: SecretPlace[] = [];
        const copy = rule.isWholeValue ? HIDDEN : copyForSealing(value, rule.matcher, places);
        for (const {holder, field} of places) {
            holder[field] = HIDDEN;
        }
        return copy;
    };
    return (changes) => {
        const shown = Object.fromEntries([...changes].map(([key, value]) => [key, show(key, value)]));
        // Overwrites key by key, so a removed key remains in the state with the value undefined.
        Object.assign(state, shown);
        inspector.send({type: Object.keys(shown).join(', '), changes: shown}, state);
    };
}
