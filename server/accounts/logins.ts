import {CONST} from '@/CONST';

/** One person has one spelling: e-mail addresses in small letters, phone numbers with the domain that marks them as logins. */
export function normalizeLogin(login: string): string {
    const trimmed = login.trim().toLowerCase();
    return /^\+\d+$/.test(trimmed) ? `${trimmed}${CONST.SMS.DOMAIN}` : trimmed;
}

export function isLogin(text: string): boolean {
    return /^[^\s@,<>]+@[^\s@,<>]+\.[^\s@,<>]+$/.test(normalizeLogin(text));
}

export function isPhoneLogin(login: string): boolean {
    return login.endsWith(CONST.SMS.DOMAIN);
}
