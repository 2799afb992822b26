import {View} from 'react-native';
import {CONST} from '@/CONST';
import {joinTexts} from '@/common/joinTexts';
import {BulletList} from '@/components/kit/basics/BulletList';
import {Text} from '@/components/kit/basics/Text';
import {SentenceWithLink} from '@/components/workspace/SentenceWithLink';
import {useHasTeam2025Pricing} from '@/hooks/account/useHasTeam2025Pricing';
import {usePreferredCurrency} from '@/hooks/account/usePreferredCurrency';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getOwnedPaidPolicies, hasOtherVorrantWorkspaces} from '@/libs/model/PolicyUtils';
import {findCurrencyOfCard, getNextBillingDate, getSubscriptionPrice, type PaidPlan} from '@/libs/model/SubscriptionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {convertToShortDisplayString} from '@/libs/text/CurrencyUtils';
import {WorkspacesNote} from './PlanWithoutWorkspace';

const {CORPORATE, TEAM} = CONST.POLICY.TYPE;
const BENEFITS = ['benefit1', 'benefit2', 'benefit3', 'benefit4'] as const;

/** What changes with the next bill. Other workspaces on the upper plan keep the price where it is, and so somebody else's workspace tells nothing. */
function NewPrice({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const currency = findCurrencyOfCard(usePreferredCurrency());
    const isPerMember = useHasTeam2025Pricing();
    const subscription = usePrivateSubscription();
    const date = useComputed(getNextBillingDate, []);
    const paid = useComputed(() => getOwnedPaidPolicies(getAllPolicies(), getCurrentUserAccountID()), []);
    if (!paid.some(({id}) => id === policyID)) {
        return null;
    }
    if (hasOtherVorrantWorkspaces(paid, policyID)) {
        return (
            <View>
                <Text style={styles.textStrong}>{translate('workspace.downgrade.commonFeatures.benefits.headsUp')}</Text>
                <WorkspacesNote plan={TEAM} />
            </View>
        );
    }
    const priceOf = (plan: PaidPlan) => getSubscriptionPrice(plan, currency, subscription?.type, isPerMember);
    const count = new Set(paid.flatMap(({employeeList}) => Object.keys(employeeList ?? {}))).size;
    const show = (amount: number) => convertToShortDisplayString(amount, currency);
    return (
        <Text>
            {joinTexts(
                translate('workspace.downgrade.newPrice', {
                    newPrice: show(priceOf(TEAM)),
                    oldPrice: show(priceOf(CORPORATE)),
                    isPerMember,
                    date,
                }),
                isPerMember && translate('workspace.downgrade.newTotal', {count, total: show(count * priceOf(TEAM))}),
            )}
        </Text>
    );
}

/** What the lower plan lacks, and what it costs from when on. */
export function DowngradeIntro({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.m5, styles.p5, styles.br4, styles.highlightBG, styles.gap4]}>
            <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                {translate('workspace.downgrade.commonFeatures.title')}
            </Text>
            <BulletList
                header={translate('workspace.downgrade.commonFeatures.note')}
                items={BENEFITS.map((benefit) => translate(`workspace.downgrade.commonFeatures.benefits.${benefit}`))}
            />
            <SentenceWithLink
                text={translate('workspace.downgrade.commonFeatures.benefits.note')}
                link={translate('workspace.downgrade.commonFeatures.benefits.pricingPage')}
                href={CONST.PRICING}
            />
            <NewPrice policyID={policyID} />
            <Text>
                {translate('workspace.downgrade.commonFeatures.benefits.confirm')}{' '}
                <Text style={styles.textStrong}>{translate('workspace.downgrade.commonFeatures.benefits.warning')}</Text>
            </Text>
        </View>
    );
}
