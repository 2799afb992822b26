/*
 * Drives the right-hand panel through real navigation calls inside a small root stack and checks
 * what ends up on the page. The same Area component fills both full-screen routes, and its effect
 * marks one report as an expense, which is what sets the wide case apart from the usual one. Every
 * test starts from a freshly started and rendered app, opens an expense report first and puts
 * something over it or takes it away. The expected widths are worked out for a window 1280 wide.
 */
import '../../../tests/setup/wideWindow';
import {NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {useEffect} from 'react';
import {Animated} from 'react-native';
import {WideRHPContextProvider} from '@/components/providers/WideRHPContextProvider';
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import {abandonReviewDuplicateTransactions} from '@/libs/actions/Transaction';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {getWideRHPWidth} from '@/libs/Navigation/helpers/panelWidths';
import {preloadArea} from '@/libs/Navigation/helpers/preloadArea';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {StyleVariables} from '@/styles';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {createRootStackNavigator} from '../rootStack';
import {RightModalNavigator} from './RightModalNavigator';

// Runs the callback at once, so that clean-up the panel puts off until after interactions has
// already happened when a test looks for it.
jest.mock('@/common/runAfterInteractions', () => ({runAfterInteractions: (callback: () => void) => callback()}));
jest.mock('@/libs/actions/Transaction', () => ({abandonReviewDuplicateTransactions: jest.fn()}));
jest.mock('../pages', () => ({getPage: () => () => null}));
jest.mock('../rootStack/RootNavigatorExtraContent', () => ({RootNavigatorExtraContent: () => null}));

// The cards of a stack measure themselves
globalThis.ResizeObserver = class {
    observe() {}
    unobserve() {}
    disconnect() {}
};

const EXPENSE_ID = '7';
const Root = createRootStackNavigator();

function Area() {
    const {markReportIDAsExpense} = useWideRHP();
    // Report 7 is known as an expense as soon as an area mounts, which is before a test opens the
    // panel. Report 8 is never marked, so it gets the usual width.
    useEffect(() => markReportIDAsExpense(EXPENSE_ID), [markReportIDAsExpense]);
    return <div data-testid="area" />;
}

/**
 * The async act lets the updates that follow a navigation settle before the next line of the test
 * reads the page.
 */
const go = (route: string) => act(async () => Navigation.navigate(route));

beforeEach(async () => {
    await startTestApp();
    await renderInApp(
        <WideRHPContextProvider>
            <NavigationContainer ref={navigationRef}>
                <Root.Navigator>
                    <Root.Screen name={SCREENS.WORKSPACES_LIST} component={Area} />
                    <Root.Screen name={NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR} component={Area} />
                    <Root.Screen name={NAVIGATORS.RIGHT_MODAL_NAVIGATOR} component={RightModalNavigator} />
                </Root.Navigator>
            </NavigationContainer>
        </WideRHPContextProvider>,
    );
});

test.each([
    ['an expense', EXPENSE_ID, getWideRHPWidth(1280)],
    ['a chat', '8', StyleVariables.sideBarWidth],
])('%s over an expense report leaves the report in sight, and a press there leads back to it', async (_, reportID, width) => {
    await go('e/5');
    await go(ROUTES.SEARCH_REPORT.getRoute({reportID}));
    expect(screen.getByTestId(`panel-${SCREENS.RIGHT_MODAL.SEARCH_REPORT}`).style.width).toBe(`${width}px`);

    // The panel puts its secondary overlay after its stack of pages, and the overlay over the area
    // before it. The last element labelled Close is therefore the one over the expense report.
    const overReport = screen.getAllByLabelText('Close').at(-1) as HTMLElement;
    // The overlay must end where the narrower page begins, so its offset from the right equals the
    // width of that page.
    expect(overReport.parentElement?.closest<HTMLElement>('[style*=right]')?.style.right).toBe(`${width}px`);
    await act(async () => fireEvent.click(overReport));
    expect(Navigation.getActiveRoute()).toBe('/e/5');
});

test('a review of duplicates that was begun in an open panel is dropped when it is left, and not between its pages', async () => {
    await go('e/5');
    await go(ROUTES.TRANSACTION_DUPLICATE_REVIEW_PAGE.getRoute('7'));
    await go(ROUTES.TRANSACTION_DUPLICATE_REVIEW_TAG_PAGE.getRoute('7'));
    // Both review pages lie in the same inner stack, so the step from one to the other must not
    // count as leaving.
    expect(abandonReviewDuplicateTransactions).not.toHaveBeenCalled();
    await act(async () => Navigation.closeRHPFlow());
    expect(abandonReviewDuplicateTransactions).toHaveBeenCalledTimes(1);
});

test('a panel slides away in front of the area, also when the pointer comes to lie on a tab meanwhile', async () => {
    await go('e/5');
    const page = screen.getByTestId(`panel-${SCREENS.RIGHT_MODAL.EXPENSE_REPORT}`);
    // In tests a page is where it goes at once. This one stays on its way until it is let go.
    const arrivals: Array<() => void> = [];
    // Keeps the end callback instead of calling it, so the closing slide stays unfinished until
    // the loop below reports each animation as finished.
    const start = (onEnd?: (result: {finished: boolean}) => void) => void arrivals.push(() => onEnd?.({finished: true}));
    const slide = jest.spyOn(Animated, 'timing').mockReturnValue({start, stop: () => {}, reset: () => {}});
    act(() => Navigation.dismissModal());
    act(() => preloadArea(ROUTES.SETTINGS));
    // The exact value also rules out that one element contains the other: the page must come after
    // the area in the document, and so be painted in front of it.
    expect(screen.getAllByTestId('area')[0]?.compareDocumentPosition(page)).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
    // The real timing is back before the held animations end, so whatever starts after that is no
    // longer caught.
    slide.mockRestore();
    act(() => {
        for (const arrive of arrivals) {
            arrive();
        }
    });
    await waitFor(() => expect(page.isConnected).toBe(false));
});
