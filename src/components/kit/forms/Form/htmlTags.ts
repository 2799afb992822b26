import {CONST} from '@/CONST';
import type {FormInputErrors, InputValues} from './types';

/** Whether a text holds markup that a form must not send on. */
function hasForbiddenTag(text: string, isStrict: boolean): boolean {
    if (CONST.VALIDATE_FOR_LEADING_SPACES_HTML_TAG_REGEX.test(text)) {
        return true;
    }
    const tags = text.match(isStrict ? CONST.STRICT_VALIDATE_FOR_HTML_TAG_REGEX : CONST.VALIDATE_FOR_HTML_TAG_REGEX) ?? [];
    return tags.some((tag) => !CONST.WHITELISTED_TAGS.some((allowedTag) => allowedTag.test(tag)));
}

/** Gives the message to each input that holds markup. */
export function findForbiddenTags(values: InputValues, isStrict: boolean, message: string): FormInputErrors {
    const faulty = Object.keys(values).filter((inputID) => {
        const value = values[inputID];
        return typeof value === 'string' && hasForbiddenTag(value, isStrict);
    });
    return Object.fromEntries(faulty.map((inputID) => [inputID, message]));
}
