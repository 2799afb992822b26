import {TOP_LEVEL_DOMAINS} from './topLevelDomains';

/** What ends a sentence or a format rather than the address before it. */
export const SPECIAL_CHARS_TO_REMOVE = ".,;:!?'*_~$+(";

const MAX_HOST_LENGTH = 253;
/** Also bounds how often a text full of open brackets is read. */
const MAX_BRACKET_DEPTH = 3;

// Each of these is one class of characters, tried at one place: none of them can backtrack.
const SCHEME = /https?:\/\//iy;
const HOST = /[a-z\d.-]*/iy;
const INTERNATIONAL_HOST = /[\p{L}\p{N}.-]*/uy;
const PORT = /:\d{1,5}/y;
const PATH_CHARACTERS = /[\w\p{L}\p{M}\p{N}\-.~:/?#@!$'*+,;=%|^]*/uy;

/** Where a sticky pattern ends when it is tried at a place; that place if it doesn't fit. */
export function skip(pattern: RegExp, text: string, start: number): number {
    pattern.lastIndex = start;
    return pattern.test(text) ? pattern.lastIndex : start;
}

/** Moves an end back over the given characters. */
export function trimEnd(text: string, start: number, end: number, characters: string): number {
    let position = end;
    while (position > start && characters.includes(text.charAt(position - 1))) {
        position--;
    }
    return position;
}

export function isDomainName(name: string): boolean {
    const labels = name.split('.');
    const isLabel = (label: string) => /^[a-z\d-]{1,63}$/i.test(label) && !label.startsWith('-') && !label.endsWith('-');
    return name.length <= MAX_HOST_LENGTH && labels.length > 1 && labels.every(isLabel) && /^(?:[a-z]{2,}$|xn--)/i.test(labels.at(-1) ?? '');
}

function isWellKnownHost(host: string): boolean {
    const name = host.toLowerCase();
    return name.startsWith('www.') || TOP_LEVEL_DOMAINS.has(name.slice(name.lastIndexOf('.') + 1));
}

/** Brackets belong to a path only in pairs, square ones one level deep. */
function findPathEnd(text: string, start: number): number {
    let closers = '';
    let end = start;
    let position = start;
    for (;;) {
        position = skip(PATH_CHARACTERS, text, position);
        if (!closers) {
            end = position;
        }
        const character = text.charAt(position);
        if (text.startsWith('&amp;', position)) {
            position += '&amp;'.length;
        } else if (closers.length < MAX_BRACKET_DEPTH && (character === '(' || (character === '[' && !closers.includes(']')))) {
            closers += character === '(' ? ')' : ']';
            position++;
        } else if (character && closers.endsWith(character)) {
            closers = closers.slice(0, -1);
            position++;
        } else {
            return end;
        }
    }
}

/**
 * Where the web address ends that begins at a place of an escaped text; -1 if none begins there.
 * @param strictness a strict address has a scheme, "www." or a well-known ending; a loose one any domain name
 */
export function findURLEnd(text: string, start: number, strictness: 'strict' | 'loose'): number {
    const hostStart = skip(SCHEME, text, start);
    const hasScheme = hostStart > start;
    const hostEnd = trimEnd(text, hostStart, skip(hasScheme ? INTERNATIONAL_HOST : HOST, text, hostStart), '.-');
    const host = text.slice(hostStart, hostEnd);
    const isHost = hasScheme ? /^[^.-]/.test(host) : (strictness === 'loose' || isWellKnownHost(host)) && isDomainName(host);
    if (!isHost) {
        return -1;
    }
    const end = skip(PORT, text, hostEnd);
    return text[end] === '/' || text[end] === '?' || text[end] === '#' ? findPathEnd(text, end) : end;
}

/** The address with a scheme, and with scheme and host in lower case. */
export function sanitizeURL(url: string, defaultScheme = 'https'): string {
    const address = /^(?:ht|f)tps?:\/\//i.test(url) || url.startsWith(`${defaultScheme}://`) ? url : `${defaultScheme}://${url}`;
    const hostEnd = skip(/[^/?#]*/y, address, address.indexOf('://') + '://'.length);
    return address.slice(0, hostEnd).toLowerCase() + address.slice(hostEnd);
}
