/*
 * Covers a chat with drop targets while files are dragged over it. Without a receipt zone a single
 * attachment zone fills the whole area and the consumer itself takes the drop. With one, the area
 * is split into two zones side by side, each with its own handler and its own highlight. Both
 * layouts are drawn by the same helper and differ only in icon, title and whether the border is
 * active.
 */
import {View} from 'react-native';
import {DragAndDropConsumer} from '@/components/kit/files/DragAndDrop';
import {DropZoneUI, DropZoneWrapper} from '@/components/kit/files/DropZoneUI';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

const ICONS = ['Attachment', 'ReceiptScan'] as const;

export type ReceiptZone = {title: string; onDrop: (event: DragEvent) => void};

type ComposerDropZonesProps = {
    onAttachmentDrop: (event: DragEvent) => void;
    /** Where an expense takes one, or can be made of one. */
    receipt?: ReceiptZone;
};

/** What covers a chat while files are dragged over it. */
export function ComposerDropZones({onAttachmentDrop, receipt}: ComposerDropZonesProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);

    // The icon may be undefined, as the icons are loaded lazily. The active flag changes only the
    // dashed border.
    const drawZone = (icon: ImageAsset | undefined, title: string, isActive: boolean) => (
        <DropZoneUI
            icon={icon}
            dropTitle={title}
            dropStyles={styles.fileDropOverlay}
            dashedBorderStyles={styles.activeDropzoneDashedBorder(theme.reactionActiveText, isActive)}
        />
    );
    const attachmentTitle = translate('reportActionCompose.dropToAttach');
    // There is nothing to choose between here, so the border is active from the start instead of
    // following the pointer.
    if (!receipt) {
        return <DragAndDropConsumer onDrop={onAttachmentDrop}>{drawZone(icons.Attachment, attachmentTitle, true)}</DragAndDropConsumer>;
    }

    return (
        <DragAndDropConsumer>
            <View style={[styles.flex1, styles.flexRow]}>
                <DropZoneWrapper onDrop={onAttachmentDrop}>{({isDraggingOver}) => drawZone(icons.Attachment, attachmentTitle, isDraggingOver)}</DropZoneWrapper>
                <DropZoneWrapper onDrop={receipt.onDrop}>{({isDraggingOver}) => drawZone(icons.ReceiptScan, receipt.title, isDraggingOver)}</DropZoneWrapper>
            </View>
        </DragAndDropConsumer>
    );
}
