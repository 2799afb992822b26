import {Parser} from 'htmlparser2';
import {CONST} from '@/CONST';

const ATTACHMENT_ATTRIBUTES = [
    CONST.ATTACHMENT_SOURCE_ATTRIBUTE,
    CONST.ATTACHMENT_ORIGINAL_FILENAME_ATTRIBUTE,
    CONST.ATTACHMENT_PREVIEW_ATTRIBUTE,
    CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE,
    CONST.ATTACHMENT_THUMBNAIL_WIDTH_ATTRIBUTE,
    CONST.ATTACHMENT_THUMBNAIL_HEIGHT_ATTRIBUTE,
    CONST.ATTACHMENT_DURATION_ATTRIBUTE,
];

/** What people can write, and the attributes of each. The app has more tags, but those speak in its own name. */
const ALLOWED: Readonly<Record<string, readonly string[]>> = {
    a: ['href', 'target', 'rel', ...ATTACHMENT_ATTRIBUTES],
    b: [],
    blockquote: [],
    br: [],
    code: [],
    del: [],
    div: [],
    em: [],
    emoji: ['islarge', 'ismedium'],
    h1: [],
    i: [],
    img: ['src', 'alt', ...ATTACHMENT_ATTRIBUTES],
    li: [],
    'mention-here': [],
    'mention-report': ['reportID'],
    'mention-short': [],
    'mention-user': ['accountID'],
    ol: [],
    p: [],
    pre: [],
    span: [],
    strong: [],
    ul: [],
    video: ['src', 'href', ...ATTACHMENT_ATTRIBUTES],
};
const WITHOUT_CONTENT = new Set(['br', 'img']);
const DROPPED_WITH_CONTENT = new Set(['script', 'style', 'template', 'iframe', 'object']);
const ADDRESSES = new Set<string>([
    'href',
    'src',
    CONST.ATTACHMENT_SOURCE_ATTRIBUTE,
    CONST.ATTACHMENT_PREVIEW_ATTRIBUTE,
    CONST.ATTACHMENT_THUMBNAIL_URL_ATTRIBUTE,
]);
/** A scheme that only shows or calls something, or a path of the app. An entity in front of a colon could spell another scheme. */
const SAFE_ADDRESS = /^(https?:\/\/|mailto:|tel:|sms:|[^:&]*([?#]|$))/i;

/** Leaves of a message only what people can write in the app. What they wrote in the ordinary way stays as it is. */
export function makeHTMLSafe(html: string): string {
    let safe = '';
    let dropped = 0;
    const parser = new Parser(
        {
            onopentag: (name, attributes) => {
                if (DROPPED_WITH_CONTENT.has(name)) {
                    dropped += 1;
                } else if (dropped === 0 && Object.hasOwn(ALLOWED, name)) {
                    safe += `<${name}${writeAttributes(name, attributes)}${WITHOUT_CONTENT.has(name) ? ' /' : ''}>`;
                }
            },
            ontext: (text) => {
                // Entities are left as they were written, so only loose signs are turned into some.
                safe += dropped === 0 ? text.replaceAll('<', '&lt;').replaceAll('>', '&gt;') : '';
            },
            onclosetag: (name) => {
                if (DROPPED_WITH_CONTENT.has(name)) {
                    dropped -= 1;
                } else if (dropped === 0 && Object.hasOwn(ALLOWED, name) && !WITHOUT_CONTENT.has(name)) {
                    safe += `</${name}>`;
                }
            },
        },
        {decodeEntities: false, lowerCaseTags: true, lowerCaseAttributeNames: false, recognizeSelfClosing: true},
    );
    parser.end(html);
    // What stands in a mention with an ID is the server's to write: it is what readers see who don't know the person or room.
    return safe.replace(/(<mention-(user|report) [^>]*>).*?(?=<\/mention-\2>)/gs, '$1').replace(/(?<=<mention-here>).*?(?=<\/mention-here>)/gs, '@here');
}

function writeAttributes(tag: string, attributes: Record<string, string>): string {
    return Object.entries(attributes)
        .filter(([name, value]) => ALLOWED[tag]?.includes(name) && (!ADDRESSES.has(name) || SAFE_ADDRESS.test(value)))
        .map(([name, value]) => ` ${name}="${value.replaceAll('"', '&quot;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')}"`)
        .join('');
}
