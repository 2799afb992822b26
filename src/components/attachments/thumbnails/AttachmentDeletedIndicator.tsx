import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {LedgerraIcons, StyleVariables} from '@/styles';

/** Lies over an attachment whose deletion waits for a connection. */
export function AttachmentDeletedIndicator({containerStyles}: {containerStyles?: StyleProp<ViewStyle>}) {
    const styles = useThemeStyles();
    const {isOffline} = useNetwork();
    if (!isOffline) {
        return null;
    }
    return (
        <>
            <View style={[styles.deletedIndicatorOverlay, styles.deletedAttachmentIndicator, containerStyles]} />
            <View style={[StyleSheet.absoluteFill, styles.alignItemsCenter, styles.justifyContentCenter, styles.deletedAttachmentIndicator, containerStyles]}>
                <Icon
                    src={LedgerraIcons.Trashcan}
                    width={StyleVariables.iconSizeSuperLarge}
                    height={StyleVariables.iconSizeSuperLarge}
                    testID="AttachmentDeleted"
                />
            </View>
        </>
    );
}
