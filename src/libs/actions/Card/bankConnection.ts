// The pages on which people sign in to a company's bank. Their addresses carry the session's token: they are opened, and never logged or stored.
import {CONST} from '@/CONST';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils';
import {getApiRoot} from '@/libs/network/ApiUtils';
import {getAuthToken} from '@/libs/network/NetworkStore';
import type {Maybe, PlaidLinkAccount} from '@/types';

const {BANK_CONNECTIONS, BANKS} = CONST.COMPANY_CARDS;

const buildAddress = (connection: string, query: Record<string, string>, ignoreStaging = false): string =>
    `${getApiRoot({shouldSkipWebProxy: true}, ignoreStaging)}partners/banks/${connection}/oauth_callback.php?${new URLSearchParams({authToken: getAuthToken() ?? '', ...query})}`;

/** The bank's own sign-in. @param bank one of `BANKS` */
export function getCompanyCardBankConnection(policyID: string | undefined, bank: Maybe<string>): string | null {
    const [name] = Object.entries(BANKS).find(([, value]) => value === bank) ?? [];
    if (!name || !policyID) {
        return null;
    }
    // Both tables have the same names.
    const connection = BANK_CONNECTIONS[name as keyof typeof BANKS];
    return buildAddress(
        connection,
        {isNuvo: 'true', domainName: getDomainNameForPolicy(policyID), isCorporate: 'true', scrapeMinDate: ''},
        connection === BANK_CONNECTIONS.AMEX,
    );
}

/** The page that takes over a bank that was linked by the linking service. */
export function getCompanyCardPlaidConnection(
    policyID: string | undefined,
    publicToken: Maybe<string>,
    feed: Maybe<string>,
    feedName: Maybe<string>,
    country: Maybe<string>,
    plaidAccounts: Maybe<readonly PlaidLinkAccount[]>,
): string | null {
    if (!policyID || !publicToken || !feed || !feedName || !country || !plaidAccounts?.length) {
        return null;
    }
    return buildAddress('plaid', {
        feed,
        feedName,
        publicToken,
        country,
        domainName: getDomainNameForPolicy(policyID),
        plaidAccounts: JSON.stringify(plaidAccounts),
    });
}
