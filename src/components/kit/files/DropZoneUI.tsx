/*
 * Draws the cover for files dragged over a page, and marks out zones that take a drop of their
 * own. `DropZoneWrapper` gives the ref of its view to `useDragAndDrop` and hands the
 * `isDraggingOver` it gets back to its `children` function, so that the content, a `DropZoneUI`
 * for example, can look different under the pointer. The drop itself leaves through `onDrop`;
 * neither component keeps any state of its own.
 */
import {type ReactNode, useRef} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewInstance, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useDragAndDrop} from '@/hooks/input/useDragAndDrop';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

const ICON_SIZE = 100;

type DropZoneUIProps = {
    icon: ImageAsset | undefined;
    dropTitle: string;
    dropStyles?: StyleProp<ViewStyle>;
    dropTextStyles?: StyleProp<TextStyle>;
    dropWrapperStyles?: StyleProp<ViewStyle>;
    /**
     * Goes to an empty view that fills the block of icon and title, so a border drawn with it
     * takes no room from them.
     */
    dashedBorderStyles?: StyleProp<ViewStyle>;
};

/** Covers the view around it while files are dragged over it. It only draws. */
export function DropZoneUI({icon, dropTitle, dropStyles, dropTextStyles, dropWrapperStyles, dashedBorderStyles}: DropZoneUIProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.dropWrapper, dropWrapperStyles]}>
            <View style={[styles.flex1, styles.p3, dropStyles]}>
                <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap3, styles.p3]}>
                    <Icon src={icon} fill={theme.reactionActiveText} width={ICON_SIZE} height={ICON_SIZE} />
                    <Text style={[styles.textDropZone, dropTextStyles]}>{dropTitle}</Text>
                    <View style={[StyleSheet.absoluteFill, dashedBorderStyles]} />
                </View>
            </View>
        </View>
    );
}

type DropZoneWrapperProps = {onDrop: (event: DragEvent) => void; children: (state: {isDraggingOver: boolean}) => ReactNode};

/** One of several zones side by side in a `DragAndDropConsumer`. */
export function DropZoneWrapper({onDrop, children}: DropZoneWrapperProps) {
    const styles = useThemeStyles();
    const dropZone = useRef<ViewInstance>(null);
    const {isDraggingOver} = useDragAndDrop({
        dropZone,
        onDrop,
        // A drag of selected text lists no `Files` among its types and is turned down, as is an
        // event without `dataTransfer`.
        shouldAcceptDrop: ({dataTransfer}) => !!dataTransfer?.types.includes('Files'),
        shouldStopPropagation: false,
        shouldHandleDragEvent: false,
    });
    return (
        <View ref={dropZone} style={[styles.flex1, styles.pointerEventsAuto]}>
            {children({isDraggingOver})}
        </View>
    );
}
