import {View} from 'react-native';
import {DragAndDropConsumer} from '@/components/kit/files/DragAndDrop';
import {DropZoneUI, DropZoneWrapper} from '@/components/kit/files/DropZoneUI';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

const ICONS = ['Attachment', 'ReceiptScan'] as const;

type ComposerDropZonesProps = {
    onAttachmentDrop: (event: DragEvent) => void;
    /** Where there is an expense that takes one. */
    receipt?: {isReplacing: boolean; onDrop: (event: DragEvent) => void};
};

/** What covers a chat while files are dragged over it. */
export function ComposerDropZones({onAttachmentDrop, receipt}: ComposerDropZonesProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);

    const drawZone = (icon: ImageAsset | undefined, title: string, isActive: boolean) => (
        <DropZoneUI
            icon={icon}
            dropTitle={title}
            dropStyles={styles.fileDropOverlay}
            dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.reactionActiveText, isActive)}
        />
    );
    const attachmentTitle = translate('reportActionCompose.dropToAttach');
    if (!receipt) {
        return <DragAndDropConsumer onDrop={onAttachmentDrop}>{drawZone(icons.Attachment, attachmentTitle, true)}</DragAndDropConsumer>;
    }

    const receiptTitle = translate(receipt.isReplacing ? 'reportActionCompose.replaceReceipt' : 'reportActionCompose.addReceipt');
    return (
        <DragAndDropConsumer>
            <View style={[styles.flex1, styles.flexRow]}>
                <DropZoneWrapper onDrop={onAttachmentDrop}>{({isDraggingOver}) => drawZone(icons.Attachment, attachmentTitle, isDraggingOver)}</DropZoneWrapper>
                <DropZoneWrapper onDrop={receipt.onDrop}>{({isDraggingOver}) => drawZone(icons.ReceiptScan, receiptTitle, isDraggingOver)}</DropZoneWrapper>
            </View>
        </DragAndDropConsumer>
    );
}
