import type {LogParameters} from '@/common/Logger';
import {SECRETS} from '@/SECRETS';

const MASK = '***';

/** Deeper levels tell nothing that helps. */
const MAX_DEPTH = 6;

/** Addresses carry secrets as "authToken=...". */
const NAMED_VALUE = /([\w-]+)=([^&#\s"]+)/g;

function maskText(text: string): string {
    return text.includes('=') ? text.replace(NAMED_VALUE, (pair, name: string) => (SECRETS.isSecretField(name) ? `${name}=${MASK}` : pair)) : text;
}

function mask(value: unknown, depth: number): unknown {
    if (typeof value === 'string') {
        return maskText(value);
    }
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    if (depth === MAX_DEPTH) {
        return '[...]';
    }
    if (Array.isArray(value)) {
        return value.map((item) => mask(item, depth + 1));
    }
    const prototype: unknown = Object.getPrototypeOf(value);
    if (prototype !== Object.prototype && prototype !== null) {
        return `[${value.constructor.name}]`;
    }
    return maskFields(value, depth);
}

function maskFields(record: object, depth: number): Record<string, unknown> {
    return Object.fromEntries(
        Object.entries(record).map(([field, value]) => [
            field,
            value !== undefined && value !== null && SECRETS.isSecretField(field) ? MASK : mask(value, depth + 1),
        ]),
    );
}

/** A copy of a line's extra values in which nobody can read a token, a password, a code or a number that is secret. */
export function maskSecrets(parameters: LogParameters): LogParameters {
    return typeof parameters === 'string' ? maskText(parameters) : maskFields(parameters, 0);
}
