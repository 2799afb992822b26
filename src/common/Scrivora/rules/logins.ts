import {COMMON_CONST} from '@/CONST';
import {Str} from '../../Str';
import {skip, trimEnd} from '../../urlScanner';
import {Draft, isLetterOrDigit} from '../Draft';
import type {Rule} from '../types';

const MAX_LOCAL_PART_LENGTH = 64;
const LOCAL_PART = new RegExp(`[\\w.+%'-]{1,${MAX_LOCAL_PART_LENGTH}}`, 'y');
const DOMAIN = /[a-z\d.-]*/iy;
const PHONE_PART = /\+\d{1,15}/y;
const ROOM_NAME = /[\p{Ll}\p{Lo}\d-]{1,100}/uy;
const HERE = '@here';

const hasAtSign = (text: string) => text.includes('@');

/** Where the e-mail address ends that begins at a place; -1 if none begins there. */
export function findEmailEnd(text: string, start: number): number {
    const atSign = skip(LOCAL_PART, text, start);
    if (text[atSign] !== '@') {
        return -1;
    }
    const end = trimEnd(text, atSign, skip(DOMAIN, text, atSign + 1), '.-');
    return Str.isValidEmail(text.slice(start, end)) ? end : -1;
}

/** Whether a word goes on at a place. An underscore may as well end italics. */
const isInWord = (text: string, index: number) => isLetterOrDigit(text[index]) || (text[index] === '_' && isLetterOrDigit(text[index + 1]));

function forEachMention(html: string, mark: string, visit: (draft: Draft, start: number) => void): string {
    const draft = new Draft(html);
    draft.forEach(mark, (start) => {
        // After "&" a "#" belongs to an entity such as "&#39;", and after "/" the mark is part of
        // a path.
        const before = draft.text[start - 1];
        if (!isLetterOrDigit(before) && before !== '&' && before !== '/') {
            visit(draft, start);
        }
    });
    return draft.finish();
}

export const userMentions: Rule = {
    name: 'userMentions',
    mayMatch: hasAtSign,
    process: (html, {shouldKeepRawInput}) =>
        forEachMention(html, '@', (draft, start) => {
            // A phone number without a domain gives -1 as an e-mail address, and one with a domain
            // goes on past its digits, so the further end wins.
            const end = Math.max(findEmailEnd(draft.text, start + 1), skip(PHONE_PART, draft.text, start + 1));
            const mention = draft.slice(start, end);
            const login = Str.removeSMSDomain(mention.slice(1));
            // A number with the SMS domain passes as an e-mail address, so bare digits must also
            // be a valid phone number once that domain is off.
            if (isLetterOrDigit(draft.text[end]) || !Str.isValidMention(mention) || (/^\+?\d+$/.test(login) && !Str.isValidPhoneNumber(login))) {
                return;
            }
            const domain = shouldKeepRawInput || mention.includes('@', 1) ? '' : `@${COMMON_CONST.SMS.DOMAIN}`;
            draft.replace(start, end, `<mention-user>${mention}${domain}</mention-user>`);
        }),
};

export const hereMentions: Rule = {
    name: 'hereMentions',
    mayMatch: (text) => text.includes(HERE),
    process: (html) =>
        forEachMention(html, HERE, (draft, start) => {
            if (!isInWord(draft.text, start + HERE.length)) {
                draft.wrap(start, start + HERE.length, 'mention-here');
            }
        }),
};

export const reportMentions: Rule = {
    name: 'reportMentions',
    mayMatch: (text) => text.includes('#'),
    process: (html) =>
        forEachMention(html, '#', (draft, start) => {
            const end = skip(ROOM_NAME, draft.text, start + 1);
            // ROOM_NAME has no capitals, so "#roomA" stops before the "A" and stays plain text, as
            // does a lone "#".
            if (end > start + 1 && !isInWord(draft.text, end)) {
                draft.wrap(start, end, 'mention-report');
            }
        }),
};

export const autoEmail: Rule = {
    name: 'autoEmail',
    mayMatch: hasAtSign,
    process(html) {
        const draft = new Draft(html);
        const {text} = draft;
        draft.forEach('@', (atSign) => {
            let start = atSign;
            // This walk has no limit of 64, but findEmailEnd gives -1 for a longer run, since it
            // then stops short of the "@".
            while (start > draft.position && /[\w.+%'-]/.test(text.charAt(start - 1))) {
                start--;
            }
            start = skip(/[_.'-]*/y, text, start);
            const end = findEmailEnd(text, start);
            if (end > 0 && !isLetterOrDigit(text[start - 1]) && !isLetterOrDigit(text[end])) {
                const address = text.slice(start, end);
                draft.replace(start, end, `<a href="mailto:${address}">${address}</a>`);
            }
        });
        return draft.finish();
    },
};

/** Rewrites each "@name" without a domain in converted HTML, where `toHTML` knows the name. */
export function replaceShortMentions(html: string, toHTML: (name: string) => string | undefined): string {
    if (!hasAtSign(html)) {
        return html;
    }
    return forEachMention(html, '@', (draft, start) => {
        const wordEnd = skip(LOCAL_PART, draft.text, start + 1);
        const [word = ''] = draft.slice(start + 1, wordEnd).split(/'s$/);
        const name = word.slice(0, trimEnd(word, 0, word.length, "_.'-"));
        const replacement = name && draft.text[wordEnd] !== '@' && !isLetterOrDigit(draft.text[wordEnd]) ? toHTML(name) : undefined;
        if (replacement) {
            draft.replace(start, start + 1 + name.length, replacement);
        }
    });
}
