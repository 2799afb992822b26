/*
 * Maps the name of a route to the icon, translated title and test ID of its tab. The table holds
 * only icon names and translation keys, so it can be built once, while the loaded icons and the
 * translate function come in with each call. The list of icon names is exported so that a caller
 * can load just these.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey, Translate} from '@/languages';
import type {VectorAsset} from '@/styles';

/**
 * The literal types made here limit which icons the table may name: an icon for a new tab has to
 * be added to this list first, or the table does not compile.
 */
export const TAB_ICONS = [
    'CalendarSolid',
    'UploadAlt',
    'User',
    'Car',
    'Hashtag',
    'Map',
    'Pencil',
    'ReceiptScan',
    'Receipt',
    'MoneyCircle',
    'Percent',
    'Crosshair',
] as const;

type TabIconName = (typeof TAB_ICONS)[number];
/**
 * The icon is optional, and tabs without one show their title alone.
 */
type TabDescription = {icon?: TabIconName; title: PlainTranslationKey; testID: string};

/** By the name of the tab's route. */
const TABS: Readonly<Record<string, TabDescription>> = {
    [CONST.TAB.RECEIPT_PARTNERS.ALL]: {title: 'workspace.receiptPartners.uber.all', testID: 'all'},
    [CONST.TAB.RECEIPT_PARTNERS.LINKED]: {title: 'workspace.receiptPartners.uber.linked', testID: 'linked'},
    [CONST.TAB.RECEIPT_PARTNERS.OUTSTANDING]: {title: 'workspace.receiptPartners.uber.outstanding', testID: 'outstanding'},
    [CONST.TAB_REQUEST.MANUAL]: {icon: 'Pencil', title: 'tabSelector.manual', testID: 'manual'},
    [CONST.TAB_REQUEST.SCAN]: {icon: 'ReceiptScan', title: 'tabSelector.scan', testID: 'scan'},
    [CONST.TAB.NEW_CHAT]: {icon: 'User', title: 'tabSelector.chat', testID: 'chat'},
    [CONST.TAB.NEW_ROOM]: {icon: 'Hashtag', title: 'tabSelector.room', testID: 'room'},
    [CONST.TAB_REQUEST.DISTANCE]: {icon: 'Car', title: 'common.distance', testID: 'distance'},
    [CONST.TAB.SHARE.SHARE]: {icon: 'UploadAlt', title: 'common.share', testID: 'share'},
    [CONST.TAB.SHARE.SUBMIT]: {icon: 'Receipt', title: 'common.submit', testID: 'submit'},
    [CONST.TAB_REQUEST.PER_DIEM]: {icon: 'CalendarSolid', title: 'common.perDiem', testID: 'perDiem'},
    [CONST.TAB_REQUEST.DISTANCE_MAP]: {icon: 'Map', title: 'tabSelector.map', testID: 'distanceMap'},
    [CONST.TAB_REQUEST.DISTANCE_MANUAL]: {icon: 'Pencil', title: 'tabSelector.manual', testID: 'distanceManual'},
    [CONST.TAB_REQUEST.DISTANCE_GPS]: {icon: 'Crosshair', title: 'tabSelector.gps', testID: 'distanceGPS'},
    [CONST.TAB.SPLIT.AMOUNT]: {icon: 'MoneyCircle', title: 'iou.amount', testID: 'split-amount'},
    [CONST.TAB.SPLIT.PERCENTAGE]: {icon: 'Percent', title: 'iou.percent', testID: 'split-percentage'},
    [CONST.TAB.SPLIT.DATE]: {icon: 'CalendarSolid', title: 'iou.date', testID: 'split-date'},
};

export function getIconTitleAndTestID(
    icons: Readonly<Partial<Record<TabIconName, VectorAsset>>>,
    routeName: string,
    translate: Translate,
): {icon: VectorAsset | undefined; title: string; testID: string} {
    // Looks at own entries only, so that a route called "constructor" is not answered with
    // something inherited from Object.prototype.
    const tab = Object.hasOwn(TABS, routeName) ? TABS[routeName] : undefined;
    if (!tab) {
        // Fails loudly for a route that was added without an entry, rather than showing a tab
        // without a name.
        throw new Error(`Route ${routeName} has no icon nor title set.`);
    }
    // The icon is undefined when the entry names none, and also while the given icons do not
    // contain it yet. The scan route gives ReceiptScan, the translation of "tabSelector.scan" and
    // the test ID "scan".
    return {icon: tab.icon && icons[tab.icon], title: translate(tab.title), testID: tab.testID};
}
