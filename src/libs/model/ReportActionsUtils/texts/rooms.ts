/*
 * Words what happens in rooms: members invited or removed, mentions of people who are not there,
 * new names, descriptions and avatars. Sentences about people are built as lists of elements,
 * which may be text, mentions or a link to a room. `describeElements` then turns one list into
 * both plain text and markup, so the two can't drift apart in content. Events without mentions
 * skip the elements and come straight from a translation. People and reports are looked up during
 * the call, so an old action shows the names known now.
 */
import {CONST} from '@/CONST';
import {escapeText} from '@/common/htmlEntities';
import {getGap, joinTexts} from '@/common/joinTexts';
import {html} from '@/languages/html';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getEffectiveDisplayName} from '@/libs/model/PersonalDetailsUtils/facts/names';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {formatMessageElementList, type TextElement, translateLocal, writeInSentence} from '@/libs/text/Localize';
import type {Maybe, Message, Report, ReportAction} from '@/types';
import {getOriginalMessage, getOriginalMessageOfType} from '../facts/accessors';
import {isInviteMemberAction, isInviteOrRemovedAction, isLeavePolicyAction, isMemberChangeAction} from '../facts/kinds';
import {getReportActionText} from '../relations/plainText';
import {type ActionText, actionTextFromHtml, actionTextFromPlain} from './actionText';
import {getPolicyChangeLogEmployeeLeftMessage} from './workspaceMembers';

type Action = Maybe<ReportAction>;
/**
 * Handed in by the caller. It has to cope with `undefined`, because the room may not be among the
 * known reports.
 */
type GetReportName = (report: Report | undefined) => string;

/** `login` names somebody whose details are not here. */
type UserMentionElement = {kind: 'userMention'; content: string; accountID: number; login?: string};

/**
 * `content` is what plain text shows, for each kind alike. Markup is written from the other fields
 * where a kind has them.
 */
export type MemberChangeMessageElement = TextElement | UserMentionElement | {kind: 'roomReference'; content: string; roomName: string; roomID: string};

const {TYPE} = CONST.REPORT.ACTIONS;

/** Stands in a sentence for mentions, which are drawn as such. */
const PEOPLE = '\u0000';

const getVerb = (action: Action) => translateLocal(isInviteMemberAction(action) ? 'workspace.invite.invited' : 'workspace.invite.removed');

/**
 * Names somebody by what is known, in this order: the display name, the login, the word for a
 * hidden person. `login` is set only in the second case, and `writeElement` takes it as the sign
 * to mention by login instead of by account.
 */
function mention(accountID: number, login?: string): UserMentionElement {
    const name = getEffectiveDisplayName(formatPhoneNumber, getPersonalDetail(accountID));
    return name || !login
        ? {kind: 'userMention', content: `@${name || translateLocal('common.hidden')}`, accountID}
        : {kind: 'userMention', content: `@${formatPhoneNumber(login)}`, accountID, login};
}

function writeElement(element: MemberChangeMessageElement): string {
    switch (element.kind) {
        case 'userMention':
            // Without quotes around it, nothing but a number may stand here.
            return element.login
                ? html`<mention-user>@${element.login}</mention-user>`
                : html`<mention-user accountID=${Number(element.accountID)}>${element.content}</mention-user>`;
        case 'roomReference':
            return html`<a href="${getKnownEnvironmentURL()}/r/${element.roomID}" target="_blank">${element.roomName}</a>`;
        default:
            // Plain words are encoded here and not before, so an element must carry its text raw.
            return escapeText(element.content);
    }
}

function describeElements(elements: readonly MemberChangeMessageElement[]): ActionText {
    // Only the plain text is trimmed. With nobody to name, the lead still ends in the gap meant
    // for a mention, which would otherwise stay at the end.
    return {
        text: elements
            .map(({content}) => content)
            .join('')
            .trim(),
        html: elements.map(writeElement).join(''),
    };
}

