import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

type TabButtonProps = {
    label: string;
    isSelected: boolean;
    /** The column of the wide layout has larger buttons than the row of the narrow one. */
    isInColumn: boolean;
    icon: ReactNode;
    /** A dot on the icon: something in the tab needs attention. */
    indicatorColor?: string;
    indicatorLabel: string;
    onPress: () => void;
    /** Called when a press is likely to follow in a moment. */
    onPrepare?: () => void;
    /** Called when none came. */
    onLeave?: () => void;
};

/** The icon is narrower than what holds it. */
const AT_ICON = {right: 7, top: 0} as const;

export function TabButton({label, isSelected, isInColumn, icon, indicatorColor, indicatorLabel, onPress, onPrepare, onLeave}: TabButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <PressableWithFeedback
            onPress={onPress}
            onHoverIn={onPrepare}
            onHoverOut={onLeave}
            onTouchStart={onPrepare}
            role={CONST.ROLE.TAB}
            accessibilityLabel={indicatorColor ? `${label}, ${indicatorLabel}` : label}
            accessibilityState={{selected: isSelected}}
            wrapperStyle={isInColumn ? styles.w100 : styles.flex1}
            style={({hovered}) => [styles.navigationTabBarItem, hovered && !isSelected && {backgroundColor: theme.hoverComponentBG}]}
        >
            <View style={[styles.navigationTabBarIcon, isSelected && {backgroundColor: theme.activeComponentBG}]}>
                {icon}
                {!!indicatorColor && <View testID="TabIndicator" style={[styles.statusIndicator, styles.statusIndicatorColor(indicatorColor), AT_ICON]} />}
            </View>
            <Text
                numberOfLines={2}
                maxFontSizeMultiplier={StyleVariables.maxTabTextScale}
                style={[styles.navigationTabBarLabel, styles.textAlignCenter, isSelected && styles.navigationTabBarLabelSelected]}
            >
                {label}
            </Text>
        </PressableWithFeedback>
    );
}
