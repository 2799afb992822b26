import {DeviceEventEmitter, Platform} from 'react-native';
import {Navigation} from '@/libs/Navigation';
import {DOUBLE_PRESS_MS, whenDrawn} from '@/libs/ui/strayPresses';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';
import {setUpPhoneApp} from './phoneApp';

const MAYA = 'maya@example.com';
const {phone, signIn} = setUpPhoneApp();

/** iPhones have no button for it, so a page has one of its own. */
const goBack = () => (Platform.OS === 'android' ? phone.pressBack() : phone.press('Back'));

test('the app starts on a phone and takes somebody from the sign-in to the sign-out', async () => {
    await signIn(MAYA);

    // The help covers everything, also when the phone has ended the app meanwhile
    await phone.press('SidePanelButton');
    await phone.see('SidePanel');
    await phone.restart();
    await phone.see('SidePanel');
    await phone.see('NavigationTabBar');
    await goBack();
    await phone.seeNo('SidePanel');

    // Tabs, a page, and a list in which one chooses
    await phone.press('Reports');
    await phone.press('Account');
    await phone.press('Preferences');
    await phone.press('Theme');
    await phone.press('Dark');
    await phone.see('App preferences');
    await goBack();
    await phone.seeNo('App preferences');

    // A finger that goes on at the same place counts again as soon as the next page can have been seen
    await phone.touch('Security', 195, 400);
    await phone.see('Report suspicious activity');
    await phone.during(() => new Promise<void>((resolve) => whenDrawn(() => resolve())));
    await phone.wait(DOUBLE_PRESS_MS);
    await phone.touch('Report suspicious activity', 195, 400);

    // The way back closes a dialog, and only then its page
    await phone.press('Lock account');
    await phone.see('Cancel');
    await (Platform.OS === 'android' ? phone.pressBack() : phone.press('Cancel'));
    await phone.seeNo('Cancel');
    await phone.see('Lock account');
    await goBack();
    await phone.seeNo('Lock account');
    await phone.see('Security options');
    await goBack();

    // A shake opens the menu of a development build
    DeviceEventEmitter.emit('didPressMenuItem', {title: 'Open Test Preferences'});
    await phone.see('Test tools');
    await goBack();
    await phone.seeNo('Test tools');

    await phone.setConnected(false);
    await phone.see('You appear to be offline.');
    await phone.setConnected(true);
    await phone.seeNo('You appear to be offline.');
    expect(phone.findBadStyles()).toEqual([]);

    await phone.press('Sign out');
    await phone.see('Email or phone number');
    expect(phone.has(MAYA)).toBe(false);
});

const {RIGHT_MODAL_NAVIGATOR: PANEL, SEARCH_FULLSCREEN_NAVIGATOR: SEARCH} = NAVIGATORS;

test('a panel comes and goes like a page, and nothing above one is a sheet', async () => {
    await signIn(MAYA);
    await phone.press('Account');
    await phone.press('Preferences');
    const waitForPanel = (isOpen: boolean) => phone.waitUntil(`an ${isOpen ? 'open' : 'closed'} panel`, () => !!phone.readPresentation(PANEL) === isOpen);
    const openThemes = async () => {
        await phone.press('Theme');
        await waitForPanel(true);
    };
    const openSearch = async () => {
        await phone.during(async () => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: 'type:expense'})));
        await phone.waitUntil('the search', () => !!phone.readPresentation(SEARCH));
    };

    await openThemes();
    expect(phone.readPresentation(PANEL)).toBe('push');
    await openSearch();
    expect([PANEL, SEARCH].map((name) => phone.readPresentation(name))).toEqual(['push', 'push']);
    await phone.during(async () => Navigation.goBack());
    await phone.waitUntil('the search to go', () => !phone.readPresentation(SEARCH));

    // An open page can't become a modal
    await phone.turn(true);
    expect(phone.readPresentation(PANEL)).toBe('push');
    await phone.swipeAway(PANEL);
    await waitForPanel(false);

    // On a wide window the page beneath stays in sight
    await openThemes();
    expect(phone.readPresentation(PANEL)).toBe('containedTransparentModal');
    await openSearch();
    expect([PANEL, SEARCH].map((name) => phone.readPresentation(name))).toEqual(['containedTransparentModal', 'fullScreenModal']);
});
