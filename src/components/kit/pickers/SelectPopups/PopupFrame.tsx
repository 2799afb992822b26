import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

const WIDTH = 320;
const MOST_ROWS = 6;

type PopupFrameProps = {
    label?: string;
    /** Left out for content that has a height of its own. */
    rowCount?: number;
    /** The list. It fills the height that its rows need, up to a limit. */
    children: ReactNode;
    onReset: () => void;
    onApply: () => void;
};

export function PopupFrame({label, rowCount, children, onReset, onApply}: PopupFrameProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    return (
        <View style={[styles.flexShrink1, styles.pv4, styles.gap2, !isSmallScreenWidth && {width: WIDTH}]}>
            {!!label && <Text style={[styles.textLabelSupporting, styles.ph5]}>{label}</Text>}
            {/* It gives way to a keyboard, so that the buttons don't have to. */}
            <View style={[styles.flexShrink1, rowCount !== undefined && {height: Math.min(rowCount, MOST_ROWS) * StyleVariables.optionRowHeightCompact}]}>
                {children}
            </View>
            <View style={[styles.flexRow, styles.gap2, styles.ph5, styles.pt2]}>
                <Button medium style={styles.flex1} text={translate('common.reset')} onPress={onReset} />
                <Button medium success style={styles.flex1} text={translate('common.apply')} onPress={onApply} />
            </View>
        </View>
    );
}
