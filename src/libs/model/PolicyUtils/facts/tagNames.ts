/** Colons part the levels of an expense's tag. In a stored name, a colon or a backslash of its own has a backslash before it. */
import {CONST} from '@/CONST';

export function escapeTagName(name: string): string {
    return name.replace(/[\\:]/g, '\\$&');
}

export function getCleanedTagName(name: string | undefined): string {
    return name?.replace(/\\([\\:])/g, '$1') ?? '';
}

/** The levels, each as it is stored. The empty text is one empty level. */
export function getTagArrayFromName(tag: string | undefined = ''): string[] {
    const levels: string[] = [];
    let start = 0;
    for (let index = 0; index < tag.length; index++) {
        if (tag[index] === '\\') {
            index++;
        } else if (tag[index] === CONST.COLON) {
            levels.push(tag.slice(start, index));
            start = index + 1;
        }
    }
    return [...levels, tag.slice(start)];
}

/** "Sales, Europe". */
export function getCommaSeparatedTagNameWithSanitizedColons(tag: string | undefined): string {
    return getTagArrayFromName(tag).filter(Boolean).map(getCleanedTagName).join(', ');
}
