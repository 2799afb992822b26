/*
 * Checks the pure function behind the help panel's display, without rendering a hook. Each row
 * merges a window size, an account state and a stored panel record; the resulting hide flags are
 * turned into a text of the visible parts and compared.
 */
import {getSidePanelDisplayStatus} from './useSidePanelDisplayStatus';

const phone = {isExtraLargeScreenWidth: false, shouldUseNarrowLayout: true};
const tablet = {isExtraLargeScreenWidth: false, shouldUseNarrowLayout: false};
const desktop = {isExtraLargeScreenWidth: true, shouldUseNarrowLayout: false};
const settled = {hasCompletedSetup: true, isAnonymous: false};

// The stored record has one flag for extra large windows and another for the rest. So `open: true`
// with `openNarrowScreen: false` on a phone counts as closed, which leaves the button.
test.each([
    ['closed', {...desktop, ...settled, sidePanelNVP: undefined}, 'button'],
    ['open beside the content', {...desktop, ...settled, sidePanelNVP: {open: true}}, 'panel'],
    ['open for large windows only', {...phone, ...settled, sidePanelNVP: {open: true, openNarrowScreen: false}}, 'button'],
    ['open over a page', {...tablet, ...settled, sidePanelNVP: {openNarrowScreen: true}}, 'panel backdrop'],
    ['open on a phone', {...phone, ...settled, sidePanelNVP: {openNarrowScreen: true}}, 'panel'],
    ['open before the set-up is done', {...desktop, hasCompletedSetup: false, isAnonymous: false, sidePanelNVP: {open: true}}, ''],
    ['closed for a visitor', {...desktop, hasCompletedSetup: true, isAnonymous: true, sidePanelNVP: {open: false}}, ''],
])('the help panel is %s', (_title, input, shown) => {
    const status = getSidePanelDisplayStatus(input);
    // The order here fixes the order of words in the expected texts; an empty text means that
    // nothing is shown.
    const parts = [!status.shouldHideSidePanel && 'panel', !status.shouldHideSidePanelBackdrop && 'backdrop', !status.shouldHideHelpButton && 'button'];
    expect(parts.filter(Boolean).join(' ')).toBe(shown);
});
