/*
 * Settles on one colour code and takes both the colours and the background image from it, so that
 * the two match. The icons depend on the transaction instead.
 */
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {getMCCGroup} from '@/libs/model/TransactionUtils';
import {getTripEReceiptIcon} from '@/libs/model/TripReservationUtils';
import {eReceiptBackgrounds, merchantCategoryIcons} from '@/styles';
import type {Maybe, Transaction} from '@/types';

const ICONS = ['Plane', 'Bed'] as const;

/** The look of a drawn receipt. The tile of a file takes its colours from the file's ending. */
export function useEReceipt(transaction: Maybe<Transaction>, fileExtension?: string, isReceiptThumbnail = false) {
    const StyleUtils = useStyleUtils();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    // For a thumbnail the transaction has no say in the code. Otherwise the ending is ignored, and
    // null is turned into undefined for the helper.
    const code = isReceiptThumbnail ? StyleUtils.getFileExtensionColorCode(fileExtension) : StyleUtils.getEReceiptColorCode(transaction ?? undefined);
    const {backgroundColor, color, titleColor} = StyleUtils.getEReceiptColorStyles(code);
    // Without a transaction this is empty and equals no category name, so MCCIcon ends up
    // undefined.
    const group = transaction && getMCCGroup(transaction);
    return {
        primaryColor: backgroundColor,
        secondaryColor: color,
        titleColor,
        MCCIcon: Object.entries(merchantCategoryIcons).find(([name]) => name === group)?.[1],
        tripIcon: getTripEReceiptIcon(icons, transaction),
        backgroundImage: eReceiptBackgrounds[`EReceiptBG_${code}`],
    };
}
