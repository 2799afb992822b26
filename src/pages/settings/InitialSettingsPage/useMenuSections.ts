import {CONST} from '@/CONST';
import {useAccountTabIndicatorStatus} from '@/hooks/account/useAccountTabIndicatorStatus';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PlainTranslationKey} from '@/languages';
import {openExternalLink} from '@/libs/actions/Link';
import {hasStashedSession, isSupportAuthToken} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {ValueOf} from '@/types';

export const MENU_ICONS = [
    'CreditCard',
    'Exit',
    'Gear',
    'Heart',
    'Info',
    'Lightbulb',
    'Lock',
    'NewWindow',
    'Profile',
    'QuestionMark',
    'TreasureChest',
    'Wallet',
] as const;

export type MenuRow = {
    translationKey: PlainTranslationKey;
    icon: (typeof MENU_ICONS)[number];
    /** The page that the row opens beside the menu. */
    screenName?: string;
    /** The row leads out of the app to this address. */
    link?: string;
    /** A dot: something there needs the user. */
    brickRoadIndicator?: ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;
    action: () => unknown;
};

export type MenuSection = {
    sectionTranslationKey: PlainTranslationKey;
    items: readonly MenuRow[];
};

const opens = (route: string) => () => Navigation.navigate(route);

const PROFILE_ROW: MenuRow = {
    translationKey: 'common.profile',
    icon: 'Profile',
    screenName: SCREENS.SETTINGS.PROFILE.ROOT,
    action: opens(ROUTES.SETTINGS_PROFILE.getRoute()),
};
const SUBSCRIPTION_ROW: MenuRow = {
    translationKey: 'allSettingsScreen.subscription',
    icon: 'CreditCard',
    screenName: SCREENS.SETTINGS.SUBSCRIPTION.ROOT,
    action: opens(ROUTES.SETTINGS_SUBSCRIPTION.route),
};
const OTHER_ACCOUNT_ROWS: readonly MenuRow[] = [
    {translationKey: 'common.wallet', icon: 'Wallet', screenName: SCREENS.SETTINGS.WALLET.ROOT, action: opens(ROUTES.SETTINGS_WALLET)},
    {translationKey: 'common.preferences', icon: 'Gear', screenName: SCREENS.SETTINGS.PREFERENCES.ROOT, action: opens(ROUTES.SETTINGS_PREFERENCES)},
    {translationKey: 'initialSettingsPage.security', icon: 'Lock', screenName: SCREENS.SETTINGS.SECURITY, action: opens(ROUTES.SETTINGS_SECURITY)},
];
const GENERAL_ROWS: readonly MenuRow[] = [
    {translationKey: 'initialSettingsPage.help', icon: 'QuestionMark', link: CONST.NEWHELP_URL, action: () => openExternalLink(CONST.NEWHELP_URL)},
    {translationKey: 'initialSettingsPage.whatIsNew', icon: 'TreasureChest', link: CONST.WHATS_NEW_URL, action: () => openExternalLink(CONST.WHATS_NEW_URL)},
    {translationKey: 'initialSettingsPage.about', icon: 'Info', screenName: SCREENS.SETTINGS.ABOUT, action: opens(ROUTES.SETTINGS_ABOUT)},
    {
        translationKey: 'initialSettingsPage.aboutPage.troubleshoot',
        icon: 'Lightbulb',
        screenName: SCREENS.SETTINGS.TROUBLESHOOT,
        action: opens(ROUTES.SETTINGS_TROUBLESHOOT),
    },
    {translationKey: 'sidebarScreen.goodspire', icon: 'Heart', screenName: SCREENS.SETTINGS.GOODSPIRE, action: opens(ROUTES.SETTINGS_GOODSPIRE)},
];

function getProfileIndicator(status: string | undefined): MenuRow['brickRoadIndicator'] {
    if (!status) {
        return undefined;
    }
    return status === CONST.INDICATOR_STATUS.HAS_LOGIN_LIST_INFO ? CONST.BRICK_ROAD_INDICATOR_STATUS.INFO : CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;
}

/** The rows of the settings menu, in their order. */
export function useMenuSections(signOut: () => unknown): MenuSection[] {
    const [subscription] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION);
    const {status} = useAccountTabIndicatorStatus();
    const isSupportSession = useComputed(() => isSupportAuthToken() && hasStashedSession(), []);
    const signOutRow: MenuRow = {
        translationKey: isSupportSession ? 'initialSettingsPage.restoreStashed' : 'initialSettingsPage.signOut',
        icon: 'Exit',
        action: signOut,
    };
    return [
        {
            sectionTranslationKey: 'initialSettingsPage.account',
            items: [{...PROFILE_ROW, brickRoadIndicator: getProfileIndicator(status)}, ...(subscription ? [SUBSCRIPTION_ROW] : []), ...OTHER_ACCOUNT_ROWS],
        },
        {sectionTranslationKey: 'initialSettingsPage.general', items: [...GENERAL_ROWS, signOutRow]},
    ];
}
