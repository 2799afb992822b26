import {COMMON_CONST} from '@/CONST';

/** The replacement of each address, so that one person stays one person in a masked state. */
export type EmailMap = Map<string, string>;

const LETTERS = 'abcdefghijklmnopqrstuvwxyz';

export const getRandomLetter = (): string => LETTERS.charAt(Math.floor(Math.random() * LETTERS.length));

const replaceLetters = (text: string): string => text.replace(/[a-z\d]/gi, getRandomLetter);

/** Another address of the same form. Of the domain only its second part stays: "ann.lee@mail.example.com" may become "qwe.rty@abcd.example". */
export function randomizeEmail(email: string): string {
    const [name = '', domain = ''] = email.split('@');
    const [host = '', ending = ''] = domain.split('.');
    return `${replaceLetters(name)}@${replaceLetters(host)}.${ending}`;
}

export function maskEmail(email: string, emails: EmailMap): string {
    // People write their address in capitals here and there.
    const key = email.toLowerCase();
    const replacement = emails.get(key) ?? (email && randomizeEmail(key));
    emails.set(key, replacement);
    return replacement;
}

/** The first address in a text, or an empty text. */
export function extractEmail(text: string): string {
    // The pattern is slow, and most texts have no address.
    return text.includes('@') ? (text.match(COMMON_CONST.REG_EXP.EXTRACT_EMAIL)?.[0] ?? '') : '';
}

export const stringContainsEmail = (text: string): boolean => extractEmail(text) !== '';

/** Replaces every address in a text. */
export function replaceEmailInString(text: string, replace: (email: string) => string): string {
    return text.replace(COMMON_CONST.REG_EXP.EXTRACT_EMAIL, replace);
}
