import {Parser} from '@/libs/text/Parser';
import type {Maybe, ReportAction} from '@/types';
import {getReportActionMessage} from '../facts/accessors';

export function getTextFromHtml(html: Maybe<string>): string {
    return html ? Parser.htmlToText(html) : '';
}

/** The stored message without its markup, with names in place of mentions. */
export function getReportActionText(action: Maybe<Pick<ReportAction, 'message'>>): string {
    const message = getReportActionMessage(action);
    return message?.html ? getTextFromHtml(message.html) : (message?.text ?? '');
}
