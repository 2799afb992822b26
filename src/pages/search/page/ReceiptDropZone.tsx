import {useScanFiles} from '@/components/attachments/receipts/useScanFiles';
import {DragAndDropConsumer} from '@/components/kit/files/DragAndDrop';
import {DropZoneUI} from '@/components/kit/files/DropZoneUI';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const ICONS = ['ReceiptScan'] as const;

/** Receipts that are dropped anywhere on the page start expenses. */
export function ReceiptDropZone() {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {scanDroppedFiles, validationElements} = useScanFiles();
    return (
        <>
            <DragAndDropConsumer onDrop={scanDroppedFiles}>
                <DropZoneUI
                    icon={icons.ReceiptScan}
                    dropTitle={translate('searchPage.dropReceipts')}
                    dropStyles={styles.fileDropOverlay}
                    dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.reactionActiveText, true)}
                />
            </DragAndDropConsumer>
            {validationElements}
        </>
    );
}
