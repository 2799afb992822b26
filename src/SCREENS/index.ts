import {AREA_SCREENS} from './areas';
import {EXPENSES_SCREENS} from './expenses';
import {PROTECTED_SCREENS} from './protected';
import {SEARCH_SCREENS} from './search';
import {SETTINGS_SCREENS} from './settings';
import {WORKSPACE_SCREENS} from './workspace';

export type {NavigationTab} from './navigators';
export {NAVIGATION_TABS, NAVIGATORS, NAVIGATORS_OF_MODALS} from './navigators';
export {PROTECTED_SCREENS};

/**
 * The name of every screen. A name belongs to one screen only, because the navigation state knows screens by nothing else.
 * Only names of the settings area hold "Settings_": the report that is open stays remembered while the user moves among them.
 */
export const SCREENS = {
    ...PROTECTED_SCREENS,
    ...AREA_SCREENS,
    ...EXPENSES_SCREENS,
    ...SEARCH_SCREENS,
    ...SETTINGS_SCREENS,
    ...WORKSPACE_SCREENS,
} as const;

type NamesOf<Table> = Table extends string ? Table : {[Key in keyof Table]: NamesOf<Table[Key]>}[keyof Table];

/** The name of any screen. */
export type ScreenName = NamesOf<typeof SCREENS>;
