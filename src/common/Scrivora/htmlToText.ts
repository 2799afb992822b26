import {CONST} from '@/CONST';
import {LineWriter} from './LineWriter';
import {readHTML} from './readHTML';
import type {ConverterLog, Extras} from './types';

/** A bracket in the label of a pasted link, which is encoded so that it doesn't end the label, and encoded again like all that is typed. */
const ENCODED_BRACKET = /&amp;(?=#9[13];)/g;

export function htmlToText(html: string, extras: Extras, log: ConverterLog): string {
    if (!html.includes('<') && !html.includes('&')) {
        return html;
    }
    const writer = new LineWriter();
    return readHTML(html.replace(ENCODED_BRACKET, '&'), writer, extras, log, (tag) => {
        if (tag === 'img') {
            writer.write(CONST.ATTACHMENT_MESSAGE_TEXT);
        }
        return tag === 'video' ? {onText: (label) => writer.write(label || CONST.ATTACHMENT_MESSAGE_TEXT)} : undefined;
    });
}
