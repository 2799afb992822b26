import {Navigation} from '@/libs/Navigation';

type NavigationWatch = {
    /** What the actions have asked for, in order: a route for each page that was opened, else "back", "back to ...", "home" or "dismiss". */
    steps: string[];
    /** The path of the page that the actions take to be in front. Set it as the test needs it; a step doesn't change it. */
    path: string;
};

/** Lets actions navigate where there are no screens, and tells where to. Navigation counts as ready. Holds for one test. */
export function watchNavigation(path = '/home', navigation = Navigation): NavigationWatch {
    const watch: NavigationWatch = {steps: [], path};
    const note = (step: string) => void watch.steps.push(step);
    jest.spyOn(navigation, 'isNavigationReady').mockResolvedValue();
    jest.spyOn(navigation, 'waitForProtectedRoutes').mockResolvedValue();
    jest.spyOn(navigation, 'getActiveRoute').mockImplementation(() => watch.path);
    jest.spyOn(navigation, 'getTopmostReportId').mockImplementation(() => /^\/r\/(\d+)/.exec(watch.path)?.[1]);
    jest.spyOn(navigation, 'navigate').mockImplementation(note);
    jest.spyOn(navigation, 'goBack').mockImplementation((route) => note(route ? `back to ${route}` : 'back'));
    jest.spyOn(navigation, 'resetToHome').mockImplementation(() => note('home'));
    jest.spyOn(navigation, 'dismissModal').mockImplementation(({callback} = {}) => {
        note('dismiss');
        callback?.();
    });
    jest.spyOn(navigation, 'dismissModalWithReport').mockImplementation(({reportID}) => void watch.steps.push('dismiss', `r/${reportID}`));
    return watch;
}
