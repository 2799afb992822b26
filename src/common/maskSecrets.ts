import {isSecretField} from '@/SECRETS/fields';

export const MASK = '<masked>';

/** The codes of magic links and unlink links: "v/ACCOUNT/CODE" and "u/ACCOUNT/CODE", alone or behind a host. */
const LINK_CODE = /^((?:[a-z][\w+.-]*:\/\/[^/?#]*)?\/*[vu]\/[^/?#]+\/)[^/?#]+/i;
const QUERY_PAIR = /([?&#])([^=&#?]+)=([^&#]*)/g;
/** An error quotes an address in the middle of a sentence. */
const WORD = /[^\s"(]+/g;
const TOKEN_LIKE = /(?:code|password|secret|signature|token)$/i;
/** Names that end like a secret and hold none. */
const HARMLESS = /^(?:countrycode|currencycode|taxcode|isauthtokenrequired)$/i;

/** Routes that sign somebody in or carry the token of a neighbour's site. */
const SECRET_ROUTES = /^(?:[a-z][\w+.-]*:\/\/[^/?#]*)?\/*(?:[vu]\/[^/?#]+\/[^/?#]+|transition(?:[/?#]|$)|[^?#]*\?(?:[^#]*&)?token=)/i;

function decode(text: string): string {
    try {
        return decodeURIComponent(text);
    } catch {
        return text;
    }
}

/** Blanks codes and tokens in a route path or address. Use it before a path is logged, recorded, traced or stored. */
export function maskPath(path: string): string {
    return path.replace(LINK_CODE, `$1${MASK}`).replace(QUERY_PAIR, (pair, separator: string, name: string, value: string) => {
        if (value === '') {
            return pair;
        }
        const plainName = decode(name);
        if ((isSecretField(plainName) || TOKEN_LIKE.test(plainName)) && !HARMLESS.test(plainName)) {
            return `${separator}${name}=${MASK}`;
        }
        // A path to go back to may be a magic link itself.
        const plainValue = decode(value);
        const masked = maskPath(plainValue);
        return masked === plainValue ? pair : `${separator}${name}=${encodeURIComponent(masked)}`;
    });
}

/** Whether a path signs somebody in. Such a path is not kept as the last one visited, and recordings don't get it. */
export function isSecretPath(path: string): boolean {
    return SECRET_ROUTES.test(path);
}

function maskText(text: string): string {
    const first = text[0];
    if (first === '{' || (first === '[' && text.endsWith(']'))) {
        try {
            const parsed: unknown = JSON.parse(text);
            const masked = JSON.stringify(maskSecrets(parsed));
            return masked === JSON.stringify(parsed) ? text : masked;
        } catch {
            // A sentence that begins with a bracket.
        }
    }
    return /[/?]/.test(text) ? text.replace(WORD, maskPath) : text;
}

function maskField(field: string, value: unknown, seen: WeakMap<object, unknown>): unknown {
    const holdsNothing = value === null || value === undefined || value === '' || typeof value === 'boolean';
    return isSecretField(field) && !holdsNothing ? MASK : maskValue(value, seen);
}

function maskValue(value: unknown, seen: WeakMap<object, unknown>): unknown {
    if (typeof value === 'string') {
        return maskText(value);
    }
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    const known = seen.get(value);
    if (known) {
        return known;
    }
    if (Array.isArray(value)) {
        const list: unknown[] = [];
        seen.set(value, list);
        for (const item of value) {
            list.push(maskValue(item, seen));
        }
        return list;
    }
    const prototype: unknown = Object.getPrototypeOf(value);
    if (prototype !== Object.prototype && prototype !== null) {
        return value; // dates, files and errors are no records
    }
    const record: Record<string, unknown> = {};
    seen.set(value, record);
    for (const [field, content] of Object.entries(value)) {
        // A change to the store names its key beside the value.
        const name = field === 'value' && 'key' in value && typeof value.key === 'string' ? value.key : field;
        record[field] = maskField(name, content, seen);
    }
    return record;
}

/** A copy in which every secret reads "<masked>", at any depth and in JSON texts too. The rest stays as it is. */
export function maskSecrets<Value>(value: Value): Value {
    // The copy has the form of the original: only texts and numbers under secret names differ.
    return maskValue(value, new WeakMap()) as Value;
}
