import {isEmptyObject} from '@/common/isEmptyObject';
import type {Collection} from '@/korund';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, Policy, Report} from '@/types';
import {getRootParentReport} from '../relations/ancestry';

type PolicyNameOptions = {
    report: Maybe<Report>;
    returnEmptyIfNotFound?: boolean;
    policy?: Maybe<Policy>;
    /** The workspaces of a search result, in place of the stored ones. */
    policies?: readonly Policy[];
    reports?: Collection<Report>;
};

/** The name of a report's workspace. Reports keep it for those who can't see the workspace, or no longer. */
export function getPolicyName({report, returnEmptyIfNotFound = false, policy, policies, reports}: PolicyNameOptions): string {
    const getNotFound = () => (returnEmptyIfNotFound ? '' : translateLocal('workspace.common.unavailable'));
    if (!report || isEmptyObject(report)) {
        return getNotFound();
    }
    const known = policies ? policies.find(({id}) => id === report.policyID) : getPolicy(report.policyID);
    const name = (policy && !isEmptyObject(policy) ? policy : known)?.name || report.policyName;
    if (name && (known || report.policyName)) {
        return name;
    }
    const root = getRootParentReport({report, reports});
    const hasNoWorkspaces = !known && !policies?.length && isEmptyObject(getAllPolicies());
    if (hasNoWorkspaces && !root?.policyName) {
        return getNotFound();
    }
    return name || report.oldPolicyName || root?.policyName || root?.oldPolicyName || getNotFound();
}
