/*
 * Draws a receipt in its box as a file tile, a placeholder icon, a bundled image or a fetched one.
 * `renderContent` tries these in that order and the first match wins. The load state comes from
 * `useFileLoading`; a failure reported by the fetched image is fed back into it, which turns the
 * next render into the placeholder.
 */
import {Image, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useEReceipt} from '@/hooks/attachments/useEReceipt';
import {useFileLoading} from '@/hooks/attachments/useFileLoading';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import {StyleVariables} from '@/styles';
import {ImageWithSizeCalculation} from '../thumbnails/ImageWithSizeCalculation';

const {INITIAL, TOP} = CONST.IMAGE_OBJECT_POSITION;
const SIDE = StyleVariables.iconSizeExtraLarge;

type ReceiptImageProps = {
    /**
     * A number is an image bundled with the app, a string is an address.
     */
    source?: string | number;
    /** A tile with the file's ending, in place of a picture. */
    isThumbnail?: boolean;
    fileExtension?: string;
    isAuthTokenRequired?: boolean;
    /** The whole picture is seen, and may leave room at its sides. */
    shouldUseFullHeight?: boolean;
    /** The middle is seen, as of a map. Of a receipt it is the top, where the merchant stands. */
    shouldUseInitialObjectPosition?: boolean;
    /**
     * Comes from a real picture only: the tile and the placeholder icons do not call it.
     */
    onLoad?: () => void;
    onLoadFailure?: () => void;
};

/** The picture of a receipt, as large as its box. What it is given comes from `getThumbnailAndImageURIs`. */
export function ReceiptImage({
    source,
    isThumbnail,
    fileExtension,
    isAuthTokenRequired,
    shouldUseFullHeight,
    shouldUseInitialObjectPosition,
    onLoad,
    onLoadFailure,
}: ReceiptImageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {primaryColor, titleColor} = useEReceipt(undefined, fileExtension, true);
    // The hook needs a string on every render. A missing source becomes the text "undefined",
    // which is never fetched, because `renderContent` checks `source` itself.
    const {hasFailed, isOffline, fail} = useFileLoading(String(source), isAuthTokenRequired);
    // 'contain' fits the whole picture into the box, 'cover' fills the box and cuts off what
    // sticks out.
    const resizeMode = shouldUseFullHeight ? 'contain' : 'cover';

    const renderContent = () => {
        // Must come first: a tile may have no source at all, and would otherwise end up as the
        // placeholder.
        if (isThumbnail) {
            return (
                <>
                    <Icon src="Receipt" fill={titleColor} width={SIDE} height={SIDE} />
                    {!!fileExtension && <Text style={[styles.textStrong, {color: titleColor}]}>{fileExtension.toUpperCase()}</Text>}
                </>
            );
        }
        // The icon tells a lack of connection apart from a receipt that is missing or broken.
        if (!source || hasFailed) {
            return <Icon src={isOffline ? 'OfflineCloud' : 'ReceiptSlash'} width={SIDE} height={SIDE} />;
        }
        if (typeof source === 'number') {
            return <Image source={source} resizeMode={resizeMode} style={[styles.w100, styles.h100]} onLoad={onLoad} />;
        }
        // The source as key mounts a new image for each address, so nothing measured for the
        // earlier one carries over.
        return (
            <ImageWithSizeCalculation
                key={source}
                url={tryResolveUrlFromApiRoot(source)}
                resizeMode={resizeMode}
                objectPosition={shouldUseFullHeight || shouldUseInitialObjectPosition ? INITIAL : TOP}
                isAuthTokenRequired={isAuthTokenRequired}
                onMeasure={() => onLoad?.()}
                onLoadFailure={() => {
                    // Marks the failure here before the owner hears of it.
                    fail();
                    onLoadFailure?.();
                }}
            />
        );
    };
    return (
        <View
            accessible
            role="img"
            aria-label={translate('common.receipt')}
            style={[
                styles.w100,
                styles.h100,
                styles.overflowHidden,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                isThumbnail && {backgroundColor: primaryColor},
            ]}
        >
            {renderContent()}
        </View>
    );
}
