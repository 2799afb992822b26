/*
 * Offers a button for choosing files and a target for dropping them. Neither way handles the files
 * here: the button calls `onPick`, and the drop event is passed on to `onDrop` as it came. The
 * flag for several files changes the wording and nothing else, so the limit itself has to be kept
 * by the caller. The drop target relies on the DragAndDropProvider that the step puts around this
 * component.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {DragAndDropConsumer} from '@/components/kit/files/DragAndDrop';
import {DropZoneUI} from '@/components/kit/files/DropZoneUI';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {canUseTouchScreen} from '@/platform/touchScreen';

/**
 * The names stand outside the component so that the asset hooks get the same array at each render,
 * and `as const` keeps them as literal names instead of plain strings.
 */
const ICONS = ['ReceiptScan'] as const;
const ILLUSTRATIONS = ['ReceiptUpload'] as const;
const SIDE = 140;

type ReceiptDropZoneProps = {acceptsMultipleFiles: boolean; onPick: () => void; onDrop: (event: DragEvent) => void};

/** The scan step where there is no camera. */
export function ReceiptDropZone({acceptsMultipleFiles: isPlural, onPick, onDrop}: ReceiptDropZoneProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const illustrations = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    // Shown only on a device without a touch screen. With a touch screen and several files
    // accepted, the title is still 'receipt.uploadMultiple', but the line below it is
    // 'receipt.noCamera' instead of a hint about dragging.
    const dragHint = isPlural ? 'receipt.dragReceipts' : 'receipt.dragReceipt';
    return (
        <>
            <View style={styles.uploadFileView}>
                <Icon src={illustrations.ReceiptUpload} width={SIDE} height={SIDE} />
                <View style={styles.gap2}>
                    <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textFileUpload}>
                        {translate(isPlural ? 'receipt.uploadMultiple' : 'receipt.upload')}
                    </Text>
                    <Text style={styles.subTextFileUpload}>{translate(canUseTouchScreen() ? 'receipt.noCamera' : dragHint)}</Text>
                </View>
                <Button success text={translate(isPlural ? 'receipt.chooseFiles' : 'common.chooseFile')} onPress={onPick} />
            </View>
            <DragAndDropConsumer onDrop={onDrop}>
                <DropZoneUI
                    icon={icons.ReceiptScan}
                    dropTitle={translate(isPlural ? 'receipt.dropToScan' : 'reportActionCompose.addReceipt')}
                    dropStyles={styles.fileDropOverlay}
                    dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.reactionActiveText, true)}
                />
            </DragAndDropConsumer>
        </>
    );
}
