import type {ReplaceOptions} from '@/common/Scrivora';
import {replaceShortMentions} from '@/common/Scrivora/rules/logins';
import {Str} from '@/common/Str';
import {Parser} from './Parser';

type MessageWithShortMentions = {
    text: string;
    /** The people who can be mentioned without their domain: whole logins, or what stands before the "@". */
    availableMentionLogins: readonly string[];
    userEmailDomain?: string;
    parserOptions?: ReplaceOptions;
};

/** The HTML of a message, with "@maya" written out as a mention of her whole login. */
export function getParsedMessageWithShortMentions({text, availableMentionLogins, userEmailDomain, parserOptions}: MessageWithShortMentions): string {
    const html = Parser.replace(text, parserOptions);
    if (!userEmailDomain || !html.includes('@')) {
        return html;
    }
    const logins = new Set(availableMentionLogins.map((login) => login.toLowerCase()));
    return replaceShortMentions(html, (typedName) => {
        const name = typedName.toLowerCase();
        const login = `${name}@${userEmailDomain.toLowerCase()}`;
        return logins.has(name) || logins.has(login) ? `<mention-user>@${Str.escapeText(login)}</mention-user>` : undefined;
    });
}
