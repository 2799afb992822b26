/*
 * Lets people change their picture and saves the choice. There are three sources: a photo that is
 * picked, checked and cropped through `usePickedPhoto`, a letter in some pair of colours, or a
 * preset picture. The choice lives in `photo` and `selectedID`, and a cropped photo outranks the
 * ID in the preview, the grids and `save`. Picking from a grid therefore drops the photo first.
 * Saving and removing both run through `leaveAfter`, which shares its way back with the page's
 * frame.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {AttachmentPicker} from '@/components/kit/files/AttachmentPicker';
import {AvatarCropModal} from '@/components/kit/files/AvatarCropModal';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {deleteAvatar, updateAvatar} from '@/libs/actions/User/profile';
import {getAvatar, getAvatarURL, getDefaultAvatarURL, isPresetAvatarID} from '@/libs/model/UserAvatarUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {getFirstAlphaNumericCharacter, PRESET_AVATAR_CATALOG_ORDERED} from '@/styles';
import {AvatarCapture, type AvatarCaptureHandle} from './AvatarCapture';
import {AvatarGrid} from './AvatarGrid';
import {useAvatarMenu} from './useAvatarMenu';
import {useLetterAvatars} from './useLetterAvatars';
import {usePickedPhoto} from './usePickedPhoto';

const ICONS = ['Upload'] as const;
/**
 * Shared by the frame and `useLeaveAfter`, so that going back and finishing a change lead to the
 * same place.
 */
const WAY_BACK = {backTo: ROUTES.SETTINGS_PROFILE.getRoute()};
const {LARGE, XX_LARGE} = CONST.AVATAR_SIZE;
const BELOW_BUTTON = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.CENTER, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};

