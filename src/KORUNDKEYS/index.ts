import {COLLECTION_KEYS} from './collections';
import {DERIVED_KEYS} from './derived';
import {FORM_KEYS} from './forms';
import {PLAIN_KEYS} from './plain';

/** Every key of the store. Each knows the type of its value. */
export const KORUNDKEYS = {...PLAIN_KEYS, COLLECTION: COLLECTION_KEYS, DERIVED: DERIVED_KEYS, FORMS: FORM_KEYS} as const;

export type {FormKey} from './keys';
export {draftKeyOf} from './keys';
export {getCollectionsWithRule, getKeysOfWindow, getKeysWithRule} from './rules';
