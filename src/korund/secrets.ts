import type {SealedFields} from './options';

/** Tells what becomes of a field on the way down into a record: it is secret, or look further inside it, or nothing in it is. */
type Matcher = (field: string, content: unknown) => 'secret' | Matcher | undefined;

type Holder = Record<string, unknown>;

/** Where a secret stands: `holder[field]`. */
export type SecretPlace = {readonly holder: Holder; readonly field: string};

const ANY_FIELD = '*';

function matchNames(isSecret: (field: string) => boolean): Matcher {
    const matcher: Matcher = (field) => (isSecret(field) ? 'secret' : matcher);
    return matcher;
}

function matchPaths(paths: readonly (readonly string[])[]): Matcher {
    return (field, content) => {
        const byKey = typeof content === 'object' && content !== null && 'key' in content ? `[${content.key}]` : field;
        const rests = paths.filter(([first]) => first === field || first === ANY_FIELD || first === byKey).map(([, ...rest]) => rest);
        if (rests.some((rest) => rest.length === 0)) {
            return 'secret';
        }
        return rests.length > 0 ? matchPaths(rests) : undefined;
    };
}

export type SecretRule = {readonly isWholeValue: boolean; readonly matcher: Matcher};

/** Finds the rule of a key: its own, or that of the collection that it belongs to. */
export function createRules(fields: SealedFields): (key: string) => SecretRule | undefined {
    const rules = Object.entries(fields).map(([key, rule]) => ({
        key,
        isPrefix: key.endsWith('_'),
        isWholeValue: rule === true,
        matcher: typeof rule === 'function' ? matchNames(rule) : matchPaths(rule === true ? [] : rule.map((path) => path.split('.'))),
    }));
    const byKey = new Map(rules.map((rule) => [rule.key, rule]));
    // The longest key first, as one collection's name may begin with another's.
    const ofCollections = rules.filter((rule) => rule.isPrefix).sort((left, right) => right.key.length - left.key.length);
    return (key) => byKey.get(key) ?? ofCollections.find((rule) => key.startsWith(rule.key));
}

/** A copy of the value in which the secrets can be replaced, and their places. Parts without secrets are shared with the original. */
export function copyForSealing(value: unknown, matcher: Matcher, places: SecretPlace[]): unknown {
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    const original = value as Holder;
    const copy = (Array.isArray(value) ? [...value] : {...value}) as Holder;
    const placesBefore = places.length;
    for (const field of Object.keys(original)) {
        const match = matcher(field, original[field]);
        if (match === 'secret') {
            places.push({holder: copy, field});
        } else if (match) {
            copy[field] = copyForSealing(original[field], match, places);
        }
    }
    return places.length > placesBefore ? copy : value;
}

/** The places of secrets in a value that was just read from disk and belongs to nobody yet. */
export function findSecrets(value: unknown, matcher: Matcher, places: SecretPlace[]) {
    if (typeof value !== 'object' || value === null) {
        return;
    }
    const holder = value as Holder;
    for (const field of Object.keys(holder)) {
        const match = matcher(field, holder[field]);
        if (match === 'secret') {
            places.push({holder, field});
        } else if (match) {
            findSecrets(holder[field], match, places);
        }
    }
}

/** Makes a function that leaves out of a record what would lie encrypted on the disk, for other eyes than this device's. */
export function createSecretRemover(fields: SealedFields): (key: string, value: unknown) => unknown {
    const ruleOf = createRules(fields);
    return (key, value) => {
        const rule = ruleOf(key);
        if (!rule || rule.isWholeValue) {
            return rule ? undefined : value;
        }
        const places: SecretPlace[] = [];
        const copy = copyForSealing(value, rule.matcher, places);
        for (const {holder, field} of places) {
            delete holder[field];
        }
        return copy;
    };
}
