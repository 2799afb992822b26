import {View} from 'react-native';
import {Str} from '@/common/Str';
import {EReceiptWithSizeCalculation} from '@/components/attachments/receipts/EReceipt';
import {getThumbnailAndImageURIs} from '@/components/attachments/receipts/getThumbnailAndImageURIs';
import {PDFThumbnail} from '@/components/attachments/receipts/PDFThumbnail';
import {ReceiptImage} from '@/components/attachments/receipts/ReceiptImage';
import {useWaitingReceipt} from '@/components/attachments/receipts/useWaitingReceipt';
import {Icon} from '@/components/kit/basics/Icon';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {hasReceiptSource, isDistanceRequest, isFetchingWaypointsFromServer, isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {StyleVariables} from '@/styles';
import type {Transaction} from '@/types';

const ICONS = ['CalendarSolid', 'Car', 'Receipt'] as const;
const SIDE = StyleVariables.iconSizeExtraLarge;

export type ExpenseReceiptProps = {
    transaction: Transaction;
    /** In its full quality. */
    shouldUseFullHeight?: boolean;
    onLoad?: () => void;
    onLoadFailure?: () => void;
};

function pickIcon(transaction: Transaction): (typeof ICONS)[number] {
    if (isDistanceRequest(transaction)) {
        return 'Car';
    }
    return isPerDiemRequest(transaction) ? 'CalendarSolid' : 'Receipt';
}

/** The whole receipt of an expense, whatever kind it is, as large as its box. A map fills the box. Without one, the sign of the expense's kind. */
export function ExpenseReceipt({transaction, ...picture}: ExpenseReceiptProps) {
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {isEmptyReceipt, isThumbnail, isLocalFile, thumbnail, image, filename = '', fileExtension} = useWaitingReceipt(getThumbnailAndImageURIs(transaction));
    const box = [styles.w100, styles.h100, styles.overflowHidden];

    if (isEmptyReceipt || isFetchingWaypointsFromServer(transaction)) {
        return (
            <View style={[box, styles.alignItemsCenter, styles.justifyContentCenter]}>
                <Icon src={icons[pickIcon(transaction)]} width={SIDE} height={SIDE} />
            </View>
        );
    }
    if (transaction.hasEReceipt && !hasReceiptSource(transaction)) {
        return (
            <View style={box}>
                <EReceiptWithSizeCalculation transactionItem={transaction} onLoad={picture.onLoad} />
            </View>
        );
    }
    // Only the server makes a picture of a PDF.
    if (isLocalFile && typeof image === 'string' && Str.isPDF(filename)) {
        return <PDFThumbnail previewSourceURL={image} style={box} onLoadSuccess={picture.onLoad} onLoadError={picture.onLoadFailure} />;
    }
    const source = picture.shouldUseFullHeight && Str.isImage(filename) ? image : (thumbnail ?? image);
    return (
        <ReceiptImage
            {...picture}
            shouldUseFullHeight={picture.shouldUseFullHeight || !isDistanceRequest(transaction)}
            source={source}
            isThumbnail={isThumbnail}
            fileExtension={fileExtension}
            isAuthTokenRequired={!isLocalFile}
            shouldUseInitialObjectPosition={isDistanceRequest(transaction)}
        />
    );
}
