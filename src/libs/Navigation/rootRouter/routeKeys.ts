/*
 * Which root routes enter in an unusual way on the narrow layout, by their keys. The screen options of the root stack read these sets.
 */

/** Workspace and domain splits opened by their tab: a tab changes without a slide. */
export const workspaceOrDomainSplitsWithoutEnteringAnimation = new Set<string>();

/** Other full-screen areas that were opened at a page and not by their tab: a page slides in. */
export const screensWithEnteringAnimation = new Set<string>();

/** Forgets the routes that have left the stack. */
export function forgetRemovedRoutes(routes: ReadonlyArray<{readonly key?: string}>): void {
    const keys = new Set(routes.map(({key}) => key));
    for (const set of [workspaceOrDomainSplitsWithoutEnteringAnimation, screensWithEnteringAnimation]) {
        for (const key of set) {
            if (!keys.has(key)) {
                set.delete(key);
            }
        }
    }
}
