import {CONST} from '@/CONST';
import {getPolicy} from '@/libs/records/policies';

/** The name of the workspace that a made-up card domain stands for. Any other domain describes itself. */
export function getDescriptionForPolicyDomainCard(domainName: string): string {
    const [, policyID] = CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.exec(domainName) ?? [];
    return getPolicy(policyID?.toUpperCase())?.name ?? domainName;
}
