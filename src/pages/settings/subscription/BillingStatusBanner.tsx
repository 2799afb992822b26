/*
 * Shows a banner for the state of the subscription's payment, or nothing when useBillingStatus
 * reports none. The status brings the texts and an action, and the action picks the control: a
 * close icon for 'dismiss', a payment button for 'retry', and a button that opens a chat for the
 * rest. Two stored flags add whether a retry is running or has failed.
 */
import {endSentence, joinTexts} from '@/common/joinTexts';
import {Button} from '@/components/kit/buttons/Button';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {clearOutstandingBalance, dismissRetrySuccess} from '@/libs/actions/Subscription';
import {getAmountOwed} from '@/libs/model/SubscriptionUtils';
import {LedgerraIcons} from '@/styles';
import {SubscriptionBillingBanner} from './SubscriptionBillingBanner';
import {useBillingStatus} from './useBillingStatus';

/** Says what is wrong with the payment, with the one step that helps. */
export function BillingStatusBanner() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const hasFullAccess = useFullAccess();
    const [isRetrying] = useKorundWithSnapshot(KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_PENDING);
    const [hasRetryFailed] = useKorundWithSnapshot(KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_FAILED);
    // Decides the label of the retry button only: above 0 it offers to pay now, at 0 to try again.
    const isOwing = useComputed(() => getAmountOwed() > 0, []);
    const status = useBillingStatus();
    if (!status) {
        return null;
    }
    const {action, isError, title, subtitle} = status;
    if (action === 'dismiss') {
        return (
            <SubscriptionBillingBanner
                title={title}
                subtitle={subtitle}
                rightIcon={LedgerraIcons.Close}
                rightIconAccessibilityLabel={translate('common.close')}
                onRightIconPress={dismissRetrySuccess}
            />
        );
    }
    // Compared with the subtitle below, so that a status which already says that the payment
    // failed isn't given the same news twice. Other subtitles get the sentence about the failed
    // try in front of them.
    const failedText = translate('subscription.status.failedText');
    // Offline the button is disabled and doesn't spin, even if a retry is still marked as running.
    // A press pays only if hasFullAccess() agrees at that moment.
    return (
        <SubscriptionBillingBanner
            isError={isError}
            title={title}
            // Somebody who owes something still does after a failed try, and has to learn that it was one.
            subtitle={
                hasRetryFailed && action === 'retry' && subtitle !== failedText
                    ? joinTexts(endSentence(translate('subscription.status.failed')), subtitle)
                    : subtitle
            }
            rightComponent={
                action === 'retry' ? (
                    <Button
                        success
                        text={translate(isOwing ? 'subscription.status.payNow' : 'subscription.status.tryAgain')}
                        isLoading={!!isRetrying && !isOffline}
                        isDisabled={isOffline}
                        onPress={() => hasFullAccess() && clearOutstandingBalance()}
                    />
                ) : (
                    <Button text={translate('subscription.status.ask')} onPress={() => navigateToDovettaChat()} />
                )
            }
        />
    );
}
