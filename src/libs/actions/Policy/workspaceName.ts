import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {StringUtils} from '@/common/StringUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getAllPolicies} from '@/libs/records/policies';
import {translate, translateLocal} from '@/libs/text/Localize';
import {isDomainPublic} from '@/libs/text/LoginUtils';

const {escapeForPattern} = StringUtils;

/** The number of the next workspace with a name like this; none for the first. One of the pattern's groups holds the number. */
function getNextNumber(pattern: RegExp): number | undefined {
    const numbers = Object.values(getAllPolicies()).flatMap((policy) => {
        const match = pattern.exec(policy?.name ?? '');
        return match ? [Number(match.slice(1).find(Boolean) ?? 0)] : [];
    });
    return numbers.length > 0 ? Math.max(...numbers) + 1 : undefined;
}

/** What a workspace is called until its owner has a better name: "Ann's Workspace", "Acme's Workspace 2". */
export function generateDefaultWorkspaceName(login = ''): string {
    const email = login || getCurrentUserEmail();
    const [localPart = '', domain = '', ...others] = email.split('@');
    if (!domain || others.length > 0) {
        return '';
    }
    if (Str.isSMSLogin(email)) {
        const groupName = translateLocal('workspace.new.myGroupWorkspace', {});
        return translateLocal('workspace.new.myGroupWorkspace', {
            workspaceNumber: getNextNumber(new RegExp(`^${escapeForPattern(groupName)}\\s*(\\d*)$`, 'i')),
        });
    }
    const displayName = getPersonalDetailByLogin(email)?.displayName?.trim();
    // Whoever has given no name yet is called by their address.
    const personName = displayName && displayName !== email ? displayName : localPart;
    const userName = Str.UCFirst(isDomainPublic(domain.toLowerCase()) ? personName : (domain.split('.')[0] ?? ''));
    // Somebody may have named workspaces in another language before.
    const words = new Set([translateLocal('workspace.common.workspace'), translate(CONST.LOCALES.EN, 'workspace.common.workspace')]);
    const ownName = escapeForPattern(translateLocal('workspace.new.workspaceName', {userName}));
    // The number stands at the end, or behind the word for a workspace.
    const pattern = new RegExp(
        `^(?:${ownName}\\s+(\\d+)$|(?=.*${escapeForPattern(userName)}).*(?:${[...words].map(escapeForPattern).join('|')})\\s*(\\d*)|${ownName}$)`,
        'i',
    );
    return translateLocal('workspace.new.workspaceName', {userName, workspaceNumber: getNextNumber(pattern)});
}
