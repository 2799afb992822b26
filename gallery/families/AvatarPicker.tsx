/*
 * Shows the avatar picker for a person, for a workspace and with a server error, and the crop
 * modal beside its result. Both components keep the chosen picture in local state, so nothing is
 * uploaded and a reload brings the start back. The sample picture is an SVG inside a data URI; it
 * has to be percent-encoded, because a bare # in its colours would otherwise begin a URL fragment
 * and cut the picture short.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {AvatarCropModal} from '@/components/kit/files/AvatarCropModal';
import {AvatarWithImagePicker, type AvatarWithImagePickerProps} from '@/components/kit/files/AvatarWithImagePicker';
import {getAvatar, getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import type {Family} from '../types';

const nothing = () => {};

/** A wide picture with something to aim at. */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800"><defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="#7cc4e8"/><stop offset="1" stop-color="#fbe3b8"/></linearGradient></defs><rect width="1200" height="800" fill="url(#s)"/><circle cx="900" cy="190" r="80" fill="#fff2c4"/><path d="M0 800 320 330 560 620 760 400 1200 800Z" fill="#245a4c"/><path d="M320 330 250 430h140Z" fill="#fff"/></svg>',
)}`;

/**
 * The props are spread last, so a caller's values replace those worked out from the state. An
 * example that passes its own source therefore keeps showing that source, whatever is picked.
 */
function LiveAvatar(props: Partial<AvatarWithImagePickerProps>) {
    // Undefined means that no picture was chosen: the default avatar is shown and
    // isUsingDefaultAvatar is true. Selecting stores the uri, and removing sets undefined again.
    const [picture, setPicture] = useState<string>();
    return (
        <AvatarWithImagePicker
            source={picture ?? getAvatar({accountID: 3})}
            avatarID={3}
            size={CONST.AVATAR_SIZE.X_LARGE}
            isUsingDefaultAvatar={!picture}
            onImageSelected={({uri}) => setPicture(uri)}
            onImageRemoved={() => setPicture(undefined)}
            onViewPhotoPress={nothing}
            {...props}
        />
    );
}

function CropExample() {
    // The modal starts open when the page address has a crop parameter, even one without a value,
    // since get returns null only when the parameter is absent. The state takes this on the first
    // render; later it follows the button and onClose.
    const [isVisible, setIsVisible] = useState(new URLSearchParams(location.search).get('crop') !== null);
    // Until something is saved, the avatar falls back to the same PICTURE that the modal crops, so
    // before and after can be compared.
    const [result, setResult] = useState<string>();
    return (
        <View style={{gap: 12}}>
            <Button text="Crop a picture" onPress={() => setIsVisible(true)} testID="open-crop" />
            <AvatarWithImagePicker source={result ?? PICTURE} size={CONST.AVATAR_SIZE.X_LARGE} onImageSelected={nothing} disabled />
            <AvatarCropModal
                isVisible={isVisible}
                imageUri={PICTURE}
                imageName="hills.svg"
                imageType="image/svg+xml"
                onClose={() => setIsVisible(false)}
                onSave={({uri}) => setResult(uri)}
            />
        </View>
    );
}

export const avatarPicker: Family = {
    name: 'AvatarPicker',
    examples: [
        {name: 'A person', render: () => <LiveAvatar />},
        {
            name: 'A workspace',
            render: () => (
                <LiveAvatar
                    source={getDefaultWorkspaceAvatar('Orchard Lane')}
                    name="Orchard Lane"
                    avatarID="1"
                    type={CONST.ICON_TYPE_WORKSPACE}
                    isUsingDefaultAvatar={false}
                />
            ),
        },
        {name: 'Refused by the server', render: () => <LiveAvatar pendingAction="update" errors={{1: 'Your picture could not be saved.'}} />},
        {name: 'Cropping', render: () => <CropExample />},
    ],
};
