import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Translate} from '@/languages';
import {getPhoneLogin, validateNumber} from '@/libs/text/LoginUtils';
import type {LoginList, Maybe} from '@/types';

/** A typed email or phone number in the form in which accounts know it. */
export function normalizeContactMethod(typed: string, countryCode: number): string {
    return (validateNumber(getPhoneLogin(typed, countryCode)) || typed).trim().toLowerCase();
}

/** Whether the person has this login already. One that was refused can be tried again. */
export function isOwnContactMethod(typed: string, loginList: Maybe<LoginList>, countryCode: number): boolean {
    const login = loginList?.[normalizeContactMethod(typed, countryCode)];
    return !!login && !login.errorFields?.addedLogin;
}

export const isPhoneNumber = (typed: string, countryCode: number): boolean => !!validateNumber(getPhoneLogin(typed, countryCode));

/** All that is wrong with a new contact method. */
export function listContactMethodErrors(typed: string, loginList: Maybe<LoginList>, countryCode: number, translate: Translate): string[] {
    if (!typed) {
        return [translate('contacts.genericFailureMessages.contactMethodRequired')];
    }
    return [
        typed.length > CONST.LOGIN_CHARACTER_LIMIT && translate('common.error.characterLimitExceedCounter', typed.length, CONST.LOGIN_CHARACTER_LIMIT),
        !isPhoneNumber(typed, countryCode) && !Str.isValidEmail(typed) && translate('contacts.genericFailureMessages.invalidContactMethod'),
        isOwnContactMethod(typed, loginList, countryCode) && translate('contacts.genericFailureMessages.enteredMethodIsAlreadySubmitted'),
    ].filter((message) => message !== false);
}
