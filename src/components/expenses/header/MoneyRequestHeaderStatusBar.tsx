/*
 * Lays out an icon and a description side by side in one row that is announced as a status.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * A string description is put into a styled Text. Anything else is drawn as given and must bring
 * its own Text, because React Native allows no bare text inside a View.
 */
type MoneyRequestHeaderStatusBarProps = {icon: ReactNode; description: ReactNode; shouldStyleFlexGrow?: boolean};

/** The one line beneath the header of a report or an expense. */
export function MoneyRequestHeaderStatusBar({icon, description, shouldStyleFlexGrow = true}: MoneyRequestHeaderStatusBarProps) {
    const styles = useThemeStyles();
    return (
        <View
            role="status"
            testID="HeaderStatusBar"
            style={[styles.flexRow, styles.alignItemsCenter, styles.overflowHidden, styles.headerStatusBarContainer, shouldStyleFlexGrow && styles.flexGrow1]}
        >
            <View style={styles.mr2}>{icon}</View>
            <View style={styles.flexShrink1}>
                {typeof description === 'string' ? <Text style={styles.textLabelSupporting}>{description}</Text> : description}
            </View>
        </View>
    );
}
