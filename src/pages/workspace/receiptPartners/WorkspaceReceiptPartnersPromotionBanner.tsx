/*
 * Draws a banner that offers the receipt partner to a workspace, with a button to start and a
 * cross to dismiss it. The component keeps no state of its own: the policy tells whether the offer
 * still makes sense, and useDismissedUberBanners remembers the dismissal.
 */
import {BillingBanner} from '@/components/account/BillingBanner';
import {Button} from '@/components/kit/buttons/Button';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {enablePolicyReceiptPartners, navigateToReceiptPartnersPage} from '@/libs/actions/Policy/features';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {LedgerraIcons} from '@/styles';
import type {Policy} from '@/types';
import {useDismissedUberBanners} from './useDismissedUberBanners';

const PICTURES = ['ReceiptUpload'] as const;

/** Offers receipts that come by themselves, until somebody takes the offer or has seen enough of it. */
export function WorkspaceReceiptPartnersPromotionBanner({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ReceiptUpload} = useMemoizedLazyIllustrations(PICTURES);
    const {id, receiptPartners} = policy;
    const {isDismissed, setAsDismissed} = useDismissedUberBanners({policyID: id});
    // The value isDismissed is also true while the stored answer is still loading, so the banner
    // doesn't flash up for somebody who dismissed it before. Hooks have to stay above this return,
    // since React needs the same ones in the same order on each render.
    if (isDismissed || receiptPartners?.uber?.enabled || !isPaidGroupPolicy(policy)) {
        return null;
    }
    // Two flags are in play: receiptPartners.enabled is the workspace's feature, uber.enabled the
    // connection itself. With the feature on, the button only navigates; with it off or not set,
    // the feature is enabled first.
    const start = () => (receiptPartners?.enabled ? navigateToReceiptPartnersPage(id) : enablePolicyReceiptPartners(id, true, true));
    return (
        <BillingBanner
            icon={ReceiptUpload}
            title={translate('workspace.receiptPartners.uber.banner.title')}
            subtitle={translate('workspace.receiptPartners.uber.banner.subtitle')}
            subtitleStyle={styles.textLabelSupporting}
            style={[styles.sectionCard, styles.workspaceSection]}
            rightIcon={LedgerraIcons.Close}
            rightIconAccessibilityLabel={translate('common.dismiss')}
            onRightIconPress={setAsDismissed}
            rightComponent={<Button success text={translate('workspace.receiptPartners.uber.banner.button')} onPress={start} />}
        />
    );
}
