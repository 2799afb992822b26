/*
 * Draws the cells of a single expense: type, merchant or description, category, tag, tax, total,
 * comments, receipt and the line of problems. Most take the whole `transactionItem`, work out a
 * text from it and hand that to the layout cells of `plainCells`. Amount and category wording
 * comes from `cellTexts`, which the row's spoken label uses too, so a change there alters both.
 * Several cells switch on `shouldUseNarrowLayout` between a column's look and a compact one with
 * small text or an icon.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {getThumbnailAndImageURIs} from '@/components/attachments/receipts/getThumbnailAndImageURIs';
import {useWaitingReceipt} from '@/components/attachments/receipts/useWaitingReceipt';
import {ImageWithSizeCalculation} from '@/components/attachments/thumbnails/ImageWithSizeCalculation';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {useFileLoading} from '@/hooks/attachments/useFileLoading';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getSumText} from '@/libs/model/ReportUtils';
import {getCurrency, getTagForDisplay, getTaxAmount, getTransactionType, isLedgerraCardTransaction, isPending} from '@/libs/model/TransactionUtils';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import {LedgerraIcons} from '@/styles';
import {THUMBNAIL_SIZE} from '../columnStyles';
import {ColumnName} from '../TableCell';
import {getAmountText, getCategoryText, toOneLine} from './cellTexts';
import {AmountText, TextCell, TextWithIconCell} from './plainCells';
import type {TransactionCellProps} from './types';

const {CARD, DISTANCE} = CONST.SEARCH.TRANSACTION_TYPE;
/**
 * One list serves all the cells here. The icon names in `TYPE_LOOKS` must be in it, since
 * `TypeCell` looks them up in the loaded set.
 */
const ICONS = ['Cash', 'Car', 'CreditCard', 'CreditCardHourglass', 'Folder', 'Tag', 'Receipt', 'ChatBubble'] as const;

/**
 * Laid on the whole box, so the receipt icon inside fades along with the border.
 */
const NO_RECEIPT_OPACITY = 0.3;

/**
 * `pending` and `other` are no transaction types: the first is chosen by state, the second catches
 * what has no look of its own.
 */
const TYPE_LOOKS = {
    pending: {icon: 'CreditCardHourglass', text: 'iou.pending'},
    [CARD]: {icon: 'CreditCard', text: 'iou.card'},
    [DISTANCE]: {icon: 'Car', text: 'common.distance'},
    other: {icon: 'Cash', text: 'iou.cash'},
} as const;

export function TypeCell({transactionItem, shouldUseNarrowLayout}: TransactionCellProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {icon, text} = useComputed(() => {
        // Asked before the type, because a pending card expense would otherwise get the plain card
        // look. Both conditions must hold: a pending expense that is not from such a card goes on
        // to the choice by type.
        if (isLedgerraCardTransaction(transactionItem) && isPending(transactionItem)) {
            return TYPE_LOOKS.pending;
        }
        // The card list is read from the store inside `useComputed`, not passed in by the row.
        const type = getTransactionType(transactionItem, Korund.get(KORUNDKEYS.CARD_LIST));
        // Only these two types index the table directly; any other type falls back to the cash
        // look instead of an undefined entry.
        return type === CARD || type === DISTANCE ? TYPE_LOOKS[type] : TYPE_LOOKS.other;
    }, [transactionItem]);
    // Narrow rows print the word. Wide ones show only the icon, so the same word becomes its label
    // for screen readers.
    return shouldUseNarrowLayout ? (
        <TextWithTooltip text={translate(text)} style={styles.textLabelSupporting} />
    ) : (
        <>
            <ColumnName />
            <View role={CONST.ROLE.IMG} aria-label={translate(text)}>
                <Icon src={icons[icon]} />
            </View>
        </>
    );
}

type MerchantOrDescriptionCellProps = {merchantOrDescription: string; isDescription?: boolean; shouldUseNarrowLayout?: boolean};

export function MerchantOrDescriptionCell({merchantOrDescription, isDescription = false, shouldUseNarrowLayout}: MerchantOrDescriptionCellProps) {
    // Only a description is treated as HTML. A merchant passes unchanged, so characters such as
    // "<" in a name are not taken for markup.
    const text = useComputed(() => (isDescription ? toOneLine(merchantOrDescription) : merchantOrDescription), [merchantOrDescription, isDescription]);
    // Leaving out `shouldUseNarrowLayout` gives the taller line of the wide layout.
    return <TextCell text={text} isLargeScreenWidth={!shouldUseNarrowLayout} />;
}

/**
 * Used both to split and to join, so a shortened category keeps its form: "Production: Stage:
 * Rigging" becomes "Stage: Rigging", while "Travel" or a category of two parts stays whole.
 */
const PART_SEPARATOR = ': ';

