/*
 * Shows the picture of a workspace, a chat or a person in large. Each screen turns its route
 * parameters into one common description, computed from the store, and AvatarModal draws from that
 * alone. A source that is a string becomes a file in the viewer, and another kind of source is
 * drawn as an enlarged avatar. Where the description is undefined, the container is told whether
 * the app is still loading and picks the spinner or a notice.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import {useDownloadAttachment} from '@/hooks/attachments/useDownloadAttachment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openPublicProfilePage} from '@/libs/actions/PersonalDetails';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getIcons, getReportName} from '@/libs/model/ReportUtils';
import {type AvatarSource, getDefaultWorkspaceAvatar, getFullSizeAvatar} from '@/libs/model/UserAvatarUtils';
import type {ScreenRoute} from '@/libs/Navigation';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {SCREENS} from '@/SCREENS';
import {AttachmentModalContainer} from './AttachmentModalContainer';

const DRAWING_SIDE = 280;

/**
 * avatarID and isWorkspace matter only for a drawn avatar, originalFileName only for a picture
 * with an address.
 */
type Shown = {source: AvatarSource; name?: string; originalFileName?: string; avatarID?: number | string; isWorkspace?: boolean};

/** An uploaded picture can be zoomed and downloaded. Without `shown` there is no such person, chat or workspace. */
function AvatarModal({shown, headerTitle = shown?.name}: {shown: Shown | undefined; headerTitle?: string}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const onDownloadAttachment = useDownloadAttachment();
    const isLoading = useComputed(() => !!Korund.get(KORUNDKEYS.IS_LOADING_APP), []);
    // The hooks stand before this return because React needs the same hooks in the same order on
    // each render.
    if (!shown) {
        return <AttachmentModalContainer contentProps={{isLoading}} />;
    }
    const {name, originalFileName, avatarID, isWorkspace} = shown;
    const source = getFullSizeAvatar({avatarSource: shown.source});
    if (typeof source === 'string') {
        const attachments = [{source: tryResolveUrlFromApiRoot(source), kind: 'image', file: {name: originalFileName}}] as const;
        return <AttachmentModalContainer contentProps={{attachments, headerTitle, onDownloadAttachment}} />;
    }
    const size = CONST.AVATAR_SIZE.X_LARGE;
    // The avatar is laid out in its usual size and then scaled to the side wanted. If that size
    // were 80, the factor would be 280 / 80 = 3.5.
    const drawing = (
        <View accessible role="img" aria-label={headerTitle || name} style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
            <Avatar
                source={source}
                size={size}
                name={name}
                avatarID={avatarID}
                type={isWorkspace ? CONST.ICON_TYPE_WORKSPACE : CONST.ICON_TYPE_AVATAR}
                containerStyles={{transform: [{scale: DRAWING_SIDE / StyleUtils.getAvatarSize(size)}]}}
            />
        </View>
    );
    return <AttachmentModalContainer contentProps={{drawing, headerTitle}} />;
}

/**
 * A workspace in the store is enough by itself. Without it, the ID and the letter together allow a
 * default avatar, but only after the app has loaded; otherwise a workspace still on its way would
 * first appear as a mere letter.
 */
function describeWorkspace(policyID: string | undefined, letter?: string): Shown | undefined {
    const policy = getPolicy(policyID);
    if (!policy && (!policyID || !letter || Korund.get(KORUNDKEYS.IS_LOADING_APP))) {
        return undefined;
    }
    // An empty name gives way to the letter as well, and the default avatar below is made from the
    // result.
    const name = policy?.name || letter;
    return {
        source: policy?.avatarURL || getDefaultWorkspaceAvatar(name),
        name,
        originalFileName: policy?.originalFileName,
        avatarID: policyID,
        isWorkspace: true,
    };
}

export function WorkspaceAvatarModalContent({route}: {route: ScreenRoute<typeof SCREENS.WORKSPACE_AVATAR>}) {
    const {policyID, letter} = route.params;
    const shown = useComputed(() => describeWorkspace(policyID, letter), [policyID, letter]);
    // Comes from the policy alone, so the letter of a link does not become the title.
    const headerTitle = useComputed(() => getPolicy(policyID)?.name ?? '', [policyID]);
    return <AvatarModal shown={shown} headerTitle={headerTitle} />;
}

export function ReportAvatarModalContent({route}: {route: ScreenRoute<typeof SCREENS.REPORT_AVATAR>}) {
    const {reportID, policyID} = route.params;
    const {formatPhoneNumber} = useLocalize();
    const shown = useComputed((): Shown | undefined => {
        const report = getReport(reportID);
        // A known workspace goes before the icon of the chat, even if the chat itself is not in
        // the store. An unknown one is passed over and the chat decides.
        if (policyID && getPolicy(policyID)) {
            return describeWorkspace(policyID);
        }
        const icon = report && getIcons(report, formatPhoneNumber)[0];
        if (!icon?.source) {
            return undefined;
        }
        const isWorkspace = icon.type === CONST.ICON_TYPE_WORKSPACE;
        // The icon of a workspace brings its own name; any other icon takes the name of the chat.
        return {source: icon.source, name: isWorkspace ? icon.name : getReportName(report), avatarID: icon.id, isWorkspace};
    }, [reportID, policyID, formatPhoneNumber]);
    return <AvatarModal shown={shown} />;
}

/** A picture that has been chosen and not yet saved is handed over by its opener. */
export function ProfileAvatarModalContent({route}: {route: ScreenRoute<typeof SCREENS.PROFILE_AVATAR>}) {
    const accountID = Number(route.params.accountID);
    const {getCurrentAttachment} = useAttachmentModalContext();
    // React calls the function on the first render only, so the choice stays the same for this
    // screen even if the context changes.
    const [chosen] = useState(getCurrentAttachment);
    const shown = useComputed((): Shown | undefined => {
        const person = getPersonalDetail(accountID);
        // Without a record of the person the result is empty, even if a picture was chosen. With
        // one, the chosen picture goes before the saved avatar.
        return (
            person && {
                source: getFullSizeAvatar({avatarSource: chosen?.source ?? person.avatar, accountID}),
                name: getDisplayNameOrDefault(person),
                originalFileName: chosen?.originalFileName ?? person.originalFileName,
                avatarID: accountID,
            }
        );
    }, [accountID, chosen]);

    // A missing or malformed ID is NaN, and NaN > 0 is false, so neither that nor zero or a
    // negative ID is asked for. Once the person is in the store the flag turns false.
    const isUnknown = !shown && accountID > 0;
    useEffect(() => {
        if (isUnknown) {
            openPublicProfilePage(accountID);
        }
    }, [isUnknown, accountID]);
    return <AvatarModal shown={shown} />;
}
