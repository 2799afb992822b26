import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setAddNewCompanyCardStepAndData, startAssignment} from '@/libs/actions/Card';
import {getCompanyCardFeed, getPlaidCountry, getPlaidInstitutionId} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {AssignCard, Policy} from '@/types';

const {BANK_CONNECTION, PLAID_CONNECTION} = CONST.COMPANY_CARD.STEP;

/** The way to a feed's bank. The linking service also wants to know the country. */
export function getConnectionStep(policy: Policy, feedKey: string): typeof BANK_CONNECTION | typeof PLAID_CONNECTION {
    if (!getPlaidInstitutionId(getCompanyCardFeed(feedKey))) {
        return BANK_CONNECTION;
    }
    const selectedCountry = getPlaidCountry(policy.outputCurrency, Korund.get(KORUNDKEYS.CURRENCY_LIST), Korund.get(KORUNDKEYS.COUNTRY));
    setAddNewCompanyCardStepAndData({data: {selectedCountry}});
    return PLAID_CONNECTION;
}

/** Leads to the bank of a feed that wants a new sign-in. @param cardToAssign the assignment that goes on after it */
export function reconnectFeed(policy: Policy, feedKey: string, cardToAssign: NonNullable<AssignCard['cardToAssign']> = {}): void {
    startAssignment(getConnectionStep(policy, feedKey), cardToAssign);
    Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_BROKEN_CARD_FEED_CONNECTION.getRoute(policy.id, feedKey));
}
