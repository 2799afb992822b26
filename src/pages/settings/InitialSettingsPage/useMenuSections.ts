import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useHasSubscription} from '@/hooks/account/useSubscriptionPlan';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PlainTranslationKey} from '@/languages';
import {closeNuvoApp} from '@/libs/actions/HybridApp';
import {openExternalLink, openVetusLink} from '@/libs/actions/Link';
import {hasStashedSession, isSupportAuthToken} from '@/libs/actions/Session';
import {hasSubscriptionError} from '@/libs/model/SubscriptionUtils';
import {findWalletFault, getProfilePageBrickRoadIndicator} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import type {Maybe, TryNuvo, ValueOf} from '@/types';

export const MENU_ICONS = [
    'CreditCard',
    'Exit',
    'Gear',
    'Heart',
    'Info',
    'LedgerraLogoNew',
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
    badgeText?: string;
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
const WALLET_ROW: MenuRow = {
    translationKey: 'common.wallet',
    icon: 'Wallet',
    screenName: SCREENS.SETTINGS.WALLET.ROOT,
    action: opens(ROUTES.SETTINGS_WALLET),
};
const OTHER_ACCOUNT_ROWS: readonly MenuRow[] = [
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

/** The way back to the classic app, by way of a question. People who can't go back have none. */
function getClassicRow(tryNuvo: Maybe<TryNuvo>, mayBeAsked: boolean): MenuRow | undefined {
    const {classicRedirect} = tryNuvo ?? {};
    if (classicRedirect?.isLockedToNuvo) {
        return undefined;
    }
    const route = classicRedirect?.dismissed === false ? ROUTES.SETTINGS_EXIT_SURVEY_REASON : ROUTES.SETTINGS_EXIT_SURVEY_CONFIRM.getRoute();
    const leave = async () => {
        if (CONFIG.IS_HYBRID_APP) {
            closeNuvoApp({shouldSetNVP: true});
        } else if (mayBeAsked) {
            const {resetExitSurveyForm} = await import('@/libs/actions/User/profile');
            await resetExitSurveyForm(() => Navigation.navigate(route));
        } else {
            await openVetusLink(CONST.VETUS_URLS.INBOX);
        }
    };
    return {translationKey: 'exitSurvey.goToLedgerraClassic', icon: 'LedgerraLogoNew', action: leave};
}

export function useClassicRow(): MenuRow | undefined {
    const [tryNuvo] = useKorundWithSnapshot(KORUNDKEYS.NVP_TRY_NUVO);
    const {isDelegateAccessRestricted} = useDelegateAccess();
    const isSupport = useComputed(isSupportAuthToken, []);
    return getClassicRow(tryNuvo, !isDelegateAccessRestricted && !isSupport);
}

const MOVED = {selector: (tryNuvo: Maybe<TryNuvo>) => !!tryNuvo?.nudgeMigration};

/** The rows of the settings menu, in their order. */
export function useMenuSections(signOut: () => unknown): MenuSection[] {
    const hasSubscription = useHasSubscription();
    const {ERROR} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    const subscriptionRow = {...SUBSCRIPTION_ROW, brickRoadIndicator: useComputed(hasSubscriptionError, []) ? ERROR : undefined};
    const [loginList] = useKorundWithSnapshot(KORUNDKEYS.LOGIN_LIST);
    const [privateDetails] = useKorundWithSnapshot(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const [vacationDelegate] = useKorundWithSnapshot(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const [wallet] = useKorundWithSnapshot(KORUNDKEYS.USER_WALLET);
    const walletRow = {
        ...WALLET_ROW,
        badgeText: wallet?.currentBalance ? convertToDisplayString(wallet.currentBalance) : undefined,
        brickRoadIndicator: useComputed(findWalletFault, []) && ERROR,
    };
    const classicRow = useClassicRow();
    // Everybody else finds it among the troubleshooting.
    const [wasAskedToMove] = useKorundWithSnapshot(KORUNDKEYS.NVP_TRY_NUVO, MOVED);
    const profileRow = {...PROFILE_ROW, brickRoadIndicator: getProfilePageBrickRoadIndicator(loginList, privateDetails, vacationDelegate, session?.email)};
    const isSupportSession = useComputed(() => isSupportAuthToken() && hasStashedSession(), []);
    const signOutRow: MenuRow = {
        translationKey: isSupportSession ? 'initialSettingsPage.restoreStashed' : 'initialSettingsPage.signOut',
        icon: 'Exit',
        action: signOut,
    };
    return [
        {
            sectionTranslationKey: 'initialSettingsPage.account',
            items: [profileRow, ...(hasSubscription ? [subscriptionRow] : []), walletRow, ...OTHER_ACCOUNT_ROWS],
        },
        {sectionTranslationKey: 'initialSettingsPage.general', items: [...(classicRow && wasAskedToMove ? [classicRow] : []), ...GENERAL_ROWS, signOutRow]},
    ];
}
