/*
 * Draws a swatch and a name for each entry of the current theme that holds a colour.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Family} from '../types';

function Roles() {
    const theme = useTheme();
    const styles = useThemeStyles();
    // An entry passes if it is a string that starts with "#" or "rgb", so "#fff" and
    // "rgba(0,0,0,0.5)" get a swatch, while "transparent" or a nested object gives null.
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap3]}>
            {Object.entries(theme).map(([role, color]) =>
                typeof color === 'string' && /^#|^rgb/.test(color) ? (
                    <View key={role} style={{width: 150}}>
                        <View style={[styles.border, {height: 40, backgroundColor: color}]} />
                        <Text style={styles.textMicroSupporting}>{role}</Text>
                    </View>
                ) : null,
            )}
        </View>
    );
}

export const colorsFamily: Family = {name: 'Colors', examples: [{name: 'Roles', isWide: true, render: () => <Roles />}]};
