/*
 * Shows maps of pictures as wrapping grids, with the key of each map entry printed under its
 * picture. The maps from the styles go straight into the grid, while the pictures of the theme
 * come from a hook and so pass through a small component first. An entry added to one of these
 * maps turns up here without a change to this code.
 */
import {View} from 'react-native';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {useThemeIllustrations} from '@/hooks/look/useThemeIllustrations';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {eReceiptBackgrounds, type ImageAsset} from '@/styles';
import {cardIllustrations} from '@/styles/illustrations/cards';
import {featureIllustrations} from '@/styles/illustrations/features';
import {momentIllustrations} from '@/styles/illustrations/moments';
import type {Family} from '../types';

type GridProps = {pictures: Readonly<Record<string, ImageAsset>>; width?: number; height?: number};

/**
 * A cell is 8 wider than its picture: 128 at the default size, 56 in the row of small ones. A
 * longer name is cut to one line within that width, so names may be incomplete at small sizes.
 */
function Grid({pictures, width = 120, height = 120}: GridProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap4]}>
            {Object.entries(pictures).map(([name, picture]) => (
                <View key={name} style={[styles.alignItemsCenter, styles.gap2, {width: width + 8}]}>
                    <ImageSVG src={picture} width={width} height={height} />
                    <Text numberOfLines={1} style={styles.textMicroSupporting}>
                        {name}
                    </Text>
                </View>
            ))}
        </View>
    );
}

/**
 * Hooks may run only while a component renders, so this read has a component of its own.
 */
function OfTheTheme() {
    return <Grid pictures={useThemeIllustrations()} width={260} height={130} />;
}

export const illustrations: Family = {
    name: 'Illustrations',
    examples: [
        {name: 'Features', isWide: true, render: () => <Grid pictures={featureIllustrations} />},
        {name: 'Moments', isWide: true, render: () => <Grid pictures={momentIllustrations} />},
        {name: 'Small, as in a row', isWide: true, render: () => <Grid pictures={featureIllustrations} width={48} height={48} />},
        {name: 'Cards', isWide: true, render: () => <Grid pictures={cardIllustrations} width={150} height={96} />},
        {name: 'By theme', isWide: true, render: () => <OfTheTheme />},
        {name: 'Electronic receipts', isWide: true, render: () => <Grid pictures={eReceiptBackgrounds} width={110} height={176} />},
    ],
};
