/*
 * Checks which theme the provider hands down for a stored preference, an unusable one and a fixed
 * one, and whether it adds the autofill style to the document. A small probe component prints the
 * theme's name as text. The provider debounces the preference, so the tests let time pass before
 * they read the result.
 */
import {act, cleanup, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {CONST} from '@/CONST';
import {useTheme} from '@/hooks/look/useTheme';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {themes} from '@/styles';
import {startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ThemeProvider} from '.';

const {LIGHT, DARK, SYSTEM} = CONST.THEME;
/**
 * Has to be the same ID that ThemeProvider gives to its style. With another one, the check that
 * the style is absent would prove nothing.
 */
const AUTOFILL_STYLE = 'autofill-input';
/**
 * Has to outlast the debounce, or the former theme would still be read.
 */
const DELAY_MS = 350;

/**
 * Themes are compared by identity, and whatever is not the dark one is printed as light.
 */
const ThemeName = () => <Text testID="theme">{useTheme() === themes[DARK] ? DARK : LIGHT}</Text>;
const getShown = () => screen.getByTestId('theme').textContent;

/**
 * With isDark true, a query that contains "dark" matches and others do not; with false it is the
 * other way round. The listeners do nothing, so a later change of the device is not announced.
 */
function setDeviceAppearance(isDark: boolean) {
    jest.spyOn(window, 'matchMedia').mockImplementation(
        (query) =>
            ({
                matches: isDark === query.includes('dark'),
                media: query,
                addEventListener: () => {},
                removeEventListener: () => {},
                addListener: () => {},
                removeListener: () => {},
            }) as unknown as MediaQueryList,
    );
}

beforeEach(async () => {
    cleanup();
    // The style is not part of the rendered tree, so unmounting does not remove it and it would
    // reach the next test.
    document.getElementById(AUTOFILL_STYLE)?.remove();
    await startTestApp();
});

test('what somebody has chosen counts more than the device, and quick changes count once', async () => {
    setDeviceAppearance(true);
    await Korund.set(KORUNDKEYS.PREFERRED_THEME, LIGHT);
    render(
        <ThemeProvider>
            <ThemeName />
        </ThemeProvider>,
    );
    await settle(DELAY_MS);
    expect(getShown()).toBe(LIGHT);
    expect(document.getElementById(AUTOFILL_STYLE)).not.toBeNull();

    await act(async () => {
        await Korund.set(KORUNDKEYS.PREFERRED_THEME, DARK);
        await Korund.set(KORUNDKEYS.PREFERRED_THEME, LIGHT);
        await Korund.set(KORUNDKEYS.PREFERRED_THEME, DARK);
    });
    // Three writes have been made, the last of them dark, yet light is still shown until the
    // debounce has run out.
    expect(getShown()).toBe(LIGHT);
    await settle(DELAY_MS);
    expect(getShown()).toBe(DARK);
});

test.each([
    ['nothing stored', undefined],
    ['a theme that there is no more', 'sepia'],
    ["the device's own", SYSTEM],
])('there is always a theme: %s', async (_name, preference) => {
    await act(() => Korund.set(KORUNDKEYS.PREFERRED_THEME, preference as typeof SYSTEM));
    render(
        <ThemeProvider>
            <ThemeName />
        </ThemeProvider>,
    );
    await settle(DELAY_MS);
    expect([LIGHT, DARK]).toContain(getShown());
});

test('a part of the app with a theme of its own leaves the page alone', async () => {
    await Korund.set(KORUNDKEYS.PREFERRED_THEME, LIGHT);
    render(
        <ThemeProvider theme={DARK}>
            <ThemeName />
        </ThemeProvider>,
    );
    await settle(DELAY_MS);
    expect(getShown()).toBe(DARK);
    expect(document.getElementById(AUTOFILL_STYLE)).toBeNull();
});