/** The picture by which others know the person: a photo, a letter or one of the creatures. */
export function AvatarPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    // `login` falls back to `email`, which has to stand before it in this pattern to be readable
    // as its default.
    const {accountID, avatar, displayName, email, login = email, originalFileName} = useCurrentUserPersonalDetails();
    const leaveAfter = useLeaveAfter(WAY_BACK);
    const {photo, isChecking, isCropping, errorText, pick, keepCropped, stopCropping, forget, clearError} = usePickedPhoto();
    // Holds the ID of a letter or of a preset alike. `isPresetAvatarID` tells them apart later on.
    const [selectedID, setSelectedID] = useState<string>();
    const [isSaving, setIsSaving] = useState(false);
    const [hasFailed, setHasFailed] = useState(false);
    // Filled only while a letter is drawn in the large preview. With a photo or a preset on show
    // it is null.
    const capture = useRef<AvatarCaptureHandle>(null);
    // An empty display name counts as none, hence `||` and not `??`.
    const name = displayName || login;
    // The same letters are made twice, small for the grid and large for the preview. Their IDs are
    // built from colours and letter but not from the size, so an ID chosen in the grid also finds
    // its large drawing.
    const letters = useLetterAvatars(name, LARGE);
    const largeLetters = useLetterAvatars(name, XX_LARGE);

    // What is in use now. It fills the preview until something else is chosen, and it is what the
    // menu offers to view.
    const present = getAvatar({avatarSource: avatar, accountID, accountEmail: login});
    // Somebody without a picture, or with the default one for their account, gets a menu that can
    // do no more than upload.
    const {createMenuItems} = useAvatarMenu({
        shouldHideAvatarEdit: !avatar || avatar === getDefaultAvatarURL({accountID, accountEmail: login}),
        accountID,
        onImageRemoved: () => leaveAfter(deleteAvatar),
        showAvatarCropModal: pick,
        clearError,
        source: present,
        originalFileName,
    });

    // The photo must be forgotten here: a cropped one would go on winning over the new ID in the
    // preview and in `save`. An old failure message goes as well, since it was about another
    // choice.
    const select = (id: string) => {
        forget();
        setHasFailed(false);
        setSelectedID(id);
    };
    // Tries the sources in order of rank: cropped photo, preset, letter. The button is disabled
    // while there is neither a file nor an ID, so whoever gets past the first two checks has a
    // letter selected. The result is handed on to `leaveAfter`, with false for a letter that
    // couldn't be turned into a picture.
    const save = async () => {
        if (photo.file) {
            return updateAvatar(photo.file);
        }
        // A preset needs no capture, as it is named by its ID and address.
        if (selectedID && isPresetAvatarID(selectedID)) {
            return updateAvatar({uri: getAvatarURL(selectedID), name: selectedID, customLedgerraAvatarID: selectedID});
        }
        // A letter exists only as a drawing, so it is captured from the preview. A missing handle,
        // a view that isn't mounted and a rejected capture all end as undefined, which the next
        // lines treat as one kind of failure.
        const file = await capture.current?.capture().catch(() => undefined);
        // Runs on success too, which takes away the message of an earlier failed attempt.
        setHasFailed(!file);
        return file ? updateAvatar(file) : false;
    };

    // Undefined for a preset, which sends the preview to the ordinary `Avatar` below.
    const selectedLetter = largeLetters.find(({id}) => id === selectedID);
    // Same rank as in `save`: the cropped file, then the preset, then the present picture. A
    // letter falls through to `present`, but then the capture branch is drawn instead, unless a
    // cropped file exists.
    const shown = photo.file?.uri ?? (selectedID && isPresetAvatarID(selectedID) ? getAvatar({avatarSource: getAvatarURL(selectedID)}) : present);
    // One message at a time, with a failed save before a rejected photo. Dismissing it clears the
    // one on show, so the other may then appear.
    const error = hasFailed ? translate('avatarPage.notSaved') : errorText;
    // The round frame of a letter stands outside `AvatarCapture`, so the captured picture keeps
    // its square corners while the preview looks round.
    return (
        <PanelPage {...WAY_BACK} testID="AvatarPage" title={translate('avatarPage.title')}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5]}>
                <View style={[styles.alignItemsCenter, styles.gap4, styles.pt3]}>
                    {selectedLetter && !photo.file ? (
                        <View style={{borderRadius: 999, overflow: 'hidden'}}>
                            <AvatarCapture ref={capture} fileName={selectedLetter.id}>
                                {selectedLetter.drawing}
                            </AvatarCapture>
                        </View>
                    ) : (
                        <Avatar source={shown} size={XX_LARGE} />
                    )}
                    <AttachmentPicker type={CONST.ATTACHMENT_PICKER_TYPE.IMAGE}>
                        {({openPicker}) => {
                            // One item means uploading is all there is to do, so a plain button
                            // replaces the menu. Otherwise there are three items: upload, remove
                            // and view.
                            const items = createMenuItems(openPicker);
                            return items.length > 1 ? (
                                <ButtonWithDropdownMenu
                                    success={false}
                                    isSplitButton={false}
                                    customText={translate('common.edit')}
                                    options={items}
                                    onPress={() => {}}
                                    isLoading={isChecking}
                                    isDisabled={isCropping}
                                    anchorAlignment={BELOW_BUTTON}
                                />
                            ) : (
                                <Button
                                    icon={icons.Upload}
                                    text={translate('avatarPage.uploadPhoto')}
                                    accessibilityLabel={translate('avatarPage.uploadPhoto')}
                                    isLoading={isChecking}
                                    isDisabled={isCropping}
                                    onPress={() => openPicker({onPicked: ([file = {}]) => pick(file)})}
                                />
                            );
                        }}
                    </AttachmentPicker>
                    <ErrorMessageRow errors={error ? {error} : undefined} onDismiss={hasFailed ? () => setHasFailed(false) : clearError} />
                </View>
                <AvatarGrid
                    title={translate('avatarPage.chooseLetter')}
                    selectedID={photo.file ? undefined : selectedID}
                    onSelect={select}
                    choices={letters.map(({id, drawing}, index) => ({
                        id,
                        label: translate('avatarPage.letter', {letter: getFirstAlphaNumericCharacter(name), number: index + 1}),
                        drawing,
                    }))}
                />
                <AvatarGrid
                    title={translate('avatarPage.chooseCreature')}
                    selectedID={photo.file ? undefined : selectedID}
                    onSelect={select}
                    choices={PRESET_AVATAR_CATALOG_ORDERED.map(({id}, index) => ({
                        id,
                        label: translate('avatarPage.creature', {number: index + 1}),
                        drawing: <Avatar source={getAvatar({avatarSource: getAvatarURL(id)})} size={LARGE} />,
                    }))}
                />
            </ScrollView>
            <FixedFooter>
                <Button
                    success
                    large
                    text={translate('common.save')}
                    isLoading={isSaving}
                    isDisabled={!photo.file && !selectedID}
                    onPress={() =>
                        leaveAfter(async () => {
                            // The flag is set inside the callback, when the work really begins,
                            // and `finally` resets it whether saving succeeds, gives false or
                            // throws. Otherwise the button could go on loading after a failure.
                            setIsSaving(true);
                            return save().finally(() => setIsSaving(false));
                        })
                    }
                />
            </FixedFooter>
            <AvatarCropModal
                isVisible={isCropping}
                imageUri={photo.uri}
                imageName={photo.name}
                imageType={photo.type}
                onClose={stopCropping}
                onSave={keepCropped}
            />
        </PanelPage>
    );
}
