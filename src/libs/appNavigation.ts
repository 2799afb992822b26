/** Navigation as actions use it. It lies above them, so it is handed down when the app starts. */
type AppNavigation = {
    navigate: (route: string, options?: {forceReplace?: boolean}) => void;
    goBack: (backToRoute?: string) => void;
    resetToHome: () => void;
    clearPreloadedRoutes: () => void;
    /** Forgets the searches that would come back: they belong to the account that is being left. */
    clearPreservedSearches: () => void;
    /** Starts over with the first page, as after a sign-out. */
    resetNavigationState: () => void;
    /** Settles once pages can be opened. */
    isNavigationReady: () => Promise<void>;
    /** Settles once the pages for signed-in people are there. */
    waitForProtectedRoutes: () => Promise<void>;
    /** The path of the page on screen, from its leading "/" on; empty while there is none. */
    getActiveRoute: () => string;
    /** The report on screen. */
    getTopmostReportId: () => string | undefined;
};

const nothing = () => {};

let navigation: AppNavigation = {
    navigate: nothing,
    goBack: nothing,
    resetToHome: nothing,
    clearPreloadedRoutes: nothing,
    clearPreservedSearches: nothing,
    resetNavigationState: nothing,
    // Without navigation nobody may go on as if a page had been opened.
    isNavigationReady: () => new Promise(nothing),
    waitForProtectedRoutes: () => new Promise(nothing),
    getActiveRoute: () => '',
    getTopmostReportId: () => undefined,
};

export function registerAppNavigation(given: AppNavigation): void {
    navigation = given;
}

export function getAppNavigation(): Readonly<AppNavigation> {
    return navigation;
}
