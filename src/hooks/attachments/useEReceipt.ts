import {CONST} from '@/CONST';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {getMCCGroup} from '@/libs/model/TransactionUtils';
import {eReceiptBackgrounds, merchantCategoryIcons} from '@/styles';
import type {Maybe, Transaction} from '@/types';

const ICONS = ['Plane', 'Bed'] as const;
const {FLIGHT, CAR, HOTEL} = CONST.RESERVATION_TYPE;
const TRIP_ICONS: Partial<Record<string, (typeof ICONS)[number]>> = {[FLIGHT]: 'Plane', [CAR]: 'Plane', [HOTEL]: 'Bed'};

/** The look of a drawn receipt. The tile of a file takes its colours from the file's ending. */
export function useEReceipt(transaction: Maybe<Transaction>, fileExtension?: string, isReceiptThumbnail = false) {
    const StyleUtils = useStyleUtils();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const code = isReceiptThumbnail ? StyleUtils.getFileExtensionColorCode(fileExtension) : StyleUtils.getEReceiptColorCode(transaction ?? undefined);
    const {backgroundColor, color, titleColor} = StyleUtils.getEReceiptColorStyles(code);
    const group = transaction && getMCCGroup(transaction);
    const tripIconName = TRIP_ICONS[transaction?.receipt?.reservationList?.[0]?.type ?? ''];
    return {
        primaryColor: backgroundColor,
        secondaryColor: color,
        titleColor,
        MCCIcon: Object.entries(merchantCategoryIcons).find(([name]) => name === group)?.[1],
        tripIcon: tripIconName && icons[tripIconName],
        backgroundImage: eReceiptBackgrounds[`EReceiptBG_${code}`],
    };
}
