/*
 * Shows the stored draft of a group, lets the user change its picture, name and members, and
 * creates the group. Edits are written to the draft with `setGroupDraft` and come back through
 * `useKorund`, so the page holds no editable copy of its own. Creating the group keeps the draft
 * in local state, opens the report and then clears the stored draft, all in one press. From then
 * on the page renders from that local copy.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {Text} from '@/components/kit/basics/Text';
import {AvatarWithImagePicker} from '@/components/kit/files/AvatarWithImagePicker';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {InviteMemberListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearGroupDraft, navigateToAndOpenReport, setGroupDraft} from '@/libs/actions/Report';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {getParticipantsOption, type Option, sortAlphabetically} from '@/libs/model/OptionsListUtils';
import {generateReportID, getGroupChatName} from '@/libs/model/ReportUtils';
import {getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {isExistingFile} from '@/platform/localFiles';
import {ROUTES} from '@/ROUTES';
import type {NewGroupChatDraft} from '@/types';

const navigateBack = () => Navigation.goBack(ROUTES.NEW_CHAT);
const navigateToEditChatName = () => Navigation.navigate(ROUTES.NEW_CHAT_EDIT_NAME);
/**
 * Needs nothing from the component, so the effect below can call it without listing it as a
 * dependency.
 */
const removeAvatar = () => setGroupDraft({avatarUri: null, avatarFileName: null, avatarFileType: null});

/** The last look at a new group: its picture, its name and who is in it. */
export function NewChatConfirmPage() {
    const styles = useThemeStyles();
    const {translate, localeCompare, formatPhoneNumber} = useLocalize();
    const user = useCurrentUserPersonalDetails();
    const [storedDraft, draftMetadata] = useKorund(KORUNDKEYS.NEW_GROUP_CHAT_DRAFT);
    // What the group was made of stays to be seen until the page has slid out.
    const [startedDraft, setStartedDraft] = useState<NewGroupChatDraft>();
    const draft = startedDraft ?? storedDraft;
    // The fallback for `participants` is a shared constant and not a new `[]`, which would differ
    // on each render and make the computed values below run again.
    const {participants = CONST.EMPTY_ARRAY, reportName, avatarUri, avatarFileName, avatarFileType} = draft ?? {};
    // The picture that a group has without one of its own depends on its ID.
    const [reportID] = useState(generateReportID);

    const defaultName = useComputed(
        () => (participants.length > 0 ? getGroupChatName(formatPhoneNumber, participants) : ''),
        [participants, formatPhoneNumber],
    );
    const members = useComputed(() => participants.map((person) => getParticipantsOption({...person, selected: true})), [participants]);
    // The user's own row is disabled, so a press can't take the user out of the group. The other
    // rows are marked as selected, and pressing one removes that member.
    const rows = sortAlphabetically(members, 'text', localeCompare).map((member) =>
        member.accountID === user.accountID
            ? {...member, isDisabled: true, rightElement: <Badge text={translate('common.admin')} />, rightLabel: translate('common.admin')}
            : member,
    );
    // The draft includes the user, who is left out here. A draft of the user and one other person
    // gives one login, which is enough to start; the user alone gives none, and the button is
    // disabled.
    const otherLogins = participants.filter(({accountID}) => accountID !== user.accountID).map(({login}) => login);

    // A browser forgets the chosen picture when the page is loaded anew, and the draft doesn't.
    useEffect(() => {
        // A missing file and a failed check both remove the picture. The draft then has no
        // `avatarUri`, so the effect runs once more and does nothing.
        if (avatarUri) {
            isExistingFile(avatarUri).then((isThere) => isThere || removeAvatar(), removeAvatar);
        }
    }, [avatarUri]);

    // A ref changes at once, whereas state would still hold the old value for a second press
    // before the next render. It is never reset, so one mounted page creates at most one group.
    const isCreated = useRef(false);
    const createGroup = () => {
        if (isCreated.current) {
            return;
        }
        isCreated.current = true;
        // The draft uses null for a missing name or type, and the file takes undefined. Without a
        // picture there is no file at all.
        const avatarFile = avatarUri ? {uri: avatarUri, name: avatarFileName ?? undefined, type: avatarFileType ?? undefined} : undefined;
        setStartedDraft(draft);
        // An unnamed group is sent with an empty name, not with the default name on display. The
        // ID is the one from which the default picture above was derived, so both belong to the
        // same group.
        navigateToAndOpenReport(otherLogins, true, reportName ?? '', avatarUri ?? '', avatarFile, reportID, true);
        // Together with the request, so that whoever closes the app now doesn't find these people chosen once more.
        clearGroupDraft();
    };

    // Hands over the whole remaining list and not just the person to drop. With logins a, b and c,
    // pressing b stores a and c.
    const removeMember = ({login}: Option) => setGroupDraft({participants: participants.filter((person) => person.login !== login)});

    // The picture and the title fall back with `||`, so an empty string gets the default just as
    // null does. The list shows its placeholder while the draft is still loading, as no rows would
    // otherwise look like a group without members.
    return (
        <ScreenWrapper testID="NewChatConfirmPage">
            <HeaderWithBackButton title={translate('common.group')} onBackButtonPress={navigateBack} />
            <View style={[styles.alignItemsCenter, styles.pv3]}>
                <AvatarWithImagePicker
                    source={avatarUri || getDefaultAvatarURL({accountID: Number(reportID)})}
                    isUsingDefaultAvatar={!avatarUri}
                    size={CONST.AVATAR_SIZE.X_LARGE}
                    onImageSelected={({uri, name, type}) => setGroupDraft({avatarUri: uri, avatarFileName: name, avatarFileType: type})}
                    onImageRemoved={removeAvatar}
                />
            </View>
            <MenuItemWithTopDescription
                description={translate('newRoomPage.groupName')}
                title={reportName || defaultName}
                shouldShowRightIcon
                onPress={navigateToEditChatName}
            />
            <Text style={[styles.textLabelSupporting, styles.ph5, styles.pt3, styles.pb1]}>{translate('common.members')}</Text>
            <SelectionList
                data={rows}
                ListItem={InviteMemberListItem}
                canSelectMultiple
                onSelectRow={removeMember}
                showLoadingPlaceholder={isLoadingKorundValue(draftMetadata)}
                shouldUseUserSkeletonView
                confirmButtonOptions={{
                    showButton: true,
                    text: translate('newChatPage.startGroup'),
                    onConfirm: createGroup,
                    isDisabled: otherLogins.length === 0,
                }}
            />
        </ScreenWrapper>
    );
}
