/*
 * Draws the text styles of the theme as a list of samples, followed by styles mixed within a
 * sentence and a file name that is cut in the middle. Scale goes through NAMES and uses each name
 * twice, as the caption and as the key of the style.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Family} from '../types';

/**
 * Each entry must be a key of the theme styles. as const keeps the exact names in the type, so
 * styles[name] is checked by the compiler.
 */
const NAMES = [
    'textHero',
    'textHeadlineH1',
    'textHeadline',
    'textHeadlineH2',
    'headerText',
    'textStrong',
    'textNormal',
    'textLabel',
    'textLabelSupporting',
    'textMicro',
    'textMicroSupporting',
    'textMicroBoldSupporting',
    'link',
    'textLabelError',
] as const;

/**
 * The fixed caption width lines the samples up in a column, and flexShrink1 lets a large sample
 * wrap instead of running out of the row.
 */
function Scale() {
    const styles = useThemeStyles();
    return (
        <View style={styles.gap3}>
            {NAMES.map((name) => (
                <View key={name} style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                    <Text style={[styles.textMicroSupporting, {width: 130}]}>{name}</Text>
                    <Text style={[styles[name], styles.flexShrink1]}>Expenses for the offsite in Porto, $1,204.50</Text>
                </View>
            ))}
        </View>
    );
}

/**
 * The inner texts are nested in one outer Text so that they flow as a single sentence; in a View
 * each would be a block of its own.
 */
function Code() {
    const styles = useThemeStyles();
    return (
        <Text>
            Weights: <Text style={styles.textBold}>bold</Text>, <Text style={styles.textItalic}>italic</Text>, <Text family="MONOSPACE">code 0123</Text>
        </Text>
    );
}

export const typography: Family = {
    name: 'Typography',
    examples: [
        {name: 'Scale', isWide: true, render: () => <Scale />},
        {name: 'Inside a sentence', isWide: true, render: () => <Code />},
        {
            name: 'Cut in the middle',
            // Cutting in the middle keeps the end of the name, and with it the .pdf extension.
            render: () => (
                <Text numberOfLines={1} ellipsizeMode="middle">
                    receipt-from-the-hotel-in-porto-second-night-with-breakfast.pdf
                </Text>
            ),
        },
    ],
};
