/*
 * Draws one avatar and, when asked to, wraps it in a button that opens the picture in full. The
 * route is worked out at the press, from the avatar's own props and the reportID, which is kept
 * back from Avatar itself.
 */
import {CONST} from '@/CONST';
import {Avatar, type AvatarProps} from '@/components/kit/avatars/Avatar';
import {PressableWithoutFocus} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

type ProfileAvatarProps = AvatarProps & {
    reportID?: string;
    /** A press opens the picture in full. */
    useProfileNavigationWrapper?: boolean;
};

function getFullPictureRoute({type, avatarID, name, reportID}: ProfileAvatarProps) {
    if (type !== CONST.ICON_TYPE_WORKSPACE) {
        // The picture of a group is no account's.
        return reportID && Number(avatarID) < 0
            ? ROUTES.REPORT_AVATAR.getRoute(reportID)
            : ROUTES.PROFILE_AVATAR.getRoute(Number(avatarID), Navigation.getActiveRoute());
    }
    // Destructuring takes the first whole character, so an emoji at the start is not cut in half.
    // An empty or absent name gives 'A': a workspace without a known name and without a reportID
    // opens "workspaces/<id>/avatar/A".
    const [letter = 'A'] = name ?? '';
    return reportID ? ROUTES.REPORT_AVATAR.getRoute(reportID, String(avatarID)) : ROUTES.WORKSPACE_AVATAR.getRoute(String(avatarID), letter.toUpperCase());
}

export function ProfileAvatar({useProfileNavigationWrapper: isPressable, reportID, ...avatar}: ProfileAvatarProps) {
    const {translate} = useLocalize();
    if (!isPressable) {
        return <Avatar {...avatar} />;
    }
    return (
        <PressableWithoutFocus
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate(avatar.type === CONST.ICON_TYPE_WORKSPACE ? 'common.workspaces' : 'common.profile')}
            onPress={() => Navigation.navigate(getFullPictureRoute({...avatar, reportID}))}
        >
            <Avatar {...avatar} />
        </PressableWithoutFocus>
    );
}
