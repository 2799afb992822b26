/*
 * Shows the payment banners, the plan cards and the intro to an upgrade, each in contrasting
 * states. All of it is driven by fixed props: amounts and dates are plain text, and nothing is
 * fetched or kept in state.
 */
import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {UpgradeIntro} from '@/components/workspace/upgrade';
import {SubscriptionBillingBanner} from '@/pages/settings/subscription/SubscriptionBillingBanner';
import {SubscriptionPlanCard} from '@/pages/settings/subscription/SubscriptionPlanCard';
import {LedgerraIcons} from '@/styles';
import type {Family} from '../../types';

/**
 * Shared by all the handlers here, so pressing a button or the closing icon leaves the example as
 * it is.
 */
const nothing = () => {};

/** What somebody sees of the price of their workspaces. */
export const subscriptionParts: Family = {
    name: 'SubscriptionParts',
    examples: [
        {
            name: 'What is up with the payment',
            // The two banners use the right side differently. The first puts a whole button there
            // through rightComponent; the second gives an icon with its own handler, and needs a
            // label because an icon has no text to read out.
            render: () => (
                <View style={{gap: 12}}>
                    <SubscriptionBillingBanner
                        isError
                        title="You owe $16.20"
                        subtitle="Please pay it by January 18, 2027."
                        rightComponent={<Button success text="Pay now" onPress={nothing} />}
                    />
                    <SubscriptionBillingBanner
                        title="Your payment went through"
                        subtitle="Thank you!"
                        rightIcon={LedgerraIcons.Close}
                        rightIconAccessibilityLabel="Close"
                        onRightIconPress={nothing}
                    />
                </View>
            ),
        },
        {name: 'The present plan', render: () => <SubscriptionPlanCard plan="team" isCurrent />},
        {name: 'The other one, compared', render: () => <SubscriptionPlanCard plan="corporate" isCurrent={false} closeComparisonModal={nothing} />},
        {name: 'An upgrade on its way', render: () => <UpgradeIntro isLoading onUpgrade={nothing} />},
        {
            name: 'An upgrade that was refused',
            // errors is an object with one entry per error, not a plain string. The button keeps
            // its handler, and isLoading is left out, unlike in the example before.
            render: () => (
                <UpgradeIntro errors={{1: 'refusals.notAllowed'}} note="The new price counts from your next bill on January 1, 2027." onUpgrade={nothing} />
            ),
        },
    ],
};
