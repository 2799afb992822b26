import {COMMON_CONST} from '@/CONST';
import {rand64} from './NumberUtils';

const SMS_LOGIN_DOMAIN = new RegExp(`@${COMMON_CONST.SMS.DOMAIN.replaceAll('.', '\\.')}`, 'gi');

/** One "@", no blanks, and a domain whose parts are neither empty nor end with a hyphen. */
const EMAIL = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i;

const E164_PHONE = /^\+[1-9]\d{6,14}$/;

/** Helpers for texts. */
export const Str = {
    /** A login without what a phone number has after it to be one. Other texts stay as they are. */
    removeSMSDomain: (text: string): string => text.replace(SMS_LOGIN_DOMAIN, ''),

    isValidEmail: (text: string): boolean => EMAIL.test(text),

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
};
