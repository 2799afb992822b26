import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {convertToShortDisplayString} from '@/libs/text/CurrencyUtils';
import {getSubscriptionPrice, type PaidPlan} from '../facts/prices';

const {TEAM} = CONST.POLICY.TYPE;
const BENEFITS = ['benefit1', 'benefit2', 'benefit3', 'benefit4', 'benefit5', 'benefit6', 'benefit7', 'benefit8'] as const;

export type PlanInfo<Picture> = {
    title: string;
    subtitle: string;
    note?: string;
    benefits: string[];
    /** Absent until the pictures have loaded. */
    src: Picture | undefined;
    description: string;
};

/**
 * What the card of a plan shows.
 *
 * @param hasSplitPrice the price stands alone, and what it is for below it
 * @param isPerMember the owner pays for all members, not only for the active ones
 */
export function getSubscriptionPlanInfo<Picture>(
    translate: Translate,
    plan: PaidPlan | null,
    subscriptionType: string | undefined,
    currency: string,
    hasSplitPrice: boolean,
    isPerMember: boolean,
    illustrations: Partial<Record<'Mailbox' | 'ShieldYellow', Picture>>,
): PlanInfo<Picture> {
    const isLower = plan === TEAM;
    const name = isLower ? 'tavrin' : 'vorrant';
    const price = convertToShortDisplayString(
        getSubscriptionPrice(isLower ? TEAM : CONST.POLICY.TYPE.CORPORATE, currency, subscriptionType, isPerMember),
        currency,
    );
    const getPrice = () => {
        if (!isLower || !isPerMember) {
            return {subtitle: translate('subscription.yourPlan.customPricing'), note: translate('subscription.yourPlan.asLowAs', {price})};
        }
        return hasSplitPrice
            ? {subtitle: price, note: translate('subscription.yourPlan.perMemberMonth')}
            : {subtitle: translate('subscription.yourPlan.pricePerMemberMonth', {price})};
    };
    return {
        title: translate(`subscription.yourPlan.${name}.title`),
        ...getPrice(),
        benefits: BENEFITS.map((benefit) => translate(`subscription.yourPlan.${name}.${benefit}`)),
        src: isLower ? illustrations.Mailbox : illustrations.ShieldYellow,
        description: translate(`subscription.yourPlan.${name}.description`),
    };
}
