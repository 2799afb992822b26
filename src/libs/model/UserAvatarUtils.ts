import {CONST} from '@/CONST';
import {getLetterAvatar, type ImageAsset, LedgerraIcons, PRESET_AVATAR_CATALOG, PRESET_AVATAR_COUNT, PRESET_AVATAR_PREFIX, type VectorAsset} from '@/styles';

export type AvatarSource = ImageAsset | string;

type Account = {accountID?: number; accountEmail?: string};

const PRESET_URL_PATTERN = new RegExp(`/images/avatars/(${PRESET_AVATAR_PREFIX}\\d+)\\.png$`);
const SMALL_SIZE_SUFFIX = '_128';

export const isPresetAvatarID = (id: string | undefined): boolean => !!id && Object.hasOwn(PRESET_AVATAR_CATALOG, id);

/** The address under which the server knows a preset avatar. Nothing is fetched from it: the app has the drawing. */
export const getAvatarURL = (presetID: string): string => `${CONST.CLOUDFRONT_URL}/images/avatars/${presetID}.png`;

/** People without a picture keep the same creature on every device, before and after the server has given them an ID. */
function getDefaultAvatarID({accountID, accountEmail}: Account): string {
    const emailSum = [...(accountEmail ?? '')].reduce((sum, character) => sum + character.charCodeAt(0), 0);
    return `${PRESET_AVATAR_PREFIX}${(Math.abs(accountID || emailSum) % PRESET_AVATAR_COUNT) + 1}`;
}

export const getDefaultAvatarURL = (account: Account): string => getAvatarURL(getDefaultAvatarID(account));

export const getDefaultAvatar = (account: Account): VectorAsset => PRESET_AVATAR_CATALOG[getDefaultAvatarID(account)]?.local ?? LedgerraIcons.FallbackAvatar;

/** The drawing behind the address of a preset avatar, or nothing for any other source. */
export function getPresetAvatarDrawing(source: AvatarSource | undefined): VectorAsset | undefined {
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
