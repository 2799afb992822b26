import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {importPlaidAccounts} from '@/libs/actions/BankAccounts';
import {setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {getDomainNameForPolicy} from '@/libs/model/PolicyUtils';

/** Lets the cards of a linked bank come in. The token of the sign-in is spent with it, so that it happens once, also after a reload. */
export function importLinkedCards(policyID: string | undefined): void {
    const {data} = Korund.get(KORUNDKEYS.ADD_NEW_COMPANY_CARD) ?? {};
    const {cardToAssign} = Korund.get(KORUNDKEYS.ASSIGN_CARD) ?? {};
    const publicToken = data?.publicToken ?? cardToAssign?.plaidAccessToken;
    const feed = data?.plaidConnectedFeed ?? cardToAssign?.institutionId;
    const feedName = data?.plaidConnectedFeedName ?? cardToAssign?.plaidConnectedFeedName;
    const accounts = data?.plaidAccounts ?? cardToAssign?.plaidAccounts;
    const country = data?.selectedCountry;
    if (!policyID || !publicToken || !feed || !feedName || !country || !accounts?.length) {
        return;
    }
    importPlaidAccounts(
        ...([publicToken, feed, feedName, country, getDomainNameForPolicy(policyID), JSON.stringify(accounts)] as const),
        data?.statementPeriodEnd,
        data?.statementPeriodEndDay,
        '',
    );
    setAddNewCompanyCardStepAndData({data: {publicToken: null}});
}
