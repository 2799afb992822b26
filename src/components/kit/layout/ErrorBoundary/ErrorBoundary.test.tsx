/*
 * Checks the boundary from the outside, through what is on the screen and what reaches Log.alert.
 * Two boundaries stand side by side, one round a page that can be made to throw and one round a
 * page that can't.
 */
import {fireEvent, render, screen, waitFor} from '@testing-library/react';
import {Text} from 'react-native';
import {CONST} from '@/CONST';
import {createLocaleContext} from '@/components/providers/LocaleContextProvider/createLocaleContext';
import {LocaleContext} from '@/hooks/look/useLocalize';
import {IntlStore} from '@/languages';
import {Log} from '@/libs/base/Log';
import {ErrorBoundary} from '.';

/**
 * Kept outside the component so that a test can change it between two renders; undefined lets the
 * page draw normally.
 */
let failure: string | undefined;

function FragilePage() {
    if (failure) {
        throw new Error(failure);
    }
    return <Text>Expenses</Text>;
}

function renderTwoPages(message: string) {
    failure = message;
    // React reports what a boundary has caught on the console too.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    return render(
        <LocaleContext value={createLocaleContext('en', undefined)}>
            <ErrorBoundary errorMessage="Page failed">
                <FragilePage />
            </ErrorBoundary>
            <ErrorBoundary errorMessage="Other page failed">
                <Text>Chats</Text>
            </ErrorBoundary>
        </LocaleContext>,
    );
}

beforeEach(() => IntlStore.load('en'));

// The logged line joins the boundary's errorMessage and the error's own message, and errorInfo
// names the component that threw.
test('a page that fails leaves the others as they are, is reported, and comes back on request', async () => {
    const alert = jest.spyOn(Log, 'alert').mockImplementation(() => {});
    renderTwoPages('No such expense');

    expect(screen.getByText('Chats')).toBeTruthy();
    expect(screen.getByText('Something went wrong!')).toBeTruthy();
    expect(alert).toHaveBeenCalledWith('Page failed - No such expense', {errorInfo: expect.stringContaining('FragilePage')}, false);

    // Has to come before the click, or the page would throw again as soon as it is mounted.
    failure = undefined;
    fireEvent.click(screen.getByText('Refresh'));
    await waitFor(() => expect(screen.getByText('Expenses')).toBeTruthy());
});

// The last row stands for messages without a page of their own.
test.each([
    [CONST.ERROR.UPDATE_REQUIRED, 'Time for an update'],
    [CONST.ERROR.DESKTOP_APP_RETIRED, 'The desktop app is retired'],
    ['Anything else', 'Something went wrong!'],
])('the failure "%s" shows "%s"', (message, title) => {
    jest.spyOn(Log, 'alert').mockImplementation(() => {});
    renderTwoPages(message);
    expect(screen.getByText(title)).toBeTruthy();
});
