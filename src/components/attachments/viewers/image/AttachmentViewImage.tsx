/*
 * Shows a picture as large as the room allows, inside a canvas that zooms it. The layout gives the
 * room and the loaded picture reports its own size; from these two the box is computed. Until the
 * size is known the box fills the room, and the preview, if there is one, is drawn as well.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type ImageSize, ImageWithSizeCalculation} from '../../thumbnails/ImageWithSizeCalculation';
import {MultiGestureCanvas} from './MultiGestureCanvas';

type AttachmentViewImageProps = {url: string; previewURL?: string; name: string; isAuthTokenRequired?: boolean; isFocused: boolean; onError: () => void};

/** A small picture keeps its own size. */
function fitInto(picture: ImageSize, room: ImageSize): ImageSize {
    // The 1 keeps small pictures from growing. A picture of 400 by 300 in a room of 200 by 300
    // gives min(0.5, 1, 1), so it becomes 200 by 150.
    const scale = Math.min(room.width / picture.width, room.height / picture.height, 1);
    return {width: picture.width * scale, height: picture.height * scale};
}

/** A picture fitted into the room there is, to be zoomed. */
export function AttachmentViewImage({url, previewURL, name, isAuthTokenRequired, isFocused, onError}: AttachmentViewImageProps) {
    const styles = useThemeStyles();
    // Zero until the first layout, and set again whenever the layout changes, so a turned phone
    // refits the picture.
    const [room, setRoom] = useState<ImageSize>({width: 0, height: 0});
    // Undefined means still loading, which also marks the picture as busy. A measured width of 0
    // falls back to the room, as fitInto would divide by it.
    const [size, setSize] = useState<ImageSize>();
    const shared = {isAuthTokenRequired, resizeMode: 'contain'} as const;
    return (
        <View style={styles.flex1} onLayout={({nativeEvent: {layout}}) => setRoom({width: layout.width, height: layout.height})}>
            <MultiGestureCanvas isFocused={isFocused}>
                <View accessible role="img" aria-label={name} aria-busy={!size} style={[styles.pointerEventsNone, size?.width ? fitInto(size, room) : room]}>
                    {!size && !!previewURL && <ImageWithSizeCalculation {...shared} url={previewURL} />}
                    <ImageWithSizeCalculation {...shared} url={url} onMeasure={setSize} onLoadFailure={onError} />
                </View>
            </MultiGestureCanvas>
        </View>
    );
}
