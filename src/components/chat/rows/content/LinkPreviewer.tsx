/*
 * Draws a card for each distinct link of a message, from metadata that comes with it. The list is
 * first rid of entries without a url and of repeats, then cut to the wanted number. Each part of a
 * card appears only if its data is there, and the picture has further conditions of its own.
 */
import {Image, View} from 'react-native';
import {getSafeLink} from '@/components/kit/basics/RenderHTML/useLink';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {LinkMetadata} from '@/types';

const SHOWN_TYPES: ReadonlySet<string | undefined> = new Set(['jpg', 'jpeg', 'png']);
const MAX_HEIGHT = 180;
const MAX_WIDTH = 340;

function PreviewImage({image}: {image: NonNullable<LinkMetadata['image']>}) {
    const styles = useThemeStyles();
    // An image without a listed type, or with a missing or zero side, isn't drawn. The check must
    // come before the division below, which needs both sides.
    if (!SHOWN_TYPES.has(image.type) || !image.width || !image.height) {
        return null;
    }
    const aspectRatio = image.width / image.height;
    const maxHeight = Math.min(image.height, MAX_HEIGHT);
    // The picture keeps its shape and isn't enlarged. An image of 1200 by 600 has the ratio 2 and
    // a maxHeight of 180, which would allow 360 in width, so MAX_WIDTH holds it at 340. One of 100
    // by 50 stays at 100 by 50.
    const maxWidth = Math.min(MAX_WIDTH, maxHeight * aspectRatio);
    return (
        <Image aria-hidden source={{uri: image.url}} resizeMode="contain" style={[styles.br2, styles.mt2, styles.w100, {aspectRatio, maxHeight, maxWidth}]} />
    );
}

type LinkPreviewerProps = {
    linkMetadata?: readonly LinkMetadata[];
    /** Negative: all. */
    maxAmountOfPreviews?: number;
};

/** What the server has found out about the links of a message. */
export function LinkPreviewer({linkMetadata = [], maxAmountOfPreviews = -1}: LinkPreviewerProps) {
    const styles = useThemeStyles();
    // The first entry for a url wins. The url is also the React key below, so it has to be unique.
    const links = linkMetadata.filter(({url}, index) => !!url && linkMetadata.findIndex((other) => other.url === url) === index);

    // The cut comes after the filter, so repeats don't use up places. Zero shows no previews.
    return (maxAmountOfPreviews < 0 ? links : links.slice(0, maxAmountOfPreviews)).map(({url = '', logo, publisher, title, description, image}) => {
        // If no usable href comes back, the title is left out with its link, while the rest of the
        // card stays.
        const href = getSafeLink(url);
        return (
            <View key={url} style={styles.linkPreviewWrapper}>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                    {!!logo && <Image aria-hidden source={{uri: logo.url}} style={styles.linkPreviewLogoImage} />}
                    {!!publisher && <Text style={styles.textLabel}>{publisher}</Text>}
                </View>
                {!!title && !!href && (
                    <TextLink href={href} style={[styles.mv1, styles.alignSelfStart]}>
                        {title}
                    </TextLink>
                )}
                {!!description && <Text>{description}</Text>}
                {!!image && <PreviewImage image={image} />}
            </View>
        );
    });
}
