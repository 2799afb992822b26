/*
 * Draws one plan with its picture, texts, benefits and action button. The texts and the picture
 * come from getSubscriptionPlanInfo, which is fed with the card currency, the subscription type
 * and the pricing flag. Whether closeComparisonModal is given switches between two looks: a framed
 * card in the comparison, or a plain one on the page. The callback is not called here but passed
 * on to the action button.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {useHasTeam2025Pricing} from '@/hooks/account/useHasTeam2025Pricing';
import {usePreferredCurrency} from '@/hooks/account/usePreferredCurrency';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {findCurrencyOfCard, getSubscriptionPlanInfo, type PaidPlan} from '@/libs/model/SubscriptionUtils';
import {LedgerraIcons} from '@/styles';
import {SubscriptionPlanCardActionButton} from './SubscriptionPlanCardActionButton';

const PICTURES = ['Mailbox', 'ShieldYellow'] as const;
const PICTURE_SIZE = 64;

/**
 * The number of columns must be at least 1, as it is a divisor. The texts serve as React keys, so
 * the benefits of a plan have to differ from each other.
 */
function Benefits({benefits, columns}: {benefits: readonly string[]; columns: number}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Cuts the list into rows of at most that many columns. Five benefits in two columns give
    // ceil(5 / 2) = 3 rows: items 0 and 1, items 2 and 3, then item 4 alone. slice stops at the
    // end of the array, so the last row may be short, and an empty list gives no rows.
    const rows = Array.from({length: Math.ceil(benefits.length / columns)}, (_, row) => benefits.slice(row * columns, (row + 1) * columns));
    return (
        <View role="list">
            {rows.map((row) => (
                <View key={row.join()} style={[styles.flexRow, styles.gap3]}>
                    {row.map((benefit) => (
                        <View key={benefit} role="listitem" style={[styles.flex1, styles.flexRow, styles.gap2, columns > 1 ? styles.mt3 : styles.mt2]}>
                            <Icon small src={LedgerraIcons.Checkmark} fill={theme.iconSuccessFill} />
                            <Text style={[styles.textLabelSupporting, styles.flex1]}>{benefit}</Text>
                        </View>
                    ))}
                </View>
            ))}
        </View>
    );
}

type SubscriptionPlanCardProps = {
    plan: PaidPlan;
    isCurrent: boolean;
    /**
     * Doubles as a flag: SubscriptionPlan leaves it out for the card on the page and gives it to
     * those in the modal.
     */
    closeComparisonModal?: () => void;
};

/** A plan with its price and what it brings. */
export function SubscriptionPlanCard({plan, isCurrent, closeComparisonModal}: SubscriptionPlanCardProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    // The plan info gets the result of this mapping, not the raw preference.
    const currency = findCurrencyOfCard(usePreferredCurrency());
    const subscription = usePrivateSubscription();
    const hasTeam2025Pricing = useHasTeam2025Pricing();
    const isCompared = !!closeComparisonModal;
    // The subscription can be missing, and then its type goes in as undefined.
    const info = getSubscriptionPlanInfo(translate, plan, subscription?.type, currency, isCompared, hasTeam2025Pricing, illustrations);
    // Compared cards keep their benefits in one column even on a wide screen, because two cards
    // share the width there; only the single card on a wide screen uses two. flex1 gives the
    // compared cards equal widths and is left off in the narrow layout, where they are stacked.
    return (
        <View style={[styles.gap4, isCompared && [styles.p5, styles.br4, styles.highlightBG, !shouldUseNarrowLayout && styles.flex1]]}>
            <View style={[styles.flexRow, styles.justifyContentBetween]}>
                <ImageSVG src={info.src} width={PICTURE_SIZE} height={PICTURE_SIZE} />
                {isCompared && isCurrent && <SelectCircle isChecked />}
            </View>
            <View style={styles.gap1}>
                <Text role={CONST.ROLE.HEADER} aria-level={3} style={styles.textHeadlineH1}>
                    {info.title}
                </Text>
                <Text style={styles.textStrong}>{info.subtitle}</Text>
                {!!info.note && <Text style={styles.textLabelSupporting}>{info.note}</Text>}
            </View>
            <Text style={styles.textSupportingNormal}>{info.description}</Text>
            <Benefits benefits={info.benefits} columns={shouldUseNarrowLayout || isCompared ? 1 : 2} />
            <SubscriptionPlanCardActionButton plan={plan} isCurrent={isCurrent} closeComparisonModal={closeComparisonModal} />
        </View>
    );
}
