/*
 * Draws a bordered notice with an icon beside the element's own content. The attributes of the
 * node choose the icon, and the content is drawn in bold whatever style it inherits.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {NodeChildren, type RendererProps, type TagNode} from '@/components/kit/basics/RenderHTML';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons, StyleVariables} from '@/styles';

/**
 * The reversal is tested first, so a notice that is both reversed and hidden shows the arrows.
 * Only the exact value "true" counts; anything else, or no attribute, leads to the bin.
 */
function getIconName({attributes}: TagNode) {
    if (attributes[CONST.REVERSED_TRANSACTION_ATTRIBUTE] === 'true') {
        return 'ArrowsLeftRight';
    }
    return attributes[CONST.HIDDEN_MESSAGE_ATTRIBUTE] === 'true' ? 'EyeDisabled' : 'Trashcan';
}

/** Stands for something that was deleted, reversed or hidden. */
export function DeletedActionRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    const iconName = getIconName(node);
    return (
        <View style={[styles.p4, styles.mt1, styles.appBG, styles.border, styles.flexRow, styles.justifyContentCenter, styles.alignItemsCenter, styles.gap2]}>
            <Icon src={LedgerraIcons[iconName]} width={StyleVariables.iconSizeMedium} height={StyleVariables.iconSizeMedium} testID={iconName} />
            <View style={styles.flexShrink1}>
                <NodeChildren node={node} style={{...style, ...styles.textStrong}} />
            </View>
        </View>
    );
}
