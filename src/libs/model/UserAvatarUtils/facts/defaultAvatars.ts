import {CONST} from '@/CONST';

export type AvatarAccount = {accountID?: number; accountEmail?: string};

/** The address under which the server knows a preset avatar. Nothing is fetched from it: the app has the drawing. */
export const getAvatarURL = (presetID: string): string => `${CONST.CLOUDFRONT_URL}/images/avatars/${presetID}.png`;

/** People without a picture keep the same creature on every device, before and after the server has given them an ID. */
export function getDefaultAvatarID({accountID, accountEmail}: AvatarAccount): string {
    const emailSum = [...(accountEmail ?? '')].reduce((sum, character) => sum + character.charCodeAt(0), 0);
    return `${CONST.PRESET_AVATAR.PREFIX}${(Math.abs(accountID || emailSum) % CONST.PRESET_AVATAR.COUNT) + 1}`;
}

export const getDefaultAvatarURL = (account: AvatarAccount): string => getAvatarURL(getDefaultAvatarID(account));

// The model names drawings by address too, so that it needs no toolkit. `Avatar` knows them.

/** Somebody without a picture. */
export const FALLBACK_AVATAR_URL = getAvatarURL('fallback-avatar');

/** A workspace without a picture: it is drawn as the first letter of its name. */
export const DEFAULT_WORKSPACE_AVATAR_URL = getAvatarURL('workspace-avatar');
