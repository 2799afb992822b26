import {Parser} from 'htmlparser2';

const ENTITIES: Readonly<Record<string, string>> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;'};
const CHARACTERS: Readonly<Record<string, string>> = {'&amp;': '&', '&lt;': '<', '&gt;': '>', '&quot;': '"', '&#10;': '\n'};

const toEntity = (character: string) => ENTITIES[character] ?? character;

/** Safe between tags and between double quotes. Apostrophes stay, so that most messages are the same as HTML and as text. */
export const escapeText = (text: string): string => (/[&<>"]/.test(text) ? text.replace(/[&<>"]/g, toEntity) : text);

/** Undoes `escapeText`, and the entity behind which the converter hides line breaks from its own rules. */
export const unescapeText = (text: string): string =>
    text.includes('&') ? text.replace(/&(?:amp|lt|gt|quot|#10);/g, (entity) => CHARACTERS[entity] ?? entity) : text;

/** Safe between tags and in quotes of either kind. */
export const htmlEncode = (text: string): string => text.replace(/[&<>"']/g, toEntity);

/** The text without its tags, and with all character references decoded. */
function readText(html: string, decodeEntities: boolean): string {
    let text = '';
    const ontext = (run: string) => {
        text += run;
    };
    new Parser({ontext}, {decodeEntities}).end(html);
    return text;
}

export const htmlDecode = (text: string): string => (text.includes('&') ? readText(text.replaceAll('<', '&lt;'), true) : text);

/** Character references stay as they are. */
export const stripHTML = (html: string): string => (html.includes('<') ? readText(html, false) : html);
