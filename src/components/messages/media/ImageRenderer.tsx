/*
 * Draws a picture in a message as a thumbnail, and puts a button around it when the picture can be
 * opened. `useAttachment` supplies the address, the size and the `open` action, and the memo at
 * the end keeps the picture from being drawn again for an unchanged tag.
 */
import {memo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {resolveFileAddress} from '@/components/attachments/readAttachment';
import {ThumbnailImage} from '@/components/attachments/thumbnails/ThumbnailImage';
import {findAncestor, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {PressableWithoutFocus} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useAttachment} from './useAttachment';

function BaseImageRenderer({node}: RendererProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    const {source, isAuthTokenRequired, fileName, dimensions, isDeleted, open} = useAttachment(node);
    // `||` passes over an empty `alt` too. The button's label uses this text as well.
    const altText = node.attributes.alt || fileName || translate('common.attachment');

    // The preview's address is preferred; `source` steps in when the tag has none that resolves.
    const thumbnail = (
        <ThumbnailImage
            previewSourceURL={resolveFileAddress(node.attributes[CONST.ATTACHMENT_PREVIEW_ATTRIBUTE]) ?? source}
            altText={altText}
            isAuthTokenRequired={isAuthTokenRequired}
            imageWidth={dimensions.width}
            imageHeight={dimensions.height}
            isDeleted={isDeleted}
        />
    );
    // A picture in a link leads where the link does.
    if (!open || findAncestor(node, 'a')) {
        // A plain `View` has no press handler of its own, so the link around it can take the
        // press.
        return <View style={styles.webViewStyles.media}>{thumbnail}</View>;
    }
    return (
        <PressableWithoutFocus
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={`${translate('accessibilityHints.viewAttachment')}: ${altText}`}
            style={styles.webViewStyles.media}
            onPress={open}
            onLongPress={showMenu}
            shouldUseHapticsOnLongPress
        >
            {thumbnail}
        </PressableWithoutFocus>
    );
}

/**
 * Only the identity of `attributes` counts, so a new node with the same object is skipped. `style`
 * may change unnoticed because the component doesn't read it; a prop that it starts to read must
 * be added here. Changes from its hooks still redraw it.
 */
export const ImageRenderer = memo(BaseImageRenderer, (previous, next) => previous.node.attributes === next.node.attributes);
