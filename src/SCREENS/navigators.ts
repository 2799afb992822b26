export const NAVIGATORS = {
    CENTRAL_PANE_NAVIGATOR: 'CentralPaneNavigator',
    RIGHT_MODAL_NAVIGATOR: 'RightModalNavigator',
    ONBOARDING_MODAL_NAVIGATOR: 'OnboardingModalNavigator',
    FEATURE_TRAINING_MODAL_NAVIGATOR: 'FeatureTrainingModalNavigator',
    EXPLANATION_MODAL_NAVIGATOR: 'ExplanationModalNavigator',
    MIGRATED_USER_MODAL_NAVIGATOR: 'MigratedUserModalNavigator',
    TEST_DRIVE_MODAL_NAVIGATOR: 'TestDriveModalNavigator',
    TEST_DRIVE_DEMO_NAVIGATOR: 'TestDriveDemoNavigator',
    REPORTS_SPLIT_NAVIGATOR: 'ReportsSplitNavigator',
    SETTINGS_SPLIT_NAVIGATOR: 'SettingsSplitNavigator',
    WORKSPACE_SPLIT_NAVIGATOR: 'WorkspaceSplitNavigator',
    DOMAIN_SPLIT_NAVIGATOR: 'DomainSplitNavigator',
    SEARCH_FULLSCREEN_NAVIGATOR: 'SearchFullscreenNavigator',
    SHARE_MODAL_NAVIGATOR: 'ShareModalNavigator',
    PUBLIC_RIGHT_MODAL_NAVIGATOR: 'PublicRightModalNavigator',
    TEST_TOOLS_MODAL_NAVIGATOR: 'TestToolsModalNavigator',
} as const;

/** Navigators whose pages are modals themselves: they need no card, dim the whole window, and see to their own closing. */
export const NAVIGATORS_OF_MODALS: ReadonlySet<string> = new Set([
    NAVIGATORS.FEATURE_TRAINING_MODAL_NAVIGATOR,
    NAVIGATORS.EXPLANATION_MODAL_NAVIGATOR,
    NAVIGATORS.MIGRATED_USER_MODAL_NAVIGATOR,
    NAVIGATORS.TEST_DRIVE_MODAL_NAVIGATOR,
]);

/** The tabs of the bar, in the order in which they stand. */
export const NAVIGATION_TABS = {
    HOME: 'HOME',
    SEARCH: 'SEARCH',
    WORKSPACES: 'WORKSPACES',
    SETTINGS: 'SETTINGS',
} as const;

export type NavigationTab = (typeof NAVIGATION_TABS)[keyof typeof NAVIGATION_TABS];
