/*
 * Draws a header with a bulleted list under it. A header given as a string gets the muted style of
 * the items, while any other node is drawn as it is.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type BulletListProps = {
    items: readonly string[];
    header: ReactNode;
};

export function BulletList({items, header}: BulletListProps) {
    const styles = useThemeStyles();
    // Each item's text is its key, so the items must differ. The bullet is hidden from screen
    // readers, which get the list from the roles.
    return (
        <View style={[styles.w100, styles.mt2]}>
            {typeof header === 'string' ? <Text style={styles.mutedNormalTextLabel}>{header}</Text> : header}
            <View role="list">
                {items.map((item) => (
                    <View key={item} role="listitem" style={styles.flexRow}>
                        <Text aria-hidden style={[styles.mutedNormalTextLabel, styles.ph2]}>
                            •
                        </Text>
                        <Text style={[styles.mutedNormalTextLabel, styles.flex1]}>{item}</Text>
                    </View>
                ))}
            </View>
        </View>
    );
}
