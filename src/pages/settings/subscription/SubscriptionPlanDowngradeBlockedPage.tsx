/*
 * Explains that a downgrade is not possible yet, with the number of members committed to and the
 * end date. The page reads the subscription from the store, formats its end date and passes both
 * to an inner component that only draws them. The back button in the header and the close button
 * in the footer share one function, so both ways out do the same.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {formatSubscriptionEndDate} from '@/libs/model/SubscriptionUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {Subscription} from '@/types';

/**
 * The one access variant for which the wrapper is told to refuse the page.
 */
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;
/**
 * Takes no arguments, so a press event handed to it doesn't reach Navigation.goBack.
 */
const goBack = () => Navigation.goBack();

type SubscriptionPlanDowngradeBlockedProps = {
    /**
     * Undefined while the store holds no subscription; the text then speaks of 0 members.
     */
    privateSubscription: Subscription | undefined;
    /**
     * Ready for display, since it goes into the sentence as it is.
     */
    formattedSubscriptionEndDate: string;
    onClosePress: () => void;
};

function SubscriptionPlanDowngradeBlocked({privateSubscription, formattedSubscriptionEndDate: date, onClosePress}: SubscriptionPlanDowngradeBlockedProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The outer view fills the height and has two children, so the text stays at the top and the
    // footer at the bottom.
    return (
        <View style={[styles.flex1, styles.justifyContentBetween]}>
            <View style={[styles.ph5, styles.gap3]}>
                <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                    {translate('subscription.subscriptionSize.youCantDowngrade')}
                </Text>
                <Text>{translate('subscription.subscriptionSize.youAlreadyCommitted', {size: privateSubscription?.userCount ?? 0, date})}</Text>
            </View>
            <FixedFooter>
                <Button success large text={translate('common.close')} onPress={onClosePress} />
            </FixedFooter>
        </View>
    );
}

/** Why the lower plan can't be chosen during an annual subscription. */
export function SubscriptionPlanDowngradeBlockedPage() {
    const {translate} = useLocalize();
    const [subscription] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION);
    // The end date is undefined when there is no subscription, so formatSubscriptionEndDate has to
    // cope with that.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage testID="SubscriptionPlanDowngradeBlockedPage" title={translate('workspace.common.planType')} onBackButtonPress={goBack}>
                <SubscriptionPlanDowngradeBlocked
                    privateSubscription={subscription}
                    formattedSubscriptionEndDate={formatSubscriptionEndDate(subscription?.endDate)}
                    onClosePress={goBack}
                />
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
