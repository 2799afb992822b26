import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {listOwnBankAccountIDs} from '@/libs/model/BankAccountUtils/facts/accounts';
import {
    buildDefaultCategories,
    copyWorkspaceParts,
    type DuplicationPart,
    getFirstNames,
    getMemberAccountIDsForWorkspace,
    withoutMarks,
} from '@/libs/model/PolicyUtils';
import {getParsedComment} from '@/libs/model/ReportUtils';
import {read, write} from '@/libs/network/API';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy, getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import type {DuplicateWorkspace, FileObject} from '@/types';
import {buildWorkspaceUpdates, planWorkspace} from './createWorkspace';
import {beginAnnounceRoom} from './members';

/** Keeps the name and picture of a copy until its parts have been chosen. */
export function setDuplicateWorkspaceData(data: DuplicateWorkspace): void {
    Korund.set(KORUNDKEYS.DUPLICATE_WORKSPACE, data);
}

export function clearDuplicateWorkspace(): void {
    Korund.set(KORUNDKEYS.DUPLICATE_WORKSPACE, null);
}

/** Loads what a workspace has, so that its parts can be counted. */
export function openDuplicatePolicyPage(policyID: string): void {
    read(READ_COMMANDS.OPEN_DUPLICATE_POLICY_PAGE, {policyID});
}

type Duplication = {
    /** Of the copy, as it was given out with its name. */
    policyID: string;
    policyName: string;
    file?: FileObject;
    parts: readonly DuplicationPart[];
    /** In markdown. Those who come along find it in their chats. */
    welcomeNote?: string;
};

/** Makes a copy of a workspace with some of its parts. It can be opened at once, and is shown like any other new one. */
export function duplicateWorkspace(sourceID: string, {policyID, policyName, file, parts, welcomeNote}: Duplication): void {
    const source = getPolicy(sourceID);
    if (!source) {
        return;
    }
    const {policy: fresh, chats, params} = planWorkspace({policyID, policyName, currency: source.outputCurrency, file});
    const copy = copyWorkspaceParts(source, fresh, parts, listOwnBankAccountIDs(Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST), getCurrentUserEmail()));
    const picture = file && {avatarURL: file.uri, originalFileName: file.name};
    const categories = parts.includes('categories') ? withoutMarks(getPolicyCategories(sourceID)) : undefined;
    const tags = parts.includes('tags') ? withoutMarks(getPolicyTags(sourceID)) : undefined;
    const room = beginAnnounceRoom(policyID, Object.values(getMemberAccountIDsForWorkspace(copy.employeeList)));
    const lists = joinUpdateLists(
        buildWorkspaceUpdates(
            {...fresh, ...copy, ...picture},
            categories ?? buildDefaultCategories(getFirstNames()),
            chats,
            'workspace.duplicateWorkspace.error',
        ),
        tags && takenBack([setUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, policyID), tags)]),
        room?.lists,
    );
    const {adminsChatReportID, adminsCreatedReportActionID, expenseChatReportID, expenseCreatedReportActionID, customUnitID, customUnitRateID} = params;
    write(
        WRITE_COMMANDS.DUPLICATE_WORKSPACE,
        {
            policyID: sourceID,
            targetPolicyID: policyID,
            policyName: params.policyName,
            file,
            parts: JSON.stringify(parts),
            welcomeNote: welcomeNote && getParsedComment(welcomeNote),
            adminsChatReportID,
            adminsCreatedReportActionID,
            expenseChatReportID,
            expenseCreatedReportActionID,
            customUnitID,
            customUnitRateID,
            ...room?.parameters,
        },
        lists,
    );
}
