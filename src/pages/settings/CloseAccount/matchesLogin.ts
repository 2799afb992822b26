import {Str} from '@/common/Str';
import {formatE164PhoneNumber, getPhoneNumberWithoutSpecialChars} from '@/libs/text/LoginUtils';

const clean = (email: string) => email.replace(/\s+/g, '').toLowerCase();

/** Whether somebody has typed the login of the account, in whatever way they write it. */
export function matchesLogin(typed: string, login: string, countryCode: number): boolean {
    if (!Str.isSMSLogin(login)) {
        return clean(typed) === clean(login);
    }
    const toE164 = (phone: string) => formatE164PhoneNumber(getPhoneNumberWithoutSpecialChars(phone), countryCode);
    const number = toE164(typed);
    return !!number && number === toE164(Str.removeSMSDomain(login));
}
