import {CONST} from '@/CONST';
import {LineWriter} from './LineWriter';
import {readHTML} from './readHTML';
import type {ConverterLog, Extras} from './types';

export function htmlToText(html: string, extras: Extras, log: ConverterLog): string {
    if (!html.includes('<') && !html.includes('&')) {
        return html;
    }
    const writer = new LineWriter();
    return readHTML(html, writer, extras, log, (tag) => {
        if (tag === 'img') {
            writer.write(CONST.ATTACHMENT_MESSAGE_TEXT);
        }
        return tag === 'video' ? {onText: (label) => writer.write(label || CONST.ATTACHMENT_MESSAGE_TEXT)} : undefined;
    });
}
