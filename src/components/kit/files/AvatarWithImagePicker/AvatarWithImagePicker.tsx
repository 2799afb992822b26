/*
 * Lets the user replace, remove or view an avatar through a menu on its button. A press measures
 * the button and opens the menu; the upload item opens the picker, and the picked file goes to
 * checkFile, which either keeps an error or opens the crop window. Only the cropped result reaches
 * onImageSelected. Nothing here changes the source, so the parent has to pass the new picture in.
 */
import {useRef, useState} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {AttachmentPicker, type OpenPicker} from '@/components/kit/files/AttachmentPicker';
import {AvatarCropModal} from '@/components/kit/files/AvatarCropModal';
import {PopoverMenu, type PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import type {Messages} from '@/components/kit/status/DotIndicatorMessage';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {type AnchorAlignment, type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import type {Translate} from '@/languages';
import {type AvatarError, validateAvatarImage} from '@/libs/ui/validateAvatarImage';
import type {SavedPicture} from '@/platform/pictures';
import type {FileObject} from '@/types';
import {AvatarButtonWithIcon, type AvatarButtonWithIconProps} from './AvatarButtonWithIcon';

const ICONS = ['Pencil', 'Upload'] as const;
const DEFAULT_ALIGNMENT: AnchorAlignment = {
    horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.CENTER,
    vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP,
};
/**
 * Used for whatever is thrown while a file is checked. Its key falls to the default case of
 * getErrorText, which leaves the empty parameters aside.
 */
const DAMAGED: AvatarError = {errorKey: 'attachmentPicker.errorWhileSelectingCorruptedAttachment', errorParams: {}};
const NO_IMAGE = {uri: '', name: '', type: ''};

/**
 * The cases read alike, but each narrows errorKey to a single key, so that translate can match the
 * parameters to it. Joined into one case, the key would be a union again. Other keys are
 * translated without parameters.
 */
function getErrorText(error: AvatarError, translate: Translate): string {
    switch (error.errorKey) {
        case 'avatarWithImagePicker.notAllowedExtension':
            return translate(error.errorKey, error.errorParams);
        case 'avatarWithImagePicker.sizeExceeded':
            return translate(error.errorKey, error.errorParams);
        case 'avatarWithImagePicker.resolutionConstraints':
            return translate(error.errorKey, error.errorParams);
        default:
            return translate(error.errorKey);
    }
}

/**
 * The text, the press and the ref are left out because the component sets them itself. Props that
 * it does not take for its own use go on to AvatarButtonWithIcon.
 */
export type AvatarWithImagePickerProps = Omit<AvatarButtonWithIconProps, 'text' | 'onPress' | 'ref'> & {
    style?: StyleProp<ViewStyle>;
    /** The picture is the one that everybody starts with: there is nothing to remove or to look at. */
    isUsingDefaultAvatar?: boolean;
    /**
     * Without it the menu has no item for viewing.
     */
    onViewPhotoPress?: () => void;
    onImageRemoved?: () => void;
    /** Gets the square that was cut out of the chosen picture. */
    onImageSelected: (file: SavedPicture) => void;
    errors?: Messages | null;
    errorRowStyles?: StyleProp<ViewStyle>;
    onErrorClose?: () => void;
    anchorPosition?: AnchorPosition;
    anchorAlignment?: AnchorAlignment;
};

/** A picture of somebody or something that can be replaced, removed and looked at. */
export function AvatarWithImagePicker({
    style,
    isUsingDefaultAvatar = false,
    onViewPhotoPress,
    onImageRemoved,
    onImageSelected,
    errors,
    errorRowStyles,
    onErrorClose,
    anchorPosition: givenAnchorPosition,
    anchorAlignment = DEFAULT_ALIGNMENT,
    editIcon,
    type = CONST.ICON_TYPE_AVATAR,
    ...buttonProps
}: AvatarWithImagePickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {calculatePopoverPosition} = usePopoverPosition();
    // Measured for the menu's position, and also handed to the menu as its anchor.
    const button = useRef<PressableInstance>(null);
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    const [isCropModalVisible, setIsCropModalVisible] = useState(false);
    // Counts only when the parent gives no anchorPosition.
    const [measuredPosition, setMeasuredPosition] = useState<AnchorPosition>({horizontal: 0, vertical: 0});
    // The last file that passed the check. It stays when the crop window closes, since closing
    // only changes the visibility.
    const [image, setImage] = useState(NO_IMAGE);
    // Kept as key and parameters, not as text, so that the message follows a change of language.
    const [pickError, setPickError] = useState<AvatarError>();

    // A refused file only leaves an error and never opens the crop window. Exceptions end as an
    // error too, so callers need not handle a rejection. A file that passes clears the error of
    // the one before.
    const checkFile = async (file: FileObject) => {
        try {
            const result = await validateAvatarImage(file);
            if (!result.isValid) {
                setPickError(result);
                return;
            }
            setIsCropModalVisible(true);
            setPickError(undefined);
            setIsMenuVisible(false);
            // The fields of a picked file may be absent, while the crop window is given plain
            // strings.
            setImage({uri: file.uri ?? '', name: file.name ?? '', type: file.type ?? ''});
        } catch {
            setPickError(DAMAGED);
        }
    };

    // Built anew on each render, as the upload item needs the openPicker of the surrounding
    // AttachmentPicker. For a default avatar only that item is left: removing and viewing both
    // need a picture of one's own, and viewing a handler as well.
    const getMenuItems = (openPicker: OpenPicker): PopoverMenuItem[] => [
        {
            icon: icons.Upload,
            text: translate('avatarWithImagePicker.uploadPhoto'),
            // If the picker returns an empty list, checkFile gets an object without fields instead
            // of undefined.
            onSelected: () => openPicker({onPicked: ([file = {}]) => checkFile(file)}),
            shouldCallAfterModalHide: true,
        },
        ...(isUsingDefaultAvatar
            ? []
            : [
                  {
                      icon: 'Trashcan' as const,
                      text: translate('avatarWithImagePicker.removePhoto'),
                      onSelected: () => {
                          // A message about a file refused earlier would otherwise stay up after
                          // the removal.
                          setPickError(undefined);
                          onImageRemoved?.();
                      },
                  },
              ]),
        ...(onViewPhotoPress && !isUsingDefaultAvatar
            ? [{icon: 'Eye' as const, text: translate('avatarWithImagePicker.viewPhoto'), onSelected: onViewPhotoPress, shouldCallAfterModalHide: true}]
            : []),
    ];

    // The position is awaited before the menu is shown, which would otherwise first appear at 0,
    // 0. The button is measured on every press, because it may have moved since the last one.
    const openMenu = async () => {
        setMeasuredPosition(await calculatePopoverPosition(button, anchorAlignment));
        setIsMenuVisible(true);
    };
    // Own and given errors share one row with one close button, so closing clears the first and
    // tells the parent about the second.
    const closeError = () => {
        setPickError(undefined);
        onErrorClose?.();
    };
    // Put next to the parent's errors under a key of its own. Spreading errors that are null or
    // undefined adds nothing, so it can also stand alone.
    const pickMessage = pickError && getErrorText(pickError, translate);

    return (
        <View style={[styles.w100, style]}>
            <OfflineWithFeedback errors={pickMessage ? {...errors, pickMessage} : errors} errorRowStyles={errorRowStyles} onClose={closeError}>
                <AttachmentPicker type={CONST.ATTACHMENT_PICKER_TYPE.IMAGE}>
                    {({openPicker}) => (
                        <>
                            <AvatarButtonWithIcon
                                {...buttonProps}
                                ref={button}
                                type={type}
                                text={translate('avatarWithImagePicker.editImage')}
                                editIcon={editIcon ?? icons.Pencil}
                                onPress={openMenu}
                            />
                            <PopoverMenu
                                isVisible={isMenuVisible}
                                onClose={() => setIsMenuVisible(false)}
                                onItemSelected={() => setIsMenuVisible(false)}
                                menuItems={getMenuItems(openPicker)}
                                anchorPosition={givenAnchorPosition ?? measuredPosition}
                                anchorAlignment={anchorAlignment}
                                anchorRef={button}
                            />
                        </>
                    )}
                </AttachmentPicker>
            </OfflineWithFeedback>
            <AvatarCropModal
                isVisible={isCropModalVisible}
                imageUri={image.uri}
                imageName={image.name}
                imageType={image.type}
                isWorkspace={type === CONST.ICON_TYPE_WORKSPACE}
                onClose={() => setIsCropModalVisible(false)}
                onSave={onImageSelected}
            />
        </View>
    );
}
