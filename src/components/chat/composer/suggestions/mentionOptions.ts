import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getDisplayNameForParticipant, isChatRoom, isReportIDArchived, isReportParticipant, isThread} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportsOfPolicy} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {translateLocal} from '@/libs/text/Localize';
import {areEmailsFromSamePrivateDomain} from '@/libs/text/LoginUtils';
import type {PersonalDetails} from '@/types';

const {HERE_TEXT, MAX_AMOUNT_OF_SUGGESTIONS} = CONST.AUTO_COMPLETE_SUGGESTER;
const RESTRICTED_EMAILS: readonly string[] = CONST.RESTRICTED_EMAILS;
const RESTRICTED_ACCOUNT_IDS: readonly number[] = CONST.RESTRICTED_ACCOUNT_IDS;

export type Mention = {
    text: string;
    alternateText: string;
    /** What picking it writes. */
    handle: string;
    person?: Pick<PersonalDetails, 'accountID' | 'avatar' | 'login'>;
};

/** The lighter ones come first. */
export type MentionCandidate = PersonalDetails & {weight: number};

type Compare = (first: string, second: string) => number;

/** Those in the chat, then the members of its workspace, then everybody else. Few mention themselves. */
export function getMentionCandidates(reportID: string): MentionCandidate[] {
    const report = getReport(reportID);
    const members = getPolicy(report?.policyID)?.employeeList;
    const ownAccountID = getCurrentUserAccountID();
    const weigh = ({accountID, login = ''}: PersonalDetails) => {
        if (accountID === ownAccountID) {
            return 3;
        }
        if (isReportParticipant(accountID, report)) {
            return 0;
        }
        return members?.[login] ? 1 : 2;
    };
    return Object.values(Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {}).flatMap((person) => (person ? {...person, weight: weigh(person)} : []));
}

export function getSortedPersonalDetails(candidates: readonly MentionCandidate[], compare: Compare): MentionCandidate[] {
    return candidates
        .map((person) => ({person, name: getDisplayNameForParticipant({accountID: person.accountID}) || (person.login ?? '')}))
        .sort((a, b) => a.person.weight - b.person.weight || compare(a.name, b.name) || a.person.accountID - b.person.accountID)
        .map(({person}) => person);
}

/** Colleagues are mentioned without their domain, unless that would notify everybody. */
function getHandle(login: string): string {
    const short = `@${login.split('@', 1)[0]}`;
    return short !== HERE_TEXT && areEmailsFromSamePrivateDomain(login, getCurrentUserEmail()) ? short : `@${Str.removeSMSDomain(login)}`;
}

export function buildUserMentionOptions(candidates: readonly MentionCandidate[], searchText: string, compare: Compare): Mention[] {
    const wanted = StringUtils.normalize(searchText);
    const here = HERE_TEXT.includes(wanted)
        ? [{text: HERE_TEXT, alternateText: translateLocal('mentionSuggestions.hereAlternateText'), handle: HERE_TEXT}]
        : [];
    const logins = new Set<string>();
    const matching = candidates.filter((person) => {
        const {login, accountID} = person;
        if (
            !login ||
            person.isOptimisticPersonalDetail ||
            RESTRICTED_EMAILS.includes(login) ||
            RESTRICTED_ACCOUNT_IDS.includes(accountID) ||
            logins.has(login)
        ) {
            return false;
        }
        const name = getDisplayNameOrDefault(person);
        if (wanted && !StringUtils.normalize(name === formatPhoneNumber(login) ? name : `${name} ${login}`).includes(wanted)) {
            return false;
        }
        logins.add(login);
        return true;
    });
    const people = getSortedPersonalDetails(matching, compare)
        .slice(0, MAX_AMOUNT_OF_SUGGESTIONS - here.length)
        .map((person): Mention => {
            const {accountID, avatar, login = ''} = person;
            const handle = getHandle(login);
            return {text: getDisplayNameOrDefault(person), alternateText: handle, handle, person: {accountID, avatar, login}};
        });
    return [...here, ...people];
}

export function buildRoomMentionOptions(policyID: string | undefined, searchText: string, compare: Compare): Mention[] {
    const wanted = searchText.toLowerCase();
    const names = getReportsOfPolicy(policyID)
        .filter((report) => isChatRoom(report) && !isThread(report) && !isReportIDArchived(report.reportID))
        .map(({reportName = ''}) => reportName)
        .filter((name) => name.startsWith(CONST.POLICY.ROOM_PREFIX) && name.toLowerCase().includes(wanted));
    return [...new Set(names)]
        .sort(compare)
        .slice(0, MAX_AMOUNT_OF_SUGGESTIONS)
        .map((name) => ({text: name, alternateText: name, handle: name}));
}
