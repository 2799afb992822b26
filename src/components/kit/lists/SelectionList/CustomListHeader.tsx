import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const LEAST_RIGHT_WIDTH = 60;

export type CustomListHeaderProps = {
    /** The titles stand beside the box that selects all rows. */
    canSelectMultiple?: boolean;
    leftHeaderText?: string;
    rightHeaderText?: string;
    rightHeaderMinimumWidth?: number;
    /** The rows end in a caret, which has no title. */
    shouldShowRightCaret?: boolean;
};

/** Titles of the two columns of a list. */
export function CustomListHeader({
    canSelectMultiple = false,
    leftHeaderText = '',
    rightHeaderText = '',
    rightHeaderMinimumWidth = LEAST_RIGHT_WIDTH,
    shouldShowRightCaret = false,
}: CustomListHeaderProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const titles = (
        <View style={[styles.flex1, styles.flexRow, styles.justifyContentBetween, canSelectMultiple && styles.pl3]}>
            <Text style={styles.textMicroSupporting}>{leftHeaderText}</Text>
            <View style={[StyleUtils.getMinimumWidth(rightHeaderMinimumWidth), shouldShowRightCaret && styles.mr6]}>
                <Text style={[styles.textMicroSupporting, styles.textAlignCenter]}>{rightHeaderText}</Text>
            </View>
        </View>
    );
    return canSelectMultiple ? titles : <View style={[styles.flexRow, styles.ph9, styles.pv3, styles.pb5]}>{titles}</View>;
}
