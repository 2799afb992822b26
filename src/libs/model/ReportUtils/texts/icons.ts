/*
 * Chooses the icons that stand for a report. `pictureReport` asks for the report's kind in a fixed
 * order and passes it to the function for that kind, which combines icons of people and workspaces
 * made in `avatarIcons`. Personal details, policies and the phone number formatter travel down
 * from the caller to where they are needed, while parent actions, invoice rooms and the signed-in
 * user are looked up here. The order within each result matters, because the first icon is the
 * main one.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {DEFAULT_WORKSPACE_AVATAR_URL, FALLBACK_AVATAR_URL, getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {formatPhoneNumber as formatForUser} from '@/libs/text/LocalePhoneNumber';
import type {AvatarSource, Icon, Maybe, PersonalDetailsList, Policy, Report} from '@/types';
import {
    isChatRoom,
    isChatThread,
    isDomainRoom,
    isExpenseReport,
    isGroupChat,
    isInvoiceReport,
    isInvoiceRoom,
    isIOUReport,
    isPolicyExpenseChat,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isUserCreatedPolicyRoom,
} from '../facts/kinds';
import {chatIncludesDovetta, getParticipantAccountIDs} from '../facts/members';
import {isArchivedNonExpenseReport} from '../facts/states';
import {getReportActionActorAccountID} from '../relations/actor';
import {isOneOnOneChat, isWorkspaceTaskReport, isWorkspaceThread} from '../relations/chatKinds';
import {isExpenseRequest, isOneTransactionReportDeprecated} from '../relations/expenseKinds';
import {getReportOrDraftReport} from '../relations/lookups';
import {getOtherParticipantAccountIDs} from '../relations/people';
import {buildPersonIcon, getIconsForParticipants, getInvoiceReceiverIcons, getParticipantIcon, getWorkspaceIcon} from './avatarIcons';
import type {PhoneNumberFormatter} from './displayNames';
import {getGroupChatName} from './namesByKind';

type People = Maybe<PersonalDetailsList>;

/** Who submitted the expense, and its workspace. */
export function getIconsForExpenseRequest(report: Maybe<Report>, personalDetails?: People, policy?: Maybe<Policy>): Icon[] {
    // Both halves of the link are needed to find the parent action; without them there are no
    // icons at all.
    if (!report?.parentReportID || !report.parentReportActionID) {
        return [];
    }
    // If the action isn't found, the icon is still built, with an undefined account ID.
    const parentAction = getReportAction(report.parentReportID, report.parentReportActionID);
    return [buildPersonIcon(parentAction?.actorAccountID, personalDetails), getWorkspaceIcon(report, policy)];
}

/** Who wrote the message that the thread hangs from. */
export function getIconsForChatThread(
    report: Maybe<Report>,
    personalDetails?: People,
    policy?: Maybe<Policy>,
    formatPhoneNumber: PhoneNumberFormatter = formatForUser,
): Icon[] {
    if (!report?.parentReportID || !report.parentReportActionID) {
        return [];
    }
    const actorAccountID = getReportActionActorAccountID(getReportAction(report.parentReportID, report.parentReportActionID), report, report);
    // The name gets neither a default nor the hidden text, so an unknown author stays nameless.
    // The formatter runs over whatever name results, so "Ben Okafor" comes out with a non-breaking
    // space.
    const actor = buildPersonIcon(actorAccountID, personalDetails, (person) => formatPhoneNumber(getDisplayNameOrDefault(person, '', false)));
    // Outside a workspace, as in a direct message, the author stands alone.
    return isWorkspaceThread(report) ? [actor, getWorkspaceIcon(report, policy)] : [actor];
}

export function getIconsForTaskReport(report: Maybe<Report>, personalDetails?: People, policy?: Maybe<Policy>): Icon[] {
    // The owner leads, and the workspace is added only to a task that belongs to one.
    const owner = getParticipantIcon(report?.ownerAccountID, personalDetails);
    return isWorkspaceTaskReport(report) ? [owner, getWorkspaceIcon(report, policy)] : [owner];
}

/** The room is named "#" and the domain, and belongs to no workspace. */
export function getIconsForDomainRoom(report: Maybe<Report>): Icon[] {
    // "#example.com" gives "example.com"; a missing name gives an empty string.
    const name = report?.reportName?.slice(1) ?? '';
    return [{source: DEFAULT_WORKSPACE_AVATAR_URL, type: CONST.ICON_TYPE_WORKSPACE, name, id: report?.policyID}];
}

