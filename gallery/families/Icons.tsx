/*
 * Shows three sets of icons as grids, each icon above its name: the set available at the start,
 * the full chunk and the merchant categories. The chunk's export is renamed on import, as the
 * family itself is exported as icons.
 */
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageAsset, LedgerraIcons, merchantCategoryIcons} from '@/styles';
import {icons as allIcons} from '@/styles/icons/LedgerraIconsChunk';
import type {Family} from '../types';

function Grid({icons}: {icons: Readonly<Record<string, ImageAsset>>}) {
    const styles = useThemeStyles();
    // Object.entries returns a new array, so sorting it in place leaves the shared icon set in its
    // own order. A name too long for the 104-wide cell is cut to one line, which keeps the rows
    // even.
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap3]}>
            {Object.entries(icons)
                .sort(([one], [other]) => one.localeCompare(other))
                .map(([name, icon]) => (
                    <View key={name} style={[styles.alignItemsCenter, styles.gap2, {width: 104}]}>
                        <Icon src={icon} medium width={24} height={24} />
                        <Text numberOfLines={1} style={styles.textMicroSupporting}>
                            {name}
                        </Text>
                    </View>
                ))}
        </View>
    );
}

export const icons: Family = {
    name: 'Icons',
    examples: [
        {name: 'There from the start', isWide: true, render: () => <Grid icons={LedgerraIcons} />},
        {name: 'All', isWide: true, render: () => <Grid icons={allIcons} />},
        {name: 'Kinds of merchants', isWide: true, render: () => <Grid icons={merchantCategoryIcons} />},
    ],
};
