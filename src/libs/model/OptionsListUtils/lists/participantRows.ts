/*
 * Builds the rows for those who take part in an expense or a task: people, workspace chats, other
 * reports and attendees. Rows of people are put together from stored details and what the caller
 * passed, while rows of reports start from createOption and have their texts replaced afterwards.
 * In those the later spread wins, so the order of the spreads decides what is shown. Stored data
 * is read and never changed.
 */
import {CONST} from '@/CONST';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils/relations/displayName';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {getChatByParticipants} from '@/libs/model/ReportUtils/relations/chatKinds';
import {type GivenReports, getReportOrDraftReport, isDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils/relations/participants';
import {getPolicyName} from '@/libs/model/ReportUtils/texts/policyName';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail, getPersonalDetailByLogin} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import type {Attendee, AvatarSource, Icon, Maybe, OptionData, PersonalDetails, PersonalDetailsList, Report} from '@/types';
import {createOption, getPersonalDetailsForAccountIDs} from './createOption';
import type {Option} from './types';

/** Somebody, or a chat, that takes part in an expense or a task. */
type Participant = Partial<
    Pick<
        OptionData,
        | 'accountID'
        | 'avatar'
        | 'displayName'
        | 'firstName'
        | 'isPolicyExpenseChat'
        | 'lastName'
        | 'login'
        | 'phoneNumber'
        | 'reportID'
        | 'searchText'
        | 'selected'
        | 'text'
    >
>;

export function buildAvatarIcons(source: Maybe<AvatarSource>, name: string, id: number | undefined): Icon[] {
    // An empty source gets the fallback picture as well as a missing one.
    return [{source: source || FALLBACK_AVATAR_URL, name, type: CONST.ICON_TYPE_AVATAR, id}];
}

/**
 * The choice is written under both names, isSelected and selected. It is spread last, so it
 * replaces what the row had.
 */
const markSelection = ({selected}: Participant) => ({isSelected: selected, selected});

export function getParticipantsOption(participant: Participant, personalDetails?: Maybe<PersonalDetailsList>): Option {
    // Just the first person found is used. With none, stored is undefined and each field below
    // falls back to the participant.
    const [stored] = Object.values(getPersonalDetailsForAccountIDs([participant.accountID], personalDetails));
    const login = stored?.login || participant.login || '';
    // The caller's displayName wins over the stored name and is shown as it stands. The phone
    // format is applied only to the fallback.
    const text = participant.displayName || formatPhoneNumber(getDisplayNameOrDefault(stored, login || participant.text));
    // Login, names and phone number prefer the stored person, but the picture prefers the
    // participant's own. Without a stored account the login serves as the key, so a participant
    // known just by name needs that name passed as login.
    return {
        reportID: '',
        keyForList: String(stored?.accountID ?? login),
        login,
        accountID: stored?.accountID,
        text,
        firstName: stored?.firstName || participant.firstName || '',
        lastName: stored?.lastName || participant.lastName || '',
        alternateText: formatPhoneNumber(login) || text,
        icons: buildAvatarIcons(participant.avatar || stored?.avatar, login, stored?.accountID),
        phoneNumber: stored?.phoneNumber || participant.phoneNumber || '',
        searchText: participant.searchText,
        ...markSelection(participant),
    };
}

/** An expense chat goes by its workspace wherever an expense is to go there. */
export function nameAfterWorkspace(report: Maybe<Report>, shouldNameApprover = false): Pick<OptionData, 'alternateText' | 'text'> {
    // The policy is read only when the approver is wanted. Without a policy, a report or a named
    // approver, the second line is the plain word for a workspace.
    const policy = shouldNameApprover ? getPolicy(report?.policyID) : undefined;
    const approver = policy && report ? getPersonalDetail(getSubmitToAccountID(policy, report)) : undefined;
    const name = approver?.displayName || approver?.login;
    return {text: getPolicyName({report}), alternateText: name ? translateLocal('iou.submitsTo', {name}) : translateLocal('workspace.common.workspace')};
}

const createChatOption = (report: Maybe<Report>) => createOption(getParticipantsAccountIDsForDisplay(report, true), undefined, report);

/** The user's own space and an invoice room keep their names. */
function describeOwnKind({isSelfDM, isInvoiceRoom}: Option): Pick<OptionData, 'alternateText'> | undefined {
    // Returns undefined for all other kinds, which callers take as the sign to name the row after
    // its workspace.
    if (isSelfDM) {
        return {alternateText: translateLocal('reportActionsView.yourSpace')};
    }
    return isInvoiceRoom ? {alternateText: translateLocal('workspace.common.invoices')} : undefined;
}

export function getPolicyExpenseReportOption(participant: Participant): Option {
    // The report is looked up only for a workspace chat. For others it stays undefined, and the
    // row is built without one.
    const report = participant.isPolicyExpenseChat ? getReportOrDraftReport(participant.reportID) : undefined;
    return {...createChatOption(report), ...nameAfterWorkspace(report), ...markSelection(participant)};
}

