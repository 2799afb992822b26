import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useFileLoading} from '@/hooks/attachments/useFileLoading';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isLocalFile} from '@/libs/ui/fileAddresses';
import {StyleVariables} from '@/styles';
import {AttachmentDeletedIndicator} from './AttachmentDeletedIndicator';
import {type ImageSize, ImageWithSizeCalculation} from './ImageWithSizeCalculation';
import {isLength, useThumbnailDimensions} from './useThumbnailDimensions';

/** However thin a picture is, a finger can hit it. */
const SMALLEST = {width: StyleVariables.componentSizeNormal, height: StyleVariables.componentSizeNormal};

/** Of pictures that came without their size. It is used when they are drawn the next time: a box that changes would move the chat. */
const measuredSizes = new Map<string, ImageSize>();

export type ThumbnailImageProps = {
    previewSourceURL: string | undefined;
    altText: string;
    isAuthTokenRequired?: boolean;
    imageWidth?: number;
    imageHeight?: number;
    isDeleted?: boolean;
    minSize?: ImageSize;
    /** Lies over the picture, and stands in place of the icon of one that is missing. */
    children?: ReactNode;
};

/** A small picture in a box that has its size from the start and keeps it. */
export function ThumbnailImage({
    previewSourceURL: url,
    altText,
    isAuthTokenRequired,
    imageWidth,
    imageHeight,
    isDeleted = false,
    minSize = SMALLEST,
    children,
}: ThumbnailImageProps) {
    const styles = useThemeStyles();
    const [measuredSize] = useState(() => (url ? measuredSizes.get(url) : undefined));
    const size = isLength(imageWidth) && isLength(imageHeight) ? {width: imageWidth, height: imageHeight} : measuredSize;
    const {thumbnailDimensionsStyles} = useThumbnailDimensions(size?.width, size?.height);
    const {height, aspectRatio} = thumbnailDimensionsStyles;

    const {hasFailed, isOffline, fail} = useFileLoading(url, isAuthTokenRequired);
    const isShown = !!url && !hasFailed;

    return (
        <View
            accessible
            role="img"
            aria-label={altText}
            style={[
                styles.webViewStyles.mediaFrame,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                thumbnailDimensionsStyles,
                // Safari can't tell from height and ratio how wide the pressable around this box has to be.
                height !== undefined && {width: height * aspectRatio},
                {minWidth: minSize.width, minHeight: minSize.height},
            ]}
        >
            {isShown && (
                <ImageWithSizeCalculation
                    url={url}
                    isAuthTokenRequired={isAuthTokenRequired}
                    onMeasure={(measured) => measuredSizes.set(url, measured)}
                    onLoadFailure={fail}
                />
            )}
            {children ??
                (!isShown && <Icon src={isOffline ? 'OfflineCloud' : 'Gallery'} width={StyleVariables.iconSizeLarge} height={StyleVariables.iconSizeLarge} />)}
            {!isShown && isLocalFile(url) && (
                <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.textLabelSupporting, styles.ph3]}>
                    {altText}
                </Text>
            )}
            {isDeleted && <AttachmentDeletedIndicator />}
        </View>
    );
}
