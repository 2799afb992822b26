import {Str} from '@/common/Str';

const unwrap = (text: string) => text.trim().replace(/^<|>$/g, '');

/** Whether a text is one address and nothing else. */
export function isStandaloneURL(text: string): boolean {
    const url = unwrap(text);
    return /^[!-~]+$/.test(url) && Str.isValidURL(url);
}

/** A link's label has one line, and a bracket would end it. */
export function escapeLinkText(text = ''): string {
    return text.replace(/\s+/g, ' ').trim().replaceAll('[', '&#91;').replaceAll(']', '&#93;');
}

/** What is encoded already stays as it is: encoded twice, it would be the address of another page. */
export function sanitizeUrlForMarkdown(url: string): string {
    return isStandaloneURL(url) ? encodeURI(unwrap(url)).replace(/%25(?=[\da-f]{2})/gi, '%') : url;
}

export const toMarkdownLink = (label: string, url: string): string => `[${escapeLinkText(label)}](${sanitizeUrlForMarkdown(url)})`;

/** An address that is pasted over selected words makes a link of them. */
export function detectAndRewritePaste(previousText: string, start: number, end: number, pastedText: string): {text?: string; didReplace: boolean} {
    if (end <= start || !isStandaloneURL(pastedText)) {
        return {didReplace: false};
    }
    return {text: previousText.slice(0, start) + toMarkdownLink(previousText.slice(start, end), pastedText) + previousText.slice(end), didReplace: true};
}
