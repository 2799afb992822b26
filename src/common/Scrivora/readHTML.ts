import {Parser} from 'htmlparser2';
import {Str} from '../Str';
import type {LineWriter} from './LineWriter';
import type {ConverterLog, Extras} from './types';

export type Attributes = Readonly<Record<string, string | undefined>>;

/** What is to be done about an element: at its end, and whether its content is read, or handed to `onText` in one piece instead. */
export type Handling = {onEnd?: () => void; onText?: (text: string) => void} | undefined;

const BLOCKS: ReadonlySet<string> = new Set('div p li ul ol tr table h1 h2 h3 h4 h5 h6 pre blockquote comment email-comment'.split(' '));
/** Browsers write the look of what is copied beside it. */
const INLINE_STYLE = /\bdisplay:\s*(?:contents|inline)/;
export const isBlock = (tag: string, {style = ''}: Attributes): boolean => BLOCKS.has(tag) && !INLINE_STYLE.test(style);

const UNSEEN: ReadonlySet<string> = new Set(['head', 'title', 'script', 'style', 'template']);

/** The class of the empty element that stands between two paragraphs copied from Slack. */
const SLACK_LINE_BREAK_CLASS = 'c-mrkdwn__br';

/** A mention with an ID is called as its person or room is called now. Where nobody knows that, what was written goes on. */
function getMentionName(tag: string, attributes: Attributes, content: string, extras: Extras, log: ConverterLog): string {
    const isUser = tag === 'mention-user';
    const id = isUser ? attributes.accountid : attributes.reportid;
    if (!id) {
        return content;
    }
    const names = isUser ? extras.accountIDToName : extras.reportIDToName;
    const name = names && Object.hasOwn(names, id) ? names[id] : undefined;
    if (name) {
        return isUser ? `@${name}` : name;
    }
    if (content) {
        return content;
    }
    log.alert(isUser ? '[Scrivora] Missing account name' : '[Scrivora] Missing report name', isUser ? {accountID: id} : {reportID: id});
    return `${isUser ? '@' : '#'}${extras.hiddenName || 'Hidden'}`;
}

/**
 * Writes the words, lines and mentions of HTML. `handle` is asked about every other element first.
 * No tree is built and nothing calls itself, so the depth of the elements doesn't matter.
 */
export function readHTML(
    html: string,
    writer: LineWriter,
    extras: Extras,
    log: ConverterLog,
    handle: (tag: string, attributes: Attributes) => Handling,
): string {
    const open: Handling[] = [];
    /** The element whose content is being gathered. */
    let gathering: {depth: number; text: string} | undefined;
    let text = '';

    const handleCommon = (tag: string, attributes: Attributes): Handling => {
        if (UNSEEN.has(tag)) {
            return {onText: () => {}};
        }
        if (tag === 'mention-user' || tag === 'mention-report') {
            return {onText: (content) => writer.write(Str.removeSMSDomain(getMentionName(tag, attributes, content, extras, log)))};
        }
        if (tag === 'br' || attributes.class === SLACK_LINE_BREAK_CLASS) {
            writer.breakLine();
            return undefined;
        }
        if (tag === 'td' || tag === 'th') {
            writer.write(writer.isAtLineStart ? '' : ' ');
        }
        const handling = handle(tag, attributes);
        if (handling || !isBlock(tag, attributes)) {
            return handling;
        }
        writer.endLine();
        return {onEnd: () => writer.endLine()};
    };

    // The parser hands over a text in pieces, one for each entity.
    const flushText = () => {
        const isLayoutOfSource = writer.isAtLineStart && text.includes('\n') && !text.trim();
        if (gathering) {
            gathering.text += text;
        } else if (text && !isLayoutOfSource) {
            writer.writeLines(text);
        }
        text = '';
    };

    const parser = new Parser(
        {
            ontext(piece) {
                text += piece;
            },
            onopentag(tag, attributes) {
                flushText();
                const handling = gathering ? undefined : handleCommon(tag, attributes);
                if (gathering && (tag === 'br' || (isBlock(tag, attributes) && gathering.text))) {
                    gathering.text += '\n';
                }
                if (handling?.onText) {
                    gathering = {depth: open.length, text: ''};
                }
                open.push(handling);
            },
            onclosetag() {
                flushText();
                const handling = open.pop();
                if (gathering?.depth === open.length) {
                    handling?.onText?.(gathering.text);
                    gathering = undefined;
                }
                handling?.onEnd?.();
            },
        },
        {recognizeSelfClosing: true},
    );
    // An ID without quotes would take in the "/" that closes its tag.
    parser.end(getBody(html).replace(/(id=\d+)\/>/gi, '$1 />'));
    flushText();
    return writer.finish();
}

/** Of a whole document only the body counts. */
function getBody(html: string): string {
    const start = html.search(/<body[\s>]/i);
    const length = start < 0 ? -1 : html.slice(start).search(/<\/body>/i);
    return length < 0 ? html : html.slice(html.indexOf('>', start) + 1, start + length).replace(/^\r?\n|\r?\n$/g, '');
}
