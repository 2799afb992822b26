import {useEffect} from 'react';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useHasSubscription} from '@/hooks/account/useSubscriptionPlan';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {openSubscriptionPage} from '@/libs/actions/Subscription';
import {Navigation} from '@/libs/Navigation';
import {SettingsPageFrame} from '@/pages/frames/SettingsPageFrame';
import {SCREENS} from '@/SCREENS';
import {CardSection} from './CardSection';
import {SubscriptionPlan} from './SubscriptionPlan';

const PICTURES = ['CreditCardsNew'] as const;

/** What somebody pays for their workspaces, and how. There is nothing to see for others. */
export function SubscriptionSettingsPage({route}: {route: {params?: {backTo?: string}}}) {
    const {translate} = useLocalize();
    const {CreditCardsNew} = useMemoizedLazyIllustrations(PICTURES);
    const hasSubscription = useHasSubscription();
    const [isLoadingApp = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    useEffect(openSubscriptionPage, []);
    useEffect(() => {
        if (!hasSubscription && !isLoadingApp) {
            // The navigator around the page takes orders only once it is mounted itself, which is after its pages
            Navigation.setNavigationActionToMicrotaskQueue(() => Navigation.removeScreenFromNavigationState(SCREENS.SETTINGS.SUBSCRIPTION.ROOT));
        }
    }, [hasSubscription, isLoadingApp]);

    if (!hasSubscription) {
        return isLoadingApp ? <FullScreenLoadingIndicator /> : null;
    }
    const goBack = () => (Navigation.getShouldPopToSidebar() ? Navigation.popToSidebar() : Navigation.goBack(route.params?.backTo));
    return (
        <SettingsPageFrame
            testID="SubscriptionSettingsPage"
            title={translate('workspace.common.subscription')}
            icon={CreditCardsNew}
            onBackButtonPress={goBack}
        >
            <CardSection />
            <SubscriptionPlan />
        </SettingsPageFrame>
    );
}
