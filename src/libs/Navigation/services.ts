/** What navigation needs of layers that lie above it, or that the app may run without. */
export type NavigationServices = {
    /** Measures how long a report takes to open. The routes come without their query. */
    traceReportOpening: (span: {reportID: string; name: '/r/*' | '/search/r/*'; routeFrom: string; routeTo: string}) => void;
    /** Closes the help panel, which covers the page on a narrow layout. */
    closeSidePanel: () => void;
    /** Tells somebody who tried to leave onboarding why they are still there. */
    explainOnboardingHold: () => void;
};

const services: Partial<NavigationServices> = {};

export function registerNavigationServices(given: Partial<NavigationServices>): void {
    Object.assign(services, given);
}

export function getNavigationServices(): Partial<NavigationServices> {
    return services;
}