export function getIconsForUserCreatedPolicyRoom(report: Maybe<Report>, policy?: Maybe<Policy>): Icon[] {
    if (!report) {
        return [];
    }
    const workspace = getWorkspaceIcon(report, policy);
    // The workspace's icon is one object shared by its reports. Setting `source` on it directly
    // would change the picture of them all, hence the copy.
    return [report.avatarUrl ? {...workspace, source: report.avatarUrl} : workspace];
}

export function getIconsForPolicyRoom(report: Maybe<Report>, personalDetails?: People, policy?: Maybe<Policy>, receiverPolicy?: Maybe<Policy>): Icon[] {
    // Archived workspace chats also end up here; as they aren't invoice rooms, they show only the
    // workspace.
    return [getWorkspaceIcon(report, policy), ...(isInvoiceRoom(report) ? getInvoiceReceiverIcons(report, personalDetails, receiverPolicy) : [])];
}

/** The member who looks at their own chat sees the workspace first; admins tell the chats apart by the member. */
export function getIconsForPolicyExpenseChat(report: Maybe<Report>, personalDetails?: People, policy?: Maybe<Policy>): Icon[] {
    const workspace = getWorkspaceIcon(report, policy);
    const member = getParticipantIcon(report?.ownerAccountID, personalDetails);
    return report?.isOwnPolicyExpenseChat ? [workspace, member] : [member, workspace];
}

export function getIconsForExpenseReport(report: Maybe<Report>, personalDetails?: People, policy?: Maybe<Policy>): Icon[] {
    // The owner comes first whoever is looking, unlike in an expense chat.
    return [getParticipantIcon(report?.ownerAccountID, personalDetails), getWorkspaceIcon(report, policy)];
}

export function getIconsForIOUReport(report: Maybe<Report>, personalDetails?: People): Icon[] {
    if (!report) {
        return [];
    }
    const owner = buildPersonIcon(report.ownerAccountID, personalDetails);
    // With a single transaction the owner is enough, and the manager is left out.
    if (isOneTransactionReportDeprecated(report)) {
        return [owner];
    }
    const manager = buildPersonIcon(report.managerID, personalDetails);
    // A manager who is looking sees themselves first. With owner 5 and manager 7, user 7 gets 7, 5
    // and anybody else gets 5, 7.
    return report.managerID === getCurrentUserAccountID() ? [manager, owner] : [owner, manager];
}

/** The picture that the group was given, or two of its members: a single face would look like a chat with that person. */
export function getIconsForGroupChat(report: Maybe<Report>, formatPhoneNumber: PhoneNumberFormatter = formatForUser, personalDetails?: People): Icon[] {
    // A picture of the group's own empties the list, so the branch for two members is skipped.
    const members = report?.avatarUrl ? [] : getOtherParticipantAccountIDs(report).slice(0, 2);
    if (members.length > 1) {
        return getIconsForParticipants(members, personalDetails);
    }
    // Reached with a picture, or with fewer than two other members. A group has no account, so its
    // report ID takes the place of an account ID in choosing the default picture.
    const source = report?.avatarUrl || getDefaultAvatarURL({accountID: Number(report?.reportID)});
    // The ID is -1 because the icon belongs to no single person.
    return [{id: -1, source, type: CONST.ICON_TYPE_AVATAR, name: getGroupChatName(formatPhoneNumber, undefined, true, report)}];
}

/** The workspace that sent the invoice, then its receiver. */
export function getIconsForInvoiceReport(report: Maybe<Report>, personalDetails?: People, policy?: Maybe<Policy>, receiverPolicy?: Maybe<Policy>): Icon[] {
    if (!report) {
        return [];
    }
    const room = getReportOrDraftReport(report.chatReportID);
    // The receiver is read from the room alone. If the room isn't found, the invoice itself still
    // leads to the sending workspace.
    return [getWorkspaceIcon(room ?? report, policy), ...getInvoiceReceiverIcons(room, personalDetails, receiverPolicy)];
}

/** Records to picture a report by, where they aren't the stored ones. What is left out is looked up. */
interface IconSources {
    /** Stands there as long as there is no report. */
    fallback?: Maybe<Partial<Icon>>;
    formatPhoneNumber?: PhoneNumberFormatter;
    personalDetails?: People;
    policy?: Maybe<Policy>;
    /**
     * Matters only for invoice rooms and invoices, whose receiver can be a workspace.
     */
    invoiceReceiverPolicy?: Maybe<Policy>;
    /**
     * The caller has to say so, as it isn't looked up here; left out, the report counts as not
     * archived.
     */
    isReportArchived?: boolean;
}

