/**
 * Derives a readable title and an icon from nothing but a screen's name. The icon belongs to the
 * first start in this table that the name begins with, so a start that is a prefix of another
 * would have to come after it.
 */
const ICON_BY_START = {
    Workspace: 'Building',
    Domain: 'Globe',
    Settings: 'Gear',
    Search: 'MagnifyingGlass',
    MoneyRequest: 'Receipt',
    Transaction: 'Receipt',
    Travel: 'Luggage',
    Onboarding: 'Sparkles',
    Task: 'Task',
    NewTask: 'Task',
    Debug: 'Wrench',
    Report: 'ChatBubble',
    NewChat: 'ChatBubbleAdd',
    Profile: 'User',
} as const;

/**
 * Used when no start matches.
 */
const OTHER_ICON = 'Document';

/**
 * The page loads its icons from this list, so it has to hold every icon that describeScreen can
 * return. Repeated names, such as the two receipts, do no harm to the type below.
 */
export const AREA_ICONS = [...Object.values(ICON_BY_START), OTHER_ICON] as const;

type AreaIcon = (typeof AREA_ICONS)[number];

/** "Settings_ProfileDisplayName" is the page "Profile display name" of the settings. */
export function describeScreen(screenName: string): {title: string; icon: AreaIcon} {
    // The icon is looked up before "Settings_" is cut off: "Settings_ProfileDisplayName" gets the
    // gear, not the user icon that "Profile" would give.
    const ownName = screenName.replace(/^RightModal/, '');
    const [, icon = OTHER_ICON] = Object.entries(ICON_BY_START).find(([start]) => ownName.startsWith(start)) ?? [];
    // The end is cut before underscores become spaces, so "Settings_Profile_Root" goes through
    // "Profile_" and "Profile " and needs the trim to end as "profile".
    const words = ownName
        .replace(/^Settings_/, '')
        .replace(/(?:Root|Rhp|RHP)$/, '')
        .replaceAll('_', ' ')
        .replace(/([a-z])(?=[A-Z])/g, '$1 ')
        .trim()
        .toLowerCase();
    return {title: `${words.charAt(0).toUpperCase()}${words.slice(1)}`, icon};
}
