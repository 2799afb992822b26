/*
 * Shows a banner whose button turns on the app's own cards for the workspace, provided the full
 * access check passes. It renders nothing for a policy that already has them enabled, so it
 * disappears once the policy reflects the change.
 */
import {View} from 'react-native';
import {BillingBanner} from '@/components/account/BillingBanner';
import {Button} from '@/components/kit/buttons/Button';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {enableLedgerraCard} from '@/libs/actions/Policy/features';
import type {Policy} from '@/types';

const PICTURES = ['LedgerraCard'] as const;

/** Tells companies with cards of a bank that there are some of the app's own, as long as they are off. */
export function WorkspaceCompanyCardLedgerraCardPromotionBanner({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {LedgerraCard} = useMemoizedLazyIllustrations(PICTURES);
    // A function, called on press rather than while rendering, so the banner is shown without
    // regard to access.
    const hasFullAccess = useFullAccess();
    // Stays below the hooks: returning before them would change their number between renders when
    // the policy's flag flips, which React does not allow.
    if (policy.areLedgerraCardsEnabled) {
        return null;
    }
    return (
        <View style={[styles.cardSectionContainer, styles.mh0, styles.workspaceSection]}>
            <BillingBanner
                icon={LedgerraCard}
                title={translate('workspace.companyCards.promotion.title')}
                subtitle={translate('workspace.companyCards.promotion.subtitle')}
                subtitleStyle={styles.textLabelSupporting}
                rightComponent={
                    <Button
                        text={translate('workspace.companyCards.promotion.button')}
                        onPress={() => hasFullAccess() && enableLedgerraCard(policy.id, true, true)}
                    />
                }
            />
        </View>
    );
}
