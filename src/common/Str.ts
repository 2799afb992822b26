import {COMMON_CONST} from '@/CONST';

const SMS_LOGIN_DOMAIN = new RegExp(`@${COMMON_CONST.SMS.DOMAIN.replaceAll('.', '\\.')}`, 'gi');

/** One "@", no blanks, and a domain whose parts are neither empty nor end with a hyphen. */
const EMAIL = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i;

/** Helpers for texts. */
export const Str = {
    /** A login without what a phone number has after it to be one. Other texts stay as they are. */
    removeSMSDomain: (text: string): string => text.replace(SMS_LOGIN_DOMAIN, ''),

    isValidEmail: (text: string): boolean => EMAIL.test(text),
};
