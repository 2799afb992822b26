import {NAVIGATION_TABS} from '@/SCREENS';

/** The tabs in the order in which they stand. The account tab shows the user's picture. */
export const TABS = [
    {tab: NAVIGATION_TABS.HOME, icon: 'Inbox', label: 'common.inbox'},
    {tab: NAVIGATION_TABS.SEARCH, icon: 'ReceiptMultiple', label: 'common.reports'},
    {tab: NAVIGATION_TABS.WORKSPACES, icon: 'Building', label: 'common.workspaces'},
    {tab: NAVIGATION_TABS.SETTINGS, icon: undefined, label: 'initialSettingsPage.account'},
] as const;
