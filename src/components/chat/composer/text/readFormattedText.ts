import {CONST} from '@/CONST';
import {Parser} from '@/libs/text/Parser';
import {isStandaloneURL} from './pasteAsLink';

/** Programs mark what was copied within the page that they put around it. */
const FRAGMENT = /<!--\s*StartFragment\s*-->([\s\S]*)<!--\s*EndFragment\s*-->/;

/** An address with itself as its label. */
const BARE_LINKS = /\[([^\]\s]+)]\(\1\/?\)/g;

/** A mention in a message is a link to the person's page. */
const PROFILE_LINKS = /\[(@[^\]]+)]\([^)\s]*\/a\/\d+[^)\s]*\)/g;

const toLines = (text: string): string =>
    text
        .split('\n')
        .map((line) => line.replace(/\s+/g, ' ').trim())
        .filter(Boolean)
        .join('\n');

const FENCE = '```';

/** Whether somebody has begun a piece of code there, in which marks stand as they are. */
const isWithinCode = (before: string): boolean =>
    before.split(FENCE).length % 2 === 0 || before.slice(before.lastIndexOf('\n') + 1).split('`').length % 2 === 0;

/**
 * What was copied from a document or a page, with the marks for its bold words and its links. Nothing where it has none, and where the marks
 * would change its words or lines, as those of a table.
 *
 * @param before what stands before the place where it is pasted
 * @param after what follows there
 */
export function readFormattedText(clipboard: Pick<DataTransfer, 'getData'> | null, before = '', after = ''): string | undefined {
    const [html = '', text = ''] = ['text/html', 'text/plain'].map((type) => clipboard?.getData(type));
    if (!html || text.includes('\t') || text.length > CONST.MAX_COMMENT_LENGTH || isStandaloneURL(text) || isWithinCode(before)) {
        return undefined;
    }
    const fragment = FRAGMENT.exec(html)?.[1] ?? html;
    const hasCodeBlock = fragment.includes('<pre');
    // Programs that colour their code often say with styles alone that its blanks count.
    if (!hasCodeBlock && /^ {2}/m.test(text)) {
        return undefined;
    }
    // Word processors break the lines of their source, which means a blank.
    const source = hasCodeBlock ? fragment : fragment.replace(/\s*\n\s*/g, ' ');
    const converted = Parser.htmlToMarkdown(source).replace(BARE_LINKS, '$1').replace(PROFILE_LINKS, '$1');
    const markdown = (hasCodeBlock ? converted : converted.replace(/^ +| +$/gm, '')).trim();
    // A block of code has lines of its own.
    const hasRoom = !markdown.includes(FENCE) || (/(?:^|\n)$/.test(before) && /^(?:\n|$)/.test(after));
    const lines = toLines(text);
    return hasRoom && toLines(markdown) !== lines && toLines(Parser.htmlToText(Parser.replace(markdown))) === lines ? markdown : undefined;
}
