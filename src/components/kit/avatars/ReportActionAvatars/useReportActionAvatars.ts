/*
 * Finds the icons that stand for a subject and says whether the second belongs small at the first
 * one's corner. People are tried before the report, and a workspace by its ID comes after both.
 * Records shown by the current search win over those in the store, so a row of results matches its
 * own data. If nothing is found, one placeholder person remains, so there is at least a picture to
 * draw for people and workspaces.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {getShownRecord, useSnapshotHash} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isReportIDArchived, pictureReport, shouldReportShowSubscript} from '@/libs/model/ReportUtils';
import {type AvatarSource, getDefaultAvatar, getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getDraftReport} from '@/libs/records/reports';
import {addSMSDomainIfPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {LedgerraIcons} from '@/styles';
import type {Icon, InvitedEmailsToAccountIDs, PersonalDetails, Policy} from '@/types';

const {COLLECTION} = KORUNDKEYS;

export type AvatarIcon = Omit<Icon, 'source' | 'fallbackIcon'> & {source: AvatarSource; fallbackIcon?: AvatarSource};

export type AvatarSubject = {
    reportID?: string;
    /** People win over the report. With `policyID` too, the workspace stands small at the first one's corner. */
    accountIDs?: readonly number[];
    policyID?: string;
    fallbackDisplayName?: string;
    /** People who are being invited have no details yet. */
    invitedEmailsToAccountIDs?: InvitedEmailsToAccountIDs;
};

export type Avatars = {icons: AvatarIcon[]; isSubscript: boolean};

/**
 * An empty avatar, display name or login counts as missing, so the name falls from display name to
 * login to the invited e-mail and at last to ''. Only with a list of invitations is there a
 * fallback icon, made from the account and its address.
 */
function getPersonIcon(accountID: number, person: PersonalDetails | undefined, {invitedEmailsToAccountIDs: invited}: AvatarSubject): AvatarIcon {
    const invitedEmail = invited && Object.keys(invited).find((email) => invited[email] === accountID);
    return {
        id: accountID,
        type: CONST.ICON_TYPE_AVATAR,
        source: person?.avatar || LedgerraIcons.FallbackAvatar,
        name: person?.displayName || person?.login || invitedEmail || '',
        fallbackIcon: invited && getDefaultAvatar({accountID, accountEmail: addSMSDomainIfPhoneNumber(invitedEmail)}),
    };
}

/**
 * An empty policy name is kept, since only a missing one gives way to fallbackName. An empty
 * avatarURL, however, leads to the default picture, which is chosen by that name.
 */
function getPolicyIcon(policyID: string, policy: Policy | undefined, fallbackName?: string): AvatarIcon {
    const name = policy?.name ?? fallbackName;
    return {type: CONST.ICON_TYPE_WORKSPACE, id: policyID, name, source: policy?.avatarURL || getDefaultWorkspaceAvatar(name)};
}

function findAvatars(subject: AvatarSubject, hash: number): Avatars {
    const {reportID, accountIDs = [], policyID, fallbackDisplayName} = subject;
    const searchedPeople = hash ? getShownRecord(hash, KORUNDKEYS.PERSONAL_DETAILS_LIST) : undefined;
    const findPolicy = (id: string | undefined) => (id ? (getShownRecord(hash, memberKey(COLLECTION.POLICY, id)) ?? getPolicy(id)) : undefined);

    // A report is looked up only when no people are given. If it is not found, the code goes on
    // below as if none had been asked for.
    const report = reportID && accountIDs.length === 0 ? (getShownRecord(hash, memberKey(COLLECTION.REPORT, reportID)) ?? getDraftReport(reportID)) : undefined;
    if (report) {
        const isArchived = isReportIDArchived(reportID);
        const icons = pictureReport(report, {personalDetails: searchedPeople, policy: findPolicy(report.policyID), isReportArchived: isArchived});
        return {icons, isSubscript: shouldReportShowSubscript(report, isArchived)};
    }
    const people = accountIDs.map((accountID) => getPersonIcon(accountID, searchedPeople?.[accountID] ?? getPersonalDetail(accountID), subject));
    if (policyID) {
        // Only the first person is kept beside the workspace. Without people the workspace stands
        // alone, and AvatarLayout draws it as a single picture in spite of isSubscript.
        return {icons: [...people.slice(0, 1), getPolicyIcon(policyID, findPolicy(policyID), fallbackDisplayName)], isSubscript: true};
    }
    return {icons: people.length > 0 ? people : [getPersonIcon(CONST.DEFAULT_NUMBER_ID, undefined, subject)], isSubscript: false};
}

/** The pictures that stand for a report, for people or for a workspace. */
export function useReportActionAvatars({reportID, accountIDs, policyID, fallbackDisplayName, invitedEmailsToAccountIDs}: AvatarSubject): Avatars {
    const hash = useSnapshotHash();
    // Callers make the list anew whenever they are drawn.
    const people = accountIDs?.join();
    // The joined text is equal for equal lists, so a new array with the same people changes no
    // dependency: [7, 12] becomes "7,12" and then numbers again. The check for empty text matters,
    // because splitting '' would yield one account with the number 0.
    return useComputed(
        () => findAvatars({reportID, accountIDs: people ? people.split(',').map(Number) : [], policyID, fallbackDisplayName, invitedEmailsToAccountIDs}, hash),
        [reportID, people, policyID, fallbackDisplayName, invitedEmailsToAccountIDs, hash],
    );
}