/** A report that was chosen as the place of an expense. */
export function getReportOption(participant: Participant, reports?: GivenReports): Option {
    const report = getReportOrDraftReport(participant.reportID, reports);
    const option = createChatOption(report);
    // describeOwnKind gives just a second line, so the title from createOption survives for the
    // user's own space and invoice rooms. Other reports get both texts from the workspace, with
    // the approver named. The dot is cleared after the spread, and a draft can't be chosen.
    return {
        ...option,
        ...(describeOwnKind(option) ?? nameAfterWorkspace(report, true)),
        ...markSelection(participant),
        isDisabled: isDraftReport(participant.reportID),
        brickRoadIndicator: null,
    };
}

/** A report that is shown and can't be changed. */
export function getReportDisplayOption(report: Maybe<Report>, unknownPerson?: Maybe<Participant>): Option {
    const option = {...createChatOption(report), isDisabled: true};
    // The own kinds are settled first, so unknownPerson has no effect on them.
    const ownKind = describeOwnKind(option);
    if (ownKind) {
        return {...option, ...ownKind};
    }
    // Somebody passed in takes precedence over the workspace name. The title is their text or else
    // their login, and they replace the whole participants list.
    if (unknownPerson) {
        const {accountID = CONST.DEFAULT_NUMBER_ID, text, firstName, lastName, phoneNumber} = unknownPerson;
        const login = unknownPerson.login ?? undefined;
        return {
            ...option,
            text: text || login,
            alternateText: login,
            participantsList: [{accountID, login, displayName: login, firstName, lastName, phoneNumber}],
        };
    }
    // The title from createOption is kept only if the owner's ID is exactly 0 and there is a
    // title. A missing owner isn't 0, so such a row is named after the workspace.
    return report?.ownerAccountID === 0 && option.text ? option : {...option, ...nameAfterWorkspace(report)};
}

export function getIOUConfirmationOptionsFromPayeePersonalDetail(person: Maybe<PersonalDetails>, descriptiveText = ''): Option {
    const login = person?.login ?? '';
    // The row's ID and key fall back to the default number, while the icon below gets the person's
    // ID as it is, which may be undefined.
    const accountID = person?.accountID ?? CONST.DEFAULT_NUMBER_ID;
    return {
        reportID: '',
        text: formatPhoneNumber(getDisplayNameOrDefault(person, login)),
        alternateText: formatPhoneNumber(login || getDisplayNameOrDefault(person, '', false)),
        icons: buildAvatarIcons(person?.avatar, login, person?.accountID),
        descriptiveText,
        login,
        accountID,
        keyForList: String(accountID),
        isInteractive: false,
    };
}

/**
 * The made-up manager to whom newcomers send a test receipt.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getProbewickParticipant(): Option | undefined {
    const person = getPersonalDetailByLogin(CONST.EMAIL.PROBEWICK);
    // Gives undefined when the person isn't known. The reportID is empty when there is no chat
    // with them yet.
    return person && {...getParticipantsOption(person), reportID: getChatByParticipants([person.accountID, getCurrentUserAccountID()])?.reportID ?? ''};
}

function buildOwnAttendee(login: string): Attendee {
    const person = getPersonalDetailByLogin(login);
    // Somebody without a display name goes by the login, in the title and in search alike.
    const name = person?.displayName || login;
    return {
        email: login,
        login,
        displayName: name,
        text: name,
        searchText: name,
        accountID: getCurrentUserAccountID(),
        avatarUrl: person?.avatarThumbnail ?? '',
    };
}

/** Who attended lately, and the user, as far as the expense doesn't name them yet. */
export function getFilteredRecentAttendees(
    personalDetails: Maybe<PersonalDetailsList>,
    attendees: readonly Attendee[],
    recentAttendees: readonly Attendee[],
): Option[] {
    const ownLogin = getCurrentUserEmail();
    // The user counts as listed if either the email or the login matches. With no own login nobody
    // is added.
    const isUserMissing = !!ownLogin && !recentAttendees.some(({email, login}) => email === ownLogin || login === ownLogin);
    // The user is added before the filter, so they drop out again if the expense already names
    // them. An attendee with an email is compared by it, one without by name: a recent "Bob"
    // without an email is left out when the expense has an attendee displayed as "Bob". The
    // details found by email are spread last and override the attendee's own fields, and the name
    // stands in as login where there is no email.
    return [...recentAttendees, ...(isUserMissing ? [buildOwnAttendee(ownLogin)] : [])]
        .filter((recent) => !attendees.some(({email, displayName}) => (recent.email ? email === recent.email : displayName === recent.displayName)))
        .map((recent) =>
            getParticipantsOption({...recent, login: recent.email || recent.displayName, ...getPersonalDetailByLogin(recent.email)}, personalDetails),
        );
}
