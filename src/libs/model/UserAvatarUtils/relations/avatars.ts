import {CONST} from '@/CONST';
import {getLetterAvatar, type ImageAsset, LedgerraIcons, PRESET_AVATAR_CATALOG, type VectorAsset} from '@/styles';
import {type AvatarAccount as Account, DEFAULT_WORKSPACE_AVATAR_URL, FALLBACK_AVATAR_URL, getDefaultAvatarID} from '../facts/defaultAvatars';

export type AvatarSource = ImageAsset | string;

const PRESET_URL_PATTERN = new RegExp(`/images/avatars/(${CONST.PRESET_AVATAR.PREFIX}\\d+)\\.png$`);
const SMALL_SIZE_SUFFIX = '_128';

export const isPresetAvatarID = (id: string | undefined): boolean => !!id && Object.hasOwn(PRESET_AVATAR_CATALOG, id);

export const getDefaultAvatar = (account: Account): VectorAsset => PRESET_AVATAR_CATALOG[getDefaultAvatarID(account)]?.local ?? LedgerraIcons.FallbackAvatar;

/** The drawing behind the address of a preset avatar, or nothing for any other source. */
export function getPresetAvatarDrawing(source: AvatarSource | undefined): VectorAsset | undefined {
    if (source === FALLBACK_AVATAR_URL) {
        return LedgerraIcons.FallbackAvatar;
    }
    if (source === DEFAULT_WORKSPACE_AVATAR_URL) {
        return LedgerraIcons.FallbackWorkspaceAvatar;
    }
    const presetID = typeof source === 'string' ? PRESET_URL_PATTERN.exec(source)?.[1] : undefined;
    return presetID ? PRESET_AVATAR_CATALOG[presetID]?.local : undefined;
}

/** What to draw for a person: their picture, or the creature of their account. */
export const getAvatar = ({avatarSource, ...account}: Account & {avatarSource?: AvatarSource}): AvatarSource =>
    getPresetAvatarDrawing(avatarSource) ?? (avatarSource || getDefaultAvatar(account));

/** The server keeps a smaller file beside each uploaded picture. */
export function getSmallSizeAvatar({avatarSource, ...account}: Account & {avatarSource?: AvatarSource}): AvatarSource {
    const source = getAvatar({avatarSource, ...account});
    if (typeof source !== 'string' || !source.startsWith(CONST.CLOUDFRONT_URL) || source.includes(SMALL_SIZE_SUFFIX)) {
        return source;
    }
    return source.replace(/(\.[a-z]+)$/i, `${SMALL_SIZE_SUFFIX}$1`);
}

/** The drawn letter of a workspace's name. */
export const getDefaultWorkspaceAvatar = (workspaceName?: string): VectorAsset => getLetterAvatar(workspaceName) ?? LedgerraIcons.FallbackWorkspaceAvatar;

/** The uploaded picture itself, also when the address of its smaller file is given. */
export function getFullSizeAvatar({avatarSource, ...account}: Account & {avatarSource?: AvatarSource}): AvatarSource {
    const source = getAvatar({avatarSource, ...account});
    return typeof source === 'string' ? source.replace(new RegExp(`${SMALL_SIZE_SUFFIX}(\\.[a-z]+)$`, 'i'), '$1') : source;
}
