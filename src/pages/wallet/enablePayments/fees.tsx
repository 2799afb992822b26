/*
 * Draws the wallet's fees twice, as a short table and as a long list with explanations. Both build
 * their rows from translations and shared constants on each render and keep no state. The instant
 * transfer rate is read from one constant in both, so the two can't disagree. The short form alone
 * depends on the wallet, and just for the line that names the issuer.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import type {Maybe, UserWallet} from '@/types';

const {BANCORP_WALLET_PROGRAM_ID, PROGRAM_ISSUERS, TRANSFER_METHOD_TYPE_FEE} = CONST.WALLET;
/**
 * RATE is printed as it stands with a percent sign, so it has to be a percentage and not a
 * fraction: 1.5 would show as 1.5%, and 0.015 as 0.015%. MINIMUM_FEE is an amount of money and
 * goes through the currency formatter.
 */
const {MINIMUM_FEE, RATE} = TRANSFER_METHOD_TYPE_FEE.INSTANT;
const {USD} = CONST.CURRENCY;

/** So much of a person's money is insured, in cents. */
const INSURED = 25_000_000;

/** What the wallet costs, at a glance. */
export function ShortTermsForm({userWallet}: {userWallet: Maybe<UserWallet>}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Zero goes through the formatter too, so free services are written in the same style and
    // language as real amounts.
    const nothing = convertToDisplayString(0, USD);
    // Each row is a title and a ready-made text, which lets money and a percentage stand in one
    // column. The title is also the React key, so two rows must not share one.
    const rows = [
        [translate('termsStep.keeping'), nothing],
        [translate('termsStep.paying'), nothing],
        [translate('termsStep.filling'), nothing],
        [translate('termsStep.toBank'), nothing],
        [translate('termsStep.toDebitCard'), `${RATE}%`],
    ] as const;
    // The issuer is named for one program only. While the wallet is undefined the comparison
    // fails, and the table is shown without that line.
    return (
        <View style={[styles.border, styles.p5, styles.gap3]}>
            {userWallet?.walletProgramID === BANCORP_WALLET_PROGRAM_ID && (
                <Text style={styles.textLabelSupporting}>{translate('termsStep.issuedBy', {issuer: PROGRAM_ISSUERS.BANCORP_BANK})}</Text>
            )}
            {rows.map(([title, amount]) => (
                <View key={title} style={[styles.flexRow, styles.justifyContentBetween, styles.gap3]}>
                    <Text style={styles.flexShrink1}>{title}</Text>
                    <Text style={[styles.textStrong, styles.textTabular]}>{amount}</Text>
                </View>
            ))}
        </View>
    );
}

/**
 * The two optional texts are the small second lines, one under the title and one under the amount.
 * The details are required, so no fee goes unexplained.
 */
type LongTermsRow = {title: string; subTitle?: string; rightText: string; subRightText?: string; details: string};

/** The terms with all that there is to know of each fee. */
export function LongTermsForm() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const nothing = convertToDisplayString(0, USD);
    // Formatted once and used twice in the instant row, under the rate and within its details, so
    // both name the same minimum.
    const least = convertToDisplayString(MINIMUM_FEE, USD);
    // As in the short form, titles serve as keys and have to differ. A second kind of transfer to
    // the same place would need a title of its own, as the subtitle isn't part of the key.
    const rows: LongTermsRow[] = [
        {title: translate('termsStep.longTermsForm.opening'), rightText: nothing, details: translate('termsStep.longTermsForm.openingDetails')},
        {title: translate('termsStep.longTermsForm.sending'), rightText: nothing, details: translate('termsStep.longTermsForm.sendingDetails')},
        {
            title: translate('termsStep.toBank'),
            subTitle: translate('termsStep.longTermsForm.standard'),
            rightText: nothing,
            details: translate('termsStep.longTermsForm.standardDetails'),
        },
        {
            title: translate('termsStep.toDebitCard'),
            subTitle: translate('termsStep.longTermsForm.instant'),
            rightText: `${RATE}%`,
            subRightText: translate('termsStep.longTermsForm.atLeast', {amount: least}),
            details: translate('termsStep.longTermsForm.electronicFundsInstantDetails', {percentage: RATE, amount: least}),
        },
    ];
    // The double negation turns a missing or empty text into false, which draws nothing; a bare
    // empty string inside a View can be an error in React Native. The closing line gives the
    // insured sum, where 25,000,000 cents come out as 250,000 dollars.
    return (
        <View style={styles.gap5}>
            {rows.map(({title, subTitle, rightText, subRightText, details}) => (
                <View key={title} style={styles.gap2}>
                    <View style={[styles.flexRow, styles.gap3]}>
                        <View style={{flex: 4}}>
                            <Text>{title}</Text>
                            {!!subTitle && <Text style={styles.textMicroSupporting}>{subTitle}</Text>}
                        </View>
                        <View style={[styles.flex1, styles.alignItemsEnd]}>
                            <Text style={[styles.textStrong, styles.textTabular]}>{rightText}</Text>
                            {!!subRightText && <Text style={[styles.textMicroSupporting, styles.textAlignRight]}>{subRightText}</Text>}
                        </View>
                    </View>
                    <Text style={styles.textLabelSupporting}>{details}</Text>
                </View>
            ))}
            <Text style={styles.textLabelSupporting}>
                {translate('termsStep.longTermsForm.fdicInsuranceBancorp', {amount: convertToDisplayString(INSURED, USD)})}
            </Text>
        </View>
    );
}