/** The pictures of a report: the main one first, then what completes it. The first kind that fits decides. */
export function pictureReport(report: Maybe<Report>, sources: IconSources = {}): Icon[] {
    const {fallback, formatPhoneNumber = formatForUser, personalDetails, policy, invoiceReceiverPolicy, isReportArchived = false} = sources;
    // An empty object counts as no report. Each part of the fallback is filled in separately, so a
    // caller may give only a name and still get the standard picture.
    if (!report || isEmptyObject(report)) {
        return [{source: fallback?.source ?? FALLBACK_AVATAR_URL, type: CONST.ICON_TYPE_AVATAR, name: fallback?.name ?? '', id: fallback?.id ?? -1}];
    }
    // Stands before the thread check, so a report that passes both is pictured as an expense, with
    // its workspace.
    if (isExpenseRequest(report)) {
        return getIconsForExpenseRequest(report, personalDetails, policy);
    }
    // Has to come before the room checks: a thread in a room shows its author first, and would
    // otherwise be pictured like the room.
    if (isChatThread(report)) {
        return getIconsForChatThread(report, personalDetails, policy, formatPhoneNumber);
    }
    if (isTaskReport(report)) {
        return getIconsForTaskReport(report, personalDetails, policy);
    }
    // Asked before the general room check, which would look for a workspace that such a room
    // doesn't have.
    if (isDomainRoom(report)) {
        return getIconsForDomainRoom(report);
    }
    if (isUserCreatedPolicyRoom(report)) {
        return getIconsForUserCreatedPolicyRoom(report, policy);
    }
    // The last condition takes in archived workspace chats of other kinds. It must stay above the
    // expense chat check, because an archived expense chat shows only its workspace, while an
    // archived expense report passes by and keeps both icons.
    if (
        isChatRoom(report) ||
        isInvoiceRoom(report) ||
        (report.policyID && isArchivedNonExpenseReport(report, isReportArchived) && !chatIncludesDovetta(report))
    ) {
        return getIconsForPolicyRoom(report, personalDetails, policy, invoiceReceiverPolicy);
    }
    if (isPolicyExpenseChat(report)) {
        return getIconsForPolicyExpenseChat(report, personalDetails, policy);
    }
    if (isExpenseReport(report)) {
        return getIconsForExpenseReport(report, personalDetails, policy);
    }
    if (isIOUReport(report)) {
        return getIconsForIOUReport(report, personalDetails);
    }
    if (isSelfDM(report)) {
        const accountID = getCurrentUserAccountID();
        // Without a signed-in account the list is empty, so no person is asked for.
        return getIconsForParticipants(accountID ? [accountID] : [], personalDetails);
    }
    if (isSystemChat(report)) {
        // Shown by the notifications account, whoever its participants are.
        return getIconsForParticipants([CONST.ACCOUNT_ID.NOTIFICATIONS], personalDetails);
    }
    if (isGroupChat(report)) {
        return getIconsForGroupChat(report, formatPhoneNumber, personalDetails);
    }
    if (isInvoiceReport(report)) {
        return getIconsForInvoiceReport(report, personalDetails, policy, invoiceReceiverPolicy);
    }
    // In a chat between two people only the other one is shown; remaining chats show all their
    // participants.
    return getIconsForParticipants(isOneOnOneChat(report) ? getOtherParticipantAccountIDs(report) : getParticipantAccountIDs(report), personalDetails);
}

/** `pictureReport` says the same by name. */
export function getIcons(
    report: Maybe<Report>,
    formatPhoneNumber?: PhoneNumberFormatter,
    personalDetails?: People,
    defaultIcon?: Maybe<AvatarSource>,
    defaultName?: string,
    defaultAccountID?: number,
    policy?: Maybe<Policy>,
    invoiceReceiverPolicy?: Maybe<Policy>,
    isReportArchived?: boolean,
): Icon[] {
    // Used only when there is no report. Arguments left out go on as undefined, which lets the
    // defaults in `pictureReport` apply; null would not.
    const fallback = {source: defaultIcon ?? undefined, name: defaultName, id: defaultAccountID};
    return pictureReport(report, {fallback, formatPhoneNumber, personalDetails, policy, invoiceReceiverPolicy, isReportArchived});
}
