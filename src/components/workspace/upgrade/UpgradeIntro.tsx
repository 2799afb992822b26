import {View} from 'react-native';
import {CONST} from '@/CONST';
import {BulletList} from '@/components/kit/basics/BulletList';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useHasTeam2025Pricing} from '@/hooks/account/useHasTeam2025Pricing';
import {usePreferredCurrency} from '@/hooks/account/usePreferredCurrency';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {convertToShortDisplayString} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import type {ValueOf} from '@/types';

const FEATURES = CONST.UPGRADE_FEATURE_INTRO_MAPPING;
const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const PICTURES = Object.values(FEATURES).map(({icon}) => icon);
const PICTURE_SIZE = 64;
const BENEFITS = ['benefit1', 'benefit2', 'benefit3', 'benefit4'] as const;

export type PaidFeature = ValueOf<typeof FEATURES>;

const OF_LOWER_PLAN: readonly PaidFeature[] = [FEATURES.approvals, FEATURES.categories, FEATURES.distanceRates, FEATURES.reports, FEATURES.travel];

function usePriceTexts(plan: typeof CORPORATE | typeof TEAM) {
    const preferred = usePreferredCurrency();
    const hasTeam2025Pricing = useHasTeam2025Pricing();
    const {environmentURL} = useEnvironment();
    const currency = Object.values(CONST.PAYMENT_CARD_CURRENCY).find((code) => code === preferred) ?? CONST.PAYMENT_CARD_CURRENCY.USD;
    return {
        hasTeam2025Pricing,
        formattedPrice: convertToShortDisplayString(CONST.SUBSCRIPTION.STARTING_PRICES[currency][plan], currency),
        subscriptionLink: `${environmentURL}/${ROUTES.SETTINGS_SUBSCRIPTION.route}`,
    };
}

/** What the upper plan brings. */
function GenericFeaturesView() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {subscriptionLink, ...price} = usePriceTexts(CORPORATE);
    return (
        <>
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {translate('workspace.upgrade.commonFeatures.title')}
            </Text>
            <BulletList
                header={translate('workspace.upgrade.commonFeatures.note')}
                items={BENEFITS.map((benefit) => translate(`workspace.upgrade.commonFeatures.benefits.${benefit}`))}
            />
            <RenderHTML html={translate('workspace.upgrade.commonFeatures.benefits.startsAtFull', {...price, learnMoreMethodsRoute: subscriptionLink})} />
        </>
    );
}

function FeatureView({feature}: {feature: PaidFeature}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const pictures = useMemoizedLazyIllustrations(PICTURES);
    const price = usePriceTexts(OF_LOWER_PLAN.includes(feature) ? TEAM : CORPORATE);
    return (
        <>
            <ImageSVG src={pictures[feature.icon]} width={PICTURE_SIZE} height={PICTURE_SIZE} />
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {translate(`workspace.upgrade.${feature.id}.title`)}
            </Text>
            <Text style={styles.textSupportingNormal}>{translate(`workspace.upgrade.${feature.id}.description`)}</Text>
            <RenderHTML html={translate(`workspace.upgrade.${feature.id}.onlyAvailableOnPlan`, price)} />
        </>
    );
}

/** A paid feature with its price, or without one the upper plan as a whole. */
export function UpgradeIntro({feature, onUpgrade}: {feature?: PaidFeature; onUpgrade: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.m5, styles.p5, styles.br4, styles.highlightBG, styles.gap4]}>
            {feature ? <FeatureView feature={feature} /> : <GenericFeaturesView />}
            <Button success large pressOnEnter text={translate(feature ? 'workspace.upgrade.upgradeToUnlock' : 'confirmation.upgrade')} onPress={onUpgrade} />
        </View>
    );
}
