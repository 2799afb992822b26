import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getMember} from '@/libs/records/getMember';
import {getPolicy} from '@/libs/records/policies';
import {getDomainNameForPolicy} from '../facts/domains';

/** The name of the workspace that a made-up card domain stands for. Any other domain describes itself. */
export function getDescriptionForPolicyDomainCard(domainName: string): string {
    const [, policyID] = CONST.REGEX.LEDGERRA_POLICY_DOMAIN_NAME.exec(domainName) ?? [];
    return getPolicy(policyID?.toUpperCase())?.name ?? domainName;
}

/** The domain that has the cards which lie under the number of an account: a company's own, or else the one made up for the workspace. */
export function getDomainNameOfCards(accountID: number, policyID: string): string {
    return Str.extractEmailDomain(getMember(KORUNDKEYS.COLLECTION.DOMAIN, accountID)?.email ?? '') || getDomainNameForPolicy(policyID);
}
