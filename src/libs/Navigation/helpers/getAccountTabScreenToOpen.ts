import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {SCREENS} from '@/SCREENS';

/** The settings page with which the account tab opens: the menu alone, or with the profile beside it. */
export function getAccountTabScreenToOpen(): {screen: string; params?: Record<string, never>} {
    return getIsNarrowLayout() ? {screen: SCREENS.SETTINGS.ROOT} : {screen: SCREENS.SETTINGS.PROFILE.ROOT, params: {}};
}
