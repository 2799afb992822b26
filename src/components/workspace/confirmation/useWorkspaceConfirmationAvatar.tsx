import {useCallback} from 'react';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import type {AvatarSource} from '@/libs/model/UserAvatarUtils';
import {LedgerraIcons} from '@/styles';

/** What stands for a workspace that is being made, until a photo is chosen. */
export function useWorkspaceConfirmationAvatar({policyID, source, name}: {policyID: string; source?: AvatarSource; name: string}) {
    return useCallback(
        () => (
            <Avatar
                size={CONST.AVATAR_SIZE.X_LARGE}
                type={CONST.ICON_TYPE_WORKSPACE}
                source={source}
                name={name}
                avatarID={policyID}
                fallbackIcon={LedgerraIcons.FallbackWorkspaceAvatar}
            />
        ),
        [policyID, source, name],
    );
}
