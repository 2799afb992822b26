import {Str} from '@/common/Str';
import {getDisplayNameOrDefault, getShortMentionIfFound} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getCurrentUserPersonalDetails} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Message, ReportAction} from '@/types';
import {getReportOrDraftReport} from '../relations/lookups';
import {getReportNameByKind} from './nameOfKind';

const REPORT_MENTION = /<mention-report reportID="?(\d+)"?(?: *\/>|>([^<]*)<)/gi;
const USER_MENTION = /<mention-user accountID="?(\d+)"?(?: *\/>|>@?([^<]*)<)/gi;

/**
 * The conversion is remembered, the names are not: they are looked up every time, so that the text follows a rename and the
 * store sees what was read. An edited message is another object.
 */
const converted = new WeakMap<Message, {names: string; text: string}>();

/** By the names of today. `written` is what stands in a mention for those who know no other name. */
function nameMentions(html: string, mention: RegExp, getName: (id: string, written: string) => string): Record<string, string> {
    return Object.fromEntries(Array.from(html.matchAll(mention), ([, id = '', written = '']) => [id, getName(id, written)]));
}

function nameAccount(accountID: string, written: string): string {
    const person = getPersonalDetail(accountID);
    if (!person && written) {
        return getShortMentionIfFound(Str.htmlDecode(written), '', getCurrentUserPersonalDetails());
    }
    const name = formatPhoneNumber(person?.login) || getDisplayNameOrDefault(person);
    return getShortMentionIfFound(name, accountID, getCurrentUserPersonalDetails(), person?.login);
}

/** The stored message as text, with names for its mentions. The thread that is named after the message has no name in it. */
export function getTextWithMentions(action: Maybe<ReportAction>, childReportID?: string): string {
    const message = getReportActionMessage(action);
    if (!message?.html) {
        return message?.text ?? '';
    }
    const extras = {
        reportIDToName: nameMentions(message.html, REPORT_MENTION, (id) => (id === childReportID ? '' : getReportNameByKind(getReportOrDraftReport(id)))),
        accountIDToName: nameMentions(message.html, USER_MENTION, nameAccount),
    };
    const names = JSON.stringify(extras);
    const before = converted.get(message);
    if (before?.names === names) {
        return before.text;
    }
    const text = Str.removeSMSDomain(Parser.htmlToText(message.html, extras));
    converted.set(message, {names, text});
    return text;
}

/**
 * The text doesn't depend on the report that holds the action.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function parseReportActionHtmlToText(action: Maybe<ReportAction>, _reportID?: string, childReportID?: string): string {
    return getTextWithMentions(action, childReportID);
}
