/*
 * Fits the general billing banner to the subscription page. One flag, isError, decides both the
 * indicator and the fallback picture, and the styles are fixed here. What the caller gives for the
 * right end of the banner is passed on untouched.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {BillingBanner} from '@/components/account/BillingBanner';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
const PICTURES = ['CheckmarkCircle', 'CreditCardEyes'] as const;

type SubscriptionBillingBannerProps = {
    title?: string;
    subtitle?: string;
    icon?: ImageAsset;
    isError?: boolean;
    rightIcon?: ImageAsset;
    onRightIconPress?: () => void;
    rightIconAccessibilityLabel?: string;
    rightComponent?: ReactNode;
};

/** What is up with the payment of the subscription. */
export function SubscriptionBillingBanner({title, subtitle, icon, isError = false, ...end}: SubscriptionBillingBannerProps) {
    const styles = useThemeStyles();
    const {CheckmarkCircle, CreditCardEyes} = useMemoizedLazyIllustrations(PICTURES);
    // The rest props are spread first, so the props after them would win over any of the same
    // name. A caller's icon takes precedence; without one, an error shows CreditCardEyes and
    // anything else CheckmarkCircle.
    return (
        <BillingBanner
            {...end}
            title={title}
            subtitle={subtitle}
            icon={icon ?? (isError ? CreditCardEyes : CheckmarkCircle)}
            brickRoadIndicator={isError ? ERROR : INFO}
            subtitleStyle={styles.textSupporting}
            style={[styles.hoveredComponentBG, styles.br4]}
        />
    );
}
