import {CONST} from '@/CONST';

/** Whether a text holds markup that a form must not send on. */
export function hasForbiddenTag(text: string, isStrict: boolean): boolean {
    if (CONST.VALIDATE_FOR_LEADING_SPACES_HTML_TAG_REGEX.test(text)) {
        return true;
    }
    const tags = text.match(isStrict ? CONST.STRICT_VALIDATE_FOR_HTML_TAG_REGEX : CONST.VALIDATE_FOR_HTML_TAG_REGEX) ?? [];
    return tags.some((tag) => !CONST.WHITELISTED_TAGS.some((allowedTag) => allowedTag.test(tag)));
}
