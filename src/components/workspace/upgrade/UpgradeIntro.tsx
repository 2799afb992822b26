import {View} from 'react-native';
import {CONST} from '@/CONST';
import {BulletList} from '@/components/kit/basics/BulletList';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useHasTeam2025Pricing} from '@/hooks/account/useHasTeam2025Pricing';
import {usePreferredCurrency} from '@/hooks/account/usePreferredCurrency';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {findCurrencyOfCard, getSubscriptionPrice, type PaidPlan} from '@/libs/model/SubscriptionUtils';
import {convertToShortDisplayString} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import type {Errors, ValueOf} from '@/types';

const FEATURES = CONST.UPGRADE_FEATURE_INTRO_MAPPING;
const PICTURES = Object.values(FEATURES).map(({icon}) => icon);
const PICTURE_SIZE = 64;
const BENEFITS = ['benefit1', 'benefit2', 'benefit3', 'benefit4'] as const;

export type PaidFeature = ValueOf<typeof FEATURES>;

function usePriceTexts(plan: PaidPlan) {
    const currency = findCurrencyOfCard(usePreferredCurrency());
    const hasTeam2025Pricing = useHasTeam2025Pricing();
    const subscription = usePrivateSubscription();
    const {environmentURL} = useEnvironment();
    return {
        hasTeam2025Pricing,
        formattedPrice: convertToShortDisplayString(getSubscriptionPrice(plan, currency, subscription?.type, hasTeam2025Pricing), currency),
        subscriptionLink: `${environmentURL}/${ROUTES.SETTINGS_SUBSCRIPTION.route}`,
    };
}

/** What the upper plan brings. */
function GenericFeaturesView() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {subscriptionLink, ...price} = usePriceTexts(CONST.POLICY.TYPE.CORPORATE);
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
    const {subscriptionLink, ...price} = usePriceTexts(feature.plan);
    return (
        <>
            <ImageSVG src={pictures[feature.icon]} width={PICTURE_SIZE} height={PICTURE_SIZE} />
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {translate(`workspace.upgrade.${feature.id}.title`)}
            </Text>
            <Text style={styles.textSupportingNormal}>{translate(`workspace.upgrade.${feature.id}.description`)}</Text>
            <RenderHTML html={translate(`workspace.upgrade.${feature.id}.onlyAvailableOnPlan`, price)} />
            <RenderHTML html={translate('workspace.upgrade.note', {subscriptionLink})} />
        </>
    );
}

type UpgradeIntroProps = {
    /** Without one the upper plan is introduced as a whole. */
    feature?: PaidFeature;
    onUpgrade: () => void;
    /** What else there is to know before it costs something. */
    note?: string;
    isLoading?: boolean;
    /** Why the last try was refused. */
    errors?: Errors | null;
};

/** A paid feature with its price, and the button that brings it. */
export function UpgradeIntro({feature, onUpgrade, note, isLoading = false, errors}: UpgradeIntroProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.m5, styles.p5, styles.br4, styles.highlightBG, styles.gap4]}>
            {feature ? <FeatureView feature={feature} /> : <GenericFeaturesView />}
            {!!note && <Text style={styles.textSupportingNormal}>{note}</Text>}
            <ErrorMessageRow errors={errors} />
            <Button
                success
                large
                pressOnEnter
                text={translate(feature ? 'workspace.upgrade.upgradeToUnlock' : 'confirmation.upgrade')}
                isLoading={isLoading}
                onPress={onUpgrade}
            />
        </View>
    );
}
