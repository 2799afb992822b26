import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {type AvatarSource, getAvatar, getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import type {Icon, PersonalDetailsList, Policy, Report, Session} from '@/types';

export type AvatarIcon = Omit<Icon, 'source' | 'fallbackIcon'> & {source: AvatarSource};

const MOST_ICONS = 2;
/** No record has this ID. An empty one would stand for all records. */
const NO_ID = 'none';

const selectAccountID = (session: Session | undefined) => session?.accountID;

function getWorkspaceIcon(policyID: string, policy: Pick<Policy, 'name' | 'avatarURL'> | undefined, fallbackName?: string): AvatarIcon {
    const name = policy?.name ?? fallbackName;
    return {type: CONST.ICON_TYPE_WORKSPACE, id: policyID, name, source: policy?.avatarURL || getDefaultWorkspaceAvatar(name)};
}

/** The workspace of a workspace's chat, and otherwise the people in it. */
function getChatAccountIDs(report: Report | undefined, ownAccountID: number | undefined): number[] {
    const people = Object.keys(report?.participants ?? {}).map(Number);
    const others = people.filter((accountID) => accountID !== ownAccountID);
    return others.length > 0 ? others : people;
}

type Subject = {reportID?: string; accountIDs?: readonly number[]; policyID?: string; fallbackDisplayName?: string};

/** The pictures that stand for a report, for people or for a workspace. */
export function useReportActionAvatars({reportID, accountIDs, policyID, fallbackDisplayName}: Subject): AvatarIcon[] {
    const [ownAccountID] = useKorundWithSnapshot(KORUNDKEYS.SESSION, {selector: selectAccountID});
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID ?? NO_ID));
    const shownPolicyID = policyID ?? (report?.chatType && report.chatType !== CONST.REPORT.CHAT_TYPE.GROUP ? report.policyID : undefined);
    const [policy] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY, shownPolicyID ?? NO_ID));

    const people = accountIDs && accountIDs.length > 0 ? accountIDs : getChatAccountIDs(report, ownAccountID);
    const peopleKey = people.slice(0, MOST_ICONS).join();
    // Only the people who are shown, so that the row is not drawn again when somebody else changes.
    const selector = useMemo(
        () => (details: PersonalDetailsList | undefined) => peopleKey.split(',').map((accountID) => details?.[accountID] ?? undefined),
        [peopleKey],
    );
    const [details] = useKorundWithSnapshot(KORUNDKEYS.PERSONAL_DETAILS_LIST, {selector}, [selector]);

    if (shownPolicyID) {
        return [getWorkspaceIcon(shownPolicyID, policy, fallbackDisplayName)];
    }
    if (report?.avatarUrl) {
        return [{type: CONST.ICON_TYPE_AVATAR, id: report.reportID, source: report.avatarUrl, name: report.reportName}];
    }
    return people.slice(0, MOST_ICONS).map((accountID, index) => {
        const person = details?.[index];
        return {
            type: CONST.ICON_TYPE_AVATAR,
            id: accountID,
            name: person?.displayName ?? person?.login ?? fallbackDisplayName ?? '',
            source: getAvatar({avatarSource: person?.avatar, accountID, accountEmail: person?.login}),
        };
    });
}
