import {CONST} from '@/CONST';
import {findCurrencyOfCard} from './currencies';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const {PAY_PER_USE_RATE, STARTING_PRICES, TYPE} = CONST.SUBSCRIPTION;

export type PaidPlan = typeof CORPORATE | typeof TEAM;

/**
 * What a member costs for a month, in hundredths. Without a commitment it is more, except on the lower plan of those who pay for every member.
 *
 * @param isPerMember the owner pays for all members, not only for the active ones
 */
export function getSubscriptionPrice(plan: PaidPlan, currency: string, subscriptionType: string | undefined, isPerMember: boolean): number {
    const price = STARTING_PRICES[findCurrencyOfCard(currency)][plan];
    const isFlat = plan === TEAM && isPerMember;
    return subscriptionType === TYPE.PAY_PER_USE && !isFlat ? Math.round(price * PAY_PER_USE_RATE) : price;
}
