import {COMMON_CONST} from '@/CONST';
import {callOrReturn} from './callOrReturn';
import {escapeText, htmlDecode, htmlEncode, stripHTML} from './htmlEntities';
import {rand64} from './NumberUtils';
import {findURLEnd, isDomainName, sanitizeURL} from './urlScanner';

const SMS_LOGIN_DOMAIN = new RegExp(`@${COMMON_CONST.SMS.DOMAIN.replaceAll('.', '\\.')}`, 'gi');

/** One "@", no blanks, and a domain whose parts are neither empty nor end with a hyphen. */
const EMAIL = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i;

const E164_PHONE = /^\+[1-9]\d{6,14}$/;

const MAX_EMAIL_LENGTH = 254;
const MASK = 'X';
const IMAGE_EXTENSIONS = ['jpg', 'jpeg', 'png', 'gif', 'bmp', 'webp', 'avif', 'heic', 'heif', 'tif', 'tiff'];

export const VIDEO_EXTENSIONS: readonly string[] = ['mp4', 'mov', 'm4v', 'webm', 'mkv', 'avi', 'wmv', 'flv', 'mpeg', 'mpg', '3gp'];

/** Of a file's name or address, in lower case. */
function getExtension(name: string): string {
    const path = name.includes('://') ? (name.split(/[?#]/, 1)[0] ?? '') : name;
    return path.includes('.') ? path.slice(path.lastIndexOf('.') + 1).toLowerCase() : '';
}

const maskFirstNCharacters = (text: string, count: number, mask = MASK): string => mask.repeat(Math.min(count, text.length)) + text.slice(count);

/** Helpers for texts. */
export const Str = {
    /** A login without what a phone number has after it to be one. Other texts stay as they are. */
    removeSMSDomain: (text: string): string => text.replace(SMS_LOGIN_DOMAIN, ''),

    isValidEmail: (text: string): boolean => text.length <= MAX_EMAIL_LENGTH && EMAIL.test(text),

    /** An address that stands for everybody of a domain: "+@example.com". */
    isDomainEmail: (text: string): boolean => text.startsWith('+@'),

    /** A login that is a phone number. */
    isSMSLogin: (login: string): boolean => login.toLowerCase().endsWith(`@${COMMON_CONST.SMS.DOMAIN}`),

    /** "+", the country code and the number, without anything between them. */
    isValidE164Phone: (text: string): boolean => E164_PHONE.test(text),

    /** What follows the "@". */
    extractEmailDomain: (email: string): string => email.slice(email.lastIndexOf('@') + 1),

    /** A text that no other device will make. With a prefix, it begins with that. */
    guid: (prefix = ''): string => `${prefix}${rand64()}${rand64()}`,

    UCFirst: (text: string): string => text.charAt(0).toUpperCase() + text.slice(1),

    /** Every word with a capital letter, and the rest in lower case. */
    recapitalize: (text: string): string => text.toLowerCase().replace(/(?:^|[\s(/-])\p{L}/gu, (start) => start.toUpperCase()),

    result: callOrReturn,

    escapeText,

    htmlEncode,

    /** Like `htmlEncode`, but what is encoded already is not encoded twice. */
    safeEscape: (text: string): string => htmlEncode(htmlDecode(text)),

    htmlDecode,

    stripHTML,

    sanitizeURL,

    isValidURL: (text: string): boolean => findURLEnd(escapeText(text), 0, 'loose') === escapeText(text).length,

    isValidDomainName: isDomainName,

    /** A path with exactly one "/" at its front. */
    normalizeUrl: (path: string): string => path.replace(/^\/*/, '/'),

    isValidPhoneNumber: (text: string): boolean => E164_PHONE.test(text),

    /** Digits as people write a phone number, with or without a country code. */
    isValidPhoneFormat: (text: string): boolean => /^\+?\d{7,15}$/.test(text.replace(/[\s().-]/g, '')),

    /** "@" and a login. */
    isValidMention: (text: string): boolean => text.startsWith('@') && (Str.isValidEmail(text.slice(1)) || Str.isValidPhoneNumber(text.slice(1))),

    isImage: (name: string): boolean => IMAGE_EXTENSIONS.includes(getExtension(name)),

    isVideo: (name: string): boolean => VIDEO_EXTENSIONS.includes(getExtension(name)),

    isPDF: (name: string): boolean => getExtension(name) === 'pdf',

    startsWith: (text: string, prefix: string): boolean => text.startsWith(prefix),

    endsWith: (text: string, suffix: string): boolean => text.endsWith(suffix),

    caseInsensitiveEquals: (a: string, b: string): boolean => a.toLowerCase() === b.toLowerCase(),

    removeSpaces: (text: string): string => text.replaceAll(' ', ''),

    /** Both texts count letter for letter: "$&" means nothing special. */
    replaceAll: (text: string, search: string, replacement: string): string => text.replaceAll(search, () => replacement),

    escapeForRegExp: (text: string): string => text.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&'),

    /** A text as part of an identifier. */
    makeID: (text: string): string => text.toLowerCase().replace(/[^a-z\d]/g, '_'),

    /** "12.5%" gives 12.5. */
    percentageStringToNumber: (text: string): number => Number.parseFloat(text) || 0,

    /** The cents of an amount such as "$1,200.50", "-$3" or "($3)". */
    fromUSDToNumber(text: string, shouldAllowFractionalCents = false): number {
        const cents = Number(`${text.replace(/[^\d.]/g, '')}e2`) || 0;
        const amount = shouldAllowFractionalCents ? cents : Math.round(cents);
        return amount && /[-(]/.test(text) ? -amount : amount;
    },

    maskFirstNCharacters,

    /** A card number with only the digits left that may be shown. */
    maskPAN(number: number | string): string {
        const digits = String(number);
        if (digits.length < 6 || digits.length > 20) {
            return MASK.repeat(digits.length);
        }
        const issuerLength = digits.length < 14 ? 0 : 6;
        return digits.slice(0, issuerLength) + maskFirstNCharacters(digits.slice(issuerLength), digits.length - issuerLength - 4);
    },

    /** Whether two texts can be the same, where a masked character stands for any. */
    maskedEquals(a: string, b: string, mask = MASK): boolean {
        const first = a.match(/./g) ?? [];
        const second = b.match(/./g) ?? [];
        return first.length === second.length && first.every((character, index) => character === mask || [character, mask].includes(second[index] ?? ''));
    },

    occurences(text: string, part: string, shouldAllowOverlapping = false): number {
        if (!part) {
            return text.length + 1;
        }
        let count = 0;
        for (let found = text.indexOf(part); found >= 0; found = text.indexOf(part, found + (shouldAllowOverlapping ? 1 : part.length))) {
            count++;
        }
        return count;
    },
};
