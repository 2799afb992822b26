/*
 * Builds the section that tells how the subscription is paid. CardSection reads the subscription
 * and the list of funds, settles which card is charged if there is one, and passes the result down
 * to the subtitle and to either the card's row or a line on why none is shown. The banner about
 * the payment stands above that, and the rows for the history and the tax exemption below. A
 * subscription paid by a company overrides the person's own card throughout.
 */
import {Platform, View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useFullAccess} from '@/hooks/account/useFullAccess';
import {usePrivateSubscription} from '@/hooks/account/usePrivateSubscription';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {requestTaxExempt, searchBillingExpenses} from '@/libs/actions/Subscription';
import {getCardForSubscriptionBilling} from '@/libs/model/CardUtils';
import {getNextBillingDate} from '@/libs/model/SubscriptionUtils';
import {StyleVariables} from '@/styles';
import type {Fund} from '@/types';
import {BillingStatusBanner} from './BillingStatusBanner';

/**
 * An empty nextPaymentDate stands for no date to show.
 */
type Subtitle = {translate: Translate; hasDefaultCard: boolean; nextPaymentDate: string};

export function getSectionSubtitle({translate, hasDefaultCard, nextPaymentDate}: Subtitle): string {
    // The sentence names a date, so a card alone isn't enough. A card without a date and a date
    // without a card both get the text for the platform.
    if (hasDefaultCard && nextPaymentDate) {
        return translate('subscription.cardSection.cardNextPayment', nextPaymentDate);
    }
    // A browser is no mobile app.
    return translate(Platform.OS === 'web' ? 'subscription.cardSection.onlyShown' : 'subscription.mobileReducedFunctionalityMessage');
}

/**
 * Covers two cases: a company pays, or no card was found. One flag picks both the icon and the
 * text, so the warning icon appears only with the second.
 */
function CardSectionDataEmpty({isPaidByCompany}: {isPaidByCompany: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const text = translate(isPaidByCompany ? 'subscription.cardSection.paidByCompany' : 'subscription.cardSection.cardNotFound');
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
            <Icon
                src={isPaidByCompany ? 'CreditCard' : 'CreditCardExclamation'}
                fill={theme.icon}
                width={StyleVariables.iconSizeMedium}
                height={StyleVariables.iconSizeMedium}
            />
            <Text style={[styles.mutedNormalTextLabel, styles.textStrong, styles.flex1]}>{text}</Text>
        </View>
    );
}

function BillingCard({card: {accountData = {}}}: {card: Fund}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The defaults keep a fund with gaps in its data from failing at slice or printing undefined.
    // A number that ends in 4242 is shown by those four digits, and month 3 of 2030 reads 03/2030.
    const {cardMonth = 0, cardNumber = '', cardYear = ''} = accountData;
    return (
        <MenuItem
            icon="CreditCard"
            interactive={false}
            title={translate('subscription.cardSection.card', cardNumber.slice(-4))}
            description={translate('subscription.cardSection.expires', `${String(cardMonth).padStart(2, '0')}/${cardYear}`)}
            wrapperStyle={styles.sectionMenuItemTopDescription}
        />
    );
}

/** How the subscription is paid. */
export function CardSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const hasFullAccess = useFullAccess();
    const subscription = usePrivateSubscription();
    const [fundList] = useKorundWithSnapshot(KORUNDKEYS.FUND_LIST);
    const nextBillingDate = useComputed(getNextBillingDate, []);
    // Without a subscription the date is dropped, so getSectionSubtitle doesn't announce a next
    // payment even if a card is there.
    const nextPaymentDate = subscription ? nextBillingDate : '';
    const isPaidByCompany = !!subscription?.isPaidByCompany;
    // A card of one's own is not charged then.
    const card = isPaidByCompany ? undefined : getCardForSubscriptionBilling(fundList);
    // Access is checked at the press. Without it neither step happens, so no chat opens about a
    // request that wasn't made.
    const askForExemption = () => {
        if (hasFullAccess()) {
            requestTaxExempt();
            navigateToDovettaChat();
        }
    };
    // The offer to ask for an exemption needs a subscription that isn't exempt yet; an exempt one
    // gets the line of text instead. While there is no subscription, neither is shown, but the
    // history stays within reach.
    return (
        <Section
            isCentralPane
            subtitleMuted
            title={translate('subscription.cardSection.title')}
            subtitle={isPaidByCompany ? '' : getSectionSubtitle({translate, hasDefaultCard: !!card, nextPaymentDate})}
        >
            <View style={styles.gap4}>
                <BillingStatusBanner />
                {card ? <BillingCard card={card} /> : <CardSectionDataEmpty isPaidByCompany={isPaidByCompany} />}
                {!!subscription?.isTaxExempt && <Text style={styles.textSupportingNormal}>{translate('subscription.cardSection.taxExempt')}</Text>}
                <View>
                    <MenuItem
                        icon="History"
                        title={translate('subscription.cardSection.history')}
                        shouldShowRightIcon
                        wrapperStyle={styles.sectionMenuItemTopDescription}
                        onPress={searchBillingExpenses}
                    />
                    {!!subscription && !subscription.isTaxExempt && (
                        <MenuItem
                            icon="Coins"
                            title={translate('subscription.cardSection.requestTaxExempt')}
                            shouldShowRightIcon
                            wrapperStyle={styles.sectionMenuItemTopDescription}
                            onPress={askForExemption}
                        />
                    )}
                </View>
            </View>
        </Section>
    );
}
