import {FullPageNotFoundView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';

/** The app shows a subscription's card, size and end. Old links to the pages that would change them lead here. */
function UnofferedPage({testID}: {testID: string}) {
    return (
        <ScreenWrapper testID={testID}>
            <FullPageNotFoundView shouldShow />
        </ScreenWrapper>
    );
}

export const AddPaymentCard = () => <UnofferedPage testID="AddPaymentCard" />;
export const ChangeBillingCurrency = () => <UnofferedPage testID="ChangeBillingCurrency" />;
export const DisableAutoRenewSurveyPage = () => <UnofferedPage testID="DisableAutoRenewSurveyPage" />;
export const RequestEarlyCancellationPage = () => <UnofferedPage testID="RequestEarlyCancellationPage" />;
export const SubscriptionSizePage = () => <UnofferedPage testID="SubscriptionSizePage" />;
