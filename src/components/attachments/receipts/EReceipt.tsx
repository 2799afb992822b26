/*
 * Draws a receipt card from a transaction's own data, and a wrapper that fits the card into a box
 * of any size. The wrapper measures its box, works out a scale, and passes the card a width that
 * fills the box again after scaling. The card itself is laid out in unscaled units and knows
 * nothing of the scale.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useEReceipt} from '@/hooks/attachments/useEReceipt';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getTransactionDetails} from '@/libs/model/ReportUtils';
import {getTransaction} from '@/libs/records/transactions';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {formatDay} from '@/libs/text/DateUtils';
import {StyleVariables, webStyle} from '@/styles';
import type {Transaction} from '@/types';

const ICONS = ['Receipt'] as const;
const CARD = {width: StyleVariables.eReceiptBGHWidth, height: StyleVariables.eReceiptBGHeight};
const ICON_SIDE = 56;
/**
 * Both type sizes of the amount share this line height, so a long amount does not move what stands
 * below it.
 */
const AMOUNT_LINE = {lineHeight: 56};
/** So many characters of an amount fit on the card in the largest type. */
const LONG_AMOUNT = 11;

/** Down to the merchant, with some room below it. */
const HEAD_HEIGHT = 200;

type EReceiptProps = {
    /**
     * Used only when no `transactionItem` is given.
     */
    transactionID?: string;
    transactionItem?: Transaction;
    onLoad?: () => void;
    /** A lower box shows a wider card. */
    width?: number;
};

/** The receipt of an expense that has no file: of a card payment, a trip, or a daily allowance with its rates. */
export function EReceipt({transactionID, transactionItem, onLoad, width = CARD.width}: EReceiptProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const transaction = useComputed(() => transactionItem ?? getTransaction(transactionID), [transactionItem, transactionID]);
    const details = useComputed(() => getTransactionDetails(transaction), [transaction]);
    const {primaryColor, secondaryColor, titleColor, MCCIcon, tripIcon, backgroundImage: Background} = useEReceipt(transaction);
    // The event reads the latest `onLoad`, while the effect that calls it runs once, on mount. A
    // new callback therefore does not make it fire again.
    const tellLoaded = useEffectEvent(() => onLoad?.());
    useEffect(() => {
        tellLoaded();
    }, []);
    // This return has to stay below the hooks, which must run in the same order on every render.
    if (!details) {
        return null;
    }

    const amount = convertToDisplayString(details.amount, details.currency);
    const rates = transaction?.comment?.customUnit?.subRates ?? [];
    // Each rate becomes a line of its own: quantity 2 and rate 5000 give the label "2 × name" and
    // the formatted value of 10000. Lines without a value, such as the card on an expense that has
    // none, are filtered out.
    const lines = [
        {label: translate('common.date'), value: formatDay(details.created)},
        {label: translate('receipt.card'), value: details.cardName},
        ...rates.map(({name, quantity, rate}) => ({label: `${quantity} × ${name}`, value: convertToDisplayString(quantity * rate, details.currency)})),
    ].filter(({value}) => value);
    const strong = {color: titleColor};
    // An amount of 11 characters still gets the large type, one of 12 the smaller headline. In the
    // style list `width` comes after `CARD` and so replaces its width, while the height stays.
    return (
        <View
            testID="EReceipt"
            style={[CARD, styles.overflowHidden, styles.br4, styles.p8, styles.gap2, styles.alignItemsCenter, {width, backgroundColor: primaryColor}]}
        >
            <View style={StyleSheet.absoluteFill}>
                <Background width={width} />
            </View>
            <Icon src={tripIcon ?? MCCIcon ?? icons.Receipt} fill={secondaryColor} width={ICON_SIDE} height={ICON_SIDE} />
            <Text numberOfLines={1} style={[amount.length > LONG_AMOUNT ? styles.textHeadline : styles.eReceiptAmount, AMOUNT_LINE, strong]}>
                {amount}
            </Text>
            <Text numberOfLines={3} style={[styles.textHeadline, styles.textAlignCenter, styles.mb5, strong]}>
                {details.merchant}
            </Text>
            {lines.map(({label, value}) => (
                <View key={label} style={[styles.w100, styles.flexRow, styles.justifyContentBetween, styles.gap3]}>
                    <Text style={[styles.flexShrink1, strong]}>{label}</Text>
                    <Text style={[styles.textStrong, strong]}>{value}</Text>
                </View>
            ))}
            <View style={styles.flex1} />
            <Text style={[styles.textLabel, strong]}>{translate('receipt.electronic')}</Text>
        </View>
    );
}

type EReceiptWithSizeCalculationProps = EReceiptProps & {receiptType?: string; shouldUseAspectRatio?: boolean};

/** The card, scaled to the width of its box. A box that is too low for all of it shows its head, amount included. */
export function EReceiptWithSizeCalculation({receiptType, shouldUseAspectRatio, ...card}: EReceiptWithSizeCalculationProps) {
    const styles = useThemeStyles();
    // Zero until the first layout, which makes the scale 0 and keeps the card from being drawn
    // before the box is known.
    const [box, setBox] = useState({width: 0, height: 0});
    const isPerDiem = receiptType === 'perDiem';
    // A daily allowance needs the ID here, even if a `transactionItem` is passed.
    if (isPerDiem && !card.transactionID) {
        return null;
    }
    // With the card's aspect ratio the box takes its height from its width; otherwise it fills the
    // height of its parent.
    const height = isPerDiem || shouldUseAspectRatio ? {aspectRatio: CARD.width / CARD.height} : styles.h100;
    // The smaller ratio wins, so the head fits in height. In a box 300 wide and 100 high where
    // height decides, the scale is 100 / 200 = 0.5 and the card is laid out 300 / 0.5 = 600 wide,
    // which shows as 300 again.
    const scale = Math.min(box.width / CARD.width, box.height / HEAD_HEIGHT);
    // The card is positioned absolutely, so its size cannot feed back into the box being measured.
    // The top left origin keeps the scaled card in the corner of the box.
    return (
        <View style={[styles.w100, height, styles.overflowHidden, webStyle({userSelect: 'none'})]} onLayout={({nativeEvent}) => setBox(nativeEvent.layout)}>
            {scale > 0 && (
                <View style={[styles.pAbsolute, {transform: [{scale}], transformOrigin: 'top left'}]}>
                    <EReceipt {...card} width={box.width / scale} />
                </View>
            )}
        </View>
    );
}