/**
 * "invited 3 members"
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getRoomChangeLogMessage(action: Action): string {
    if (!isInviteOrRemovedAction(action)) {
        return '';
    }
    // A missing list counts as 0. Only 1 takes the singular, so 0 and 3 both read "members".
    const count = getOriginalMessage(action)?.targetAccountIDs?.length ?? 0;
    return joinTexts(getVerb(action), String(count), writeInSentence(translateLocal(count === 1 ? 'common.member' : 'common.members')));
}

/** Who was invited to or removed from which room, in pieces that can be drawn as mentions and links. */
export function getMemberChangeMessageElements(action: Action, getReportName: GetReportName): MemberChangeMessageElement[] {
    const lead = isLeavePolicyAction(action) ? getPolicyChangeLogEmployeeLeftMessage(action) : getVerb(action);
    // Whatever is not an invitation takes "from": a removal as well as somebody leaving the
    // workspace.
    const preposition = translateLocal(isInviteMemberAction(action) ? 'workspace.invite.to' : 'workspace.invite.from');
    if (!isMemberChangeAction(action)) {
        return [];
    }
    const change = getOriginalMessage(action);
    // Each mention begins with '@', so the gap after the lead is chosen for that character before
    // the mentions exist.
    const elements: MemberChangeMessageElement[] = [
        {kind: 'text', content: lead + getGap(lead, '@')},
        ...formatMessageElementList((change?.targetAccountIDs ?? []).map((accountID) => mention(accountID))),
    ];
    const roomID = change?.reportID ? String(change.reportID) : undefined;
    // The name the room bears now goes before the one stored with the action, which serves when
    // the report is unknown or has no name. Without an ID or any name, the sentence ends after the
    // people.
    const roomName = roomID && (getReportName(getReport(roomID)) || change?.roomName);
    if (roomID && roomName) {
        // Both gaps are asked for separately, since whether a space belongs there depends on the
        // words at each side.
        const words = getGap(elements.at(-1)?.content ?? '', preposition) + preposition + getGap(preposition, roomName);
        elements.push({kind: 'text', content: words}, {kind: 'roomReference', content: roomName, roomName, roomID});
    }
    return elements;
}

export function describeMemberChange(action: Action, getReportName: GetReportName): ActionText {
    return describeElements(getMemberChangeMessageElements(action, getReportName));
}

/**
 * The two forms differ in origin: the markup is worded anew from the action's data, while `text`
 * is the message as it was stored.
 */
export function getMemberChangeMessageFragment(action: Action, getReportName: GetReportName): Message {
    return {
        html: `<muted-text>${describeMemberChange(action, getReportName).html}</muted-text>`,
        text: getReportActionText(action),
        type: CONST.REPORT.MESSAGE.TYPE.COMMENT,
    };
}

/**
 * Rebuilds the sentence around mentions of the invitees. An action that lists none falls back to
 * its stored message.
 */
export function describeMentionWhisper(action: Action): ActionText {
    const {inviteeAccountIDs: invitees = [], inviteeEmails = []} = getOriginalMessageOfType(action, TYPE.ACTIONABLE_MENTION_WHISPER) ?? {};
    if (invitees.length === 0) {
        return actionTextFromPlain(getReportActionText(action));
    }
    const words = (content = ''): TextElement => ({kind: 'text', content});
    // The translation gets the placeholder where the people belong and is then cut at it, so each
    // language may put them where it likes. If they come first or last, `before` or `after` is ''.
    const [before, after] = translateLocal('reportEvents.room.notMembers', {people: PEOPLE, areSeveral: invitees.length > 1}).split(PEOPLE);
    // `inviteeEmails` runs parallel to the account IDs, so the index pairs them; a missing entry
    // leaves the mention without a login. The comma before a final "and" is dropped: "A, B, and C"
    // becomes "A, B and C". Mentions pass unchanged, so a name with those words in it is not
    // touched.
    const people = formatMessageElementList(invitees.map((accountID, index) => mention(accountID, inviteeEmails[index]))).map((element) =>
        element.kind === 'text' ? words(element.content.replace(/^, and /, ' and ')) : element,
    );
    return describeElements([words(before), ...people, words(after)]);
}

/** Markup: it mentions the people who are not in the room. */
export function getActionableMentionWhisperMessage(action: Action): string {
    return action ? describeMentionWhisper(action).html : '';
}

/**
 * An action without a new name, or with an empty one, shows its stored message.
 */
export function getRenamedAction(action: Action, isExpenseReport: boolean): string {
    const names = getOriginalMessageOfType(action, TYPE.RENAMED);
    return names?.newName ? translateLocal(isExpenseReport ? 'reportEvents.renamedReport' : 'reportEvents.room.renamed', names) : getReportActionText(action);
}

/** A description is stored as markup, and keeps it. */
export function describeRoomDescriptionUpdate(action: Action): ActionText {
    const description = getOriginalMessageOfType(action, TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_DESCRIPTION)?.description;
    const lead = translateLocal('reportEvents.room.setDescription');
    // The lead is plain and gets encoded; the description is markup already and is added as it is.
    // The plain text is then drawn from the whole. An empty description is told as cleared.
    return description
        ? actionTextFromHtml(escapeText(lead) + getGap(lead, description) + description)
        : actionTextFromPlain(translateLocal('reportEvents.room.clearedDescription'));
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getUpdateRoomDescriptionMessage(action: Action): string {
    return describeRoomDescriptionUpdate(action).text;
}

/**
 * An action without an address is worded as a removal.
 */
export function getRoomAvatarUpdatedMessage(action: Action): string {
    const avatarURL = getOriginalMessageOfType(action, TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR)?.avatarURL;
    return translateLocal(avatarURL ? 'reportEvents.room.changedAvatar' : 'reportEvents.room.removedAvatar');
}