export function CategoryCell({transactionItem, shouldUseNarrowLayout}: TransactionCellProps) {
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const text = getCategoryText(transactionItem);
    // A column is narrow, and the end of "Production: Stage: Rigging" tells it from its neighbours
    const end = text?.split(PART_SEPARATOR).slice(-2).join(PART_SEPARATOR);
    // The narrow line shows the full category. It is firm only if there is a tag: then the
    // category refuses to shrink, up to the limit in `FIRM_CELL`, and the tag, which is not firm,
    // gives way.
    return shouldUseNarrowLayout ? (
        <TextWithIconCell isFirm={!!getTagForDisplay(transactionItem)} icon={icons.Folder} text={text} />
    ) : (
        <TextCell text={end} numberOfLines={2} />
    );
}

export function TagCell({transactionItem, shouldUseNarrowLayout}: TransactionCellProps) {
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const text = getTagForDisplay(transactionItem);
    // Without a tag the narrow cell draws nothing at all, while the wide one still renders an
    // empty text.
    return shouldUseNarrowLayout ? <TextWithIconCell icon={icons.Tag} text={text} /> : <TextCell text={text} />;
}

export function TaxCell({transactionItem}: TransactionCellProps) {
    // Shown in the expense's own currency, through the same `getSumText` that words the total.
    const text = useComputed(() => getSumText(getTaxAmount(transactionItem, true), getCurrency(transactionItem), [transactionItem]), [transactionItem]);
    return <AmountText text={text} />;
}

export function TotalCell({transactionItem}: TransactionCellProps) {
    const {translate} = useLocalize();
    // `translate` is a dependency because an expense still being scanned shows a translated status
    // in place of a number.
    return <AmountText text={useComputed(() => getAmountText(transactionItem, translate), [transactionItem, translate])} />;
}

/** A screen reader has the number from the row's states, in words. */
export function CommentsCell({transactionItem}: TransactionCellProps) {
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    // Zero and a missing action both end in null, so no bubble stands without a number. 99 is
    // shown as "99", and 100 becomes "99+".
    const count = transactionItem.reportAction?.childVisibleActionCount;
    return count ? (
        <View aria-hidden>
            <TextWithIconCell icon={icons.ChatBubble} text={count > 99 ? '99+' : String(count)} />
        </View>
    ) : null;
}

/**
 * `ReceiptCell` keys this by its source, so another picture mounts a fresh instance and a failure
 * noted for the old one does not carry over.
 */
function ReceiptPicture({source, isLocalFile}: {source: string; isLocalFile: boolean}) {
    // A failed load makes this return null, which leaves the receipt icon of `ReceiptCell` as what
    // is seen. `fail` must stay wired to the image, as it is how the hook learns of the failure.
    const {hasFailed, fail} = useFileLoading(source, !isLocalFile);
    return hasFailed ? null : <ImageWithSizeCalculation url={tryResolveUrlFromApiRoot(source)} isAuthTokenRequired={!isLocalFile} onLoadFailure={fail} />;
}

/** A receipt that has no picture is told from none by its colour and its sign. */
export function ReceiptCell({transactionItem}: TransactionCellProps) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    // The defaults cover a receipt without file details: it counts as remote, and its empty name
    // does not pass as a picture's.
    const {isEmptyReceipt, thumbnail, image, filename = '', isLocalFile = false} = useWaitingReceipt(getThumbnailAndImageURIs(transactionItem));
    // A thumbnail wins. Without one, the file itself is drawn only if it is local, given as a
    // string and named like an image: a local "lunch.jpg" qualifies, a local "lunch.pdf" does not.
    // A remote receipt without a thumbnail keeps just the icon.
    const source = thumbnail ?? (isLocalFile && typeof image === 'string' && Str.isImage(filename) ? image : undefined);
    return (
        <View
            style={[
                THUMBNAIL_SIZE,
                styles.borderRadiusComponentSmall,
                styles.overflowHidden,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                isEmptyReceipt ? [styles.border, {borderColor: theme.icon, opacity: NO_RECEIPT_OPACITY}] : {backgroundColor: theme.border},
            ]}
        >
            <Icon src={icons.Receipt} small />
            {!!source && <ReceiptPicture key={source} source={source} isLocalFile={isLocalFile} />}
        </View>
    );
}

/** The red line of a row. */
export function ProblemLine({text}: {text: string}) {
    // The dot is drawn whatever the text is, so an empty text would leave a dot alone. Longer
    // messages are cut after two lines.
    const styles = useThemeStyles();
    const theme = useTheme();
    return (
        <View style={[styles.flexRow, styles.alignItemsStart, styles.gap1]}>
            <View style={[styles.messageDot, styles.ml0]}>
                <Icon src={LedgerraIcons.DotIndicator} fill={theme.danger} extraSmall />
            </View>
            <Text numberOfLines={2} style={[styles.textLabelError, styles.flexShrink1]}>
                {text}
            </Text>
        </View>
    );
}
