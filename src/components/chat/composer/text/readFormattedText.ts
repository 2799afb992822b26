import {CONST} from '@/CONST';
import {Parser} from '@/libs/text/Parser';
import {isStandaloneURL} from './pasteAsLink';

/** Programs mark what was copied within the page that they put around it. */
const FRAGMENT = /<!--\s*StartFragment\s*-->([\s\S]*)<!--\s*EndFragment\s*-->/;

/** An address with itself as its label. */
const BARE_LINKS = /\[([^\]\s]+)]\(\1\/?\)/g;

const toLines = (text: string): string =>
    text
        .split('\n')
        .map((line) => line.replace(/\s+/g, ' ').trim())
        .filter(Boolean)
        .join('\n');

/**
 * What was copied from a document or a page, with the marks for its bold words and its links. Nothing where it has none, and where the marks
 * would change its words or lines, as those of a table.
 */
export function readFormattedText(clipboard: Pick<DataTransfer, 'getData'> | null): string | undefined {
    const [html = '', text = ''] = ['text/html', 'text/plain'].map((type) => clipboard?.getData(type));
    if (!html || text.includes('\t') || text.length > CONST.MAX_COMMENT_LENGTH || isStandaloneURL(text)) {
        return undefined;
    }
    const fragment = FRAGMENT.exec(html)?.[1] ?? html;
    // Word processors break the lines of their source, which means a blank.
    const source = fragment.includes('<pre') ? fragment : fragment.replace(/\s*\n\s*/g, ' ');
    const markdown = Parser.htmlToMarkdown(source)
        .replace(BARE_LINKS, '$1')
        .replace(/^ +| +$/gm, '');
    const lines = toLines(text);
    return toLines(markdown) !== lines && toLines(Parser.htmlToText(Parser.replace(markdown))) === lines ? markdown.trim() : undefined;
}
