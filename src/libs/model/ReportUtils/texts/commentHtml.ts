import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getEmailDomain, isDomainPublic} from '@/libs/text/LoginUtils';
import {getParsedMessageWithShortMentions} from '@/libs/text/Parser';
import type {Maybe, Report} from '@/types';
import {isGroupPolicy} from '../facts/kinds';
import {getReportOrDraftReport} from '../relations/lookups';
import {canMentionRoomsIn} from '../relations/states';

/** Where a text is written. Rooms can be mentioned only inside a workspace, or where the caller says so. */
export type ParsingDetails = {reportID?: string; policyID?: string; canMentionRooms?: boolean};

function isInGroupWorkspace({reportID, policyID}: ParsingDetails): boolean {
    const policyType = getPolicy(policyID)?.type;
    return policyType ? isGroupPolicy(policyType) : !!reportID && canMentionRoomsIn(getReportOrDraftReport(reportID));
}

/** Colleagues can be mentioned without their domain. People who share only a mail provider are no colleagues. */
function getShortMentionDomain(): string | undefined {
    const domain = getEmailDomain(getCurrentUserEmail());
    return domain && !isDomainPublic(domain) ? domain : undefined;
}

function getKnownLogins(): string[] {
    return Object.values(Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {}).flatMap((person) => person?.login ?? []);
}

/** The HTML of what somebody has typed. A very long text would take too long to convert, and stays as it is. */
export function getParsedComment(
    text: string,
    details: ParsingDetails = {},
    mediaAttributeCache?: Record<string, string>,
    disabledRules: readonly string[] = [],
): string {
    if (text.length > CONST.MAX_MARKUP_LENGTH) {
        return Str.htmlEncode(text);
    }
    const userEmailDomain = text.includes('@') ? getShortMentionDomain() : undefined;
    return getParsedMessageWithShortMentions({
        text,
        userEmailDomain,
        availableMentionLogins: userEmailDomain ? getKnownLogins() : [],
        parserOptions: {
            disabledRules: details.canMentionRooms || isInGroupWorkspace(details) ? [...disabledRules] : ['reportMentions', ...disabledRules],
            extras: {mediaAttributeCache},
        },
    });
}

/** Titles of tasks know fewer marks than comments. */
export function getParsedTaskTitle(title: string): string {
    return getParsedComment(title, undefined, undefined, CONST.TASK_TITLE_DISABLED_RULES);
}

/** The limits are the server's, and it gets the HTML. */
export function getCommentLength(text: string, details?: ParsingDetails): number {
    return getParsedComment(text, details).trim().length;
}

/** HTML, as it is stored. */
export function getReportDescription(report: Maybe<Report>): string {
    return report?.description ?? '';
}
