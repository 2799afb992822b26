/*
 * Shows the current plan with buttons to compare plans and to open the pricing page, and an error
 * row for a workspace whose type field carries an error. One state flag opens and closes the
 * comparison modal. The modal hands its onClose to both cards, which puts them into their
 * comparison look and lets their action button close the modal before it goes on. Without a plan
 * nothing is rendered.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {Section} from '@/components/kit/layout/Section';
import {Modal} from '@/components/kit/overlays/Modal';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useSubscriptionPlan} from '@/hooks/account/useSubscriptionPlan';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openExternalLink} from '@/libs/actions/Link';
import {closeFieldErrors, inWorkspace} from '@/libs/actions/settings';
import type {PaidPlan} from '@/libs/model/SubscriptionUtils';
import {SubscriptionPlanCard} from './SubscriptionPlanCard';
import {usePlanWorkspaces} from './usePlanWorkspaces';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;

type ComparePlansModalProps = {plan: PaidPlan; isVisible: boolean; onClose: () => void};

/** Both plans: side by side, or one below the other on a phone. */
function ComparePlansModal({plan, isVisible, onClose}: ComparePlansModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Serves as the visible header and as the accessibility label, so both name the modal alike.
    const title = translate('subscription.yourPlan.compare');
    // The order is fixed, TEAM and then CORPORATE, whichever plan is current. With TEAM as the
    // plan, the first card is marked as current and the second offers the upgrade.
    return (
        <Modal isVisible={isVisible} type={CONST.MODAL.MODAL_TYPE.CENTERED} accessibilityLabel={title} onClose={onClose} shouldHandleNavigationBack>
            <HeaderWithBackButton title={title} onBackButtonPress={onClose} />
            <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                <Text style={styles.textSupportingNormal}>{translate('subscription.yourPlan.compareText')}</Text>
                <View style={[styles.gap4, !shouldUseNarrowLayout && styles.flexRow]}>
                    {[TEAM, CORPORATE].map((shown) => (
                        <SubscriptionPlanCard key={shown} plan={shown} isCurrent={shown === plan} closeComparisonModal={onClose} />
                    ))}
                </View>
            </ScrollView>
        </Modal>
    );
}

/**
 * Opens an external page and changes nothing in the subscription.
 */
function SaveWithLedgerraButton() {
    const {translate} = useLocalize();
    return <Button large text={translate('subscription.yourPlan.saveWithLedgerra')} onPress={() => openExternalLink(CONST.PRICING)} />;
}

/** The plan that somebody pays for, and the way to the other. */
export function SubscriptionPlan() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const plan = useSubscriptionPlan();
    // Only the first workspace with an error on its type is taken, so a dismissal concerns that
    // one workspace.
    const refused = usePlanWorkspaces(CORPORATE).find(({errorFields}) => errorFields?.type);
    const [isComparing, setIsComparing] = useState(false);
    // This return has to stay below the hooks, because React needs them called in the same order
    // on each render. It also narrows the plan to a defined one for the cards.
    if (!plan) {
        return null;
    }
    // The card gets no closeComparisonModal here, so it is drawn without a frame and offers the
    // settings instead of a disabled button. The error row is rendered even when no workspace was
    // refused, which is why its onDismiss checks for one before it uses the ID.
    return (
        <Section isCentralPane title={translate('subscription.yourPlan.heading')}>
            <View style={styles.gap4}>
                <ErrorMessageRow errors={refused?.errorFields?.type} onDismiss={() => refused && closeFieldErrors(inWorkspace(refused.id), 'type')} />
                <SubscriptionPlanCard plan={plan} isCurrent />
                <Button large text={translate('subscription.yourPlan.compare')} onPress={() => setIsComparing(true)} />
                <SaveWithLedgerraButton />
                <ComparePlansModal plan={plan} isVisible={isComparing} onClose={() => setIsComparing(false)} />
            </View>
        </Section>
    );
}
