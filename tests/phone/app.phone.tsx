import {DeviceEventEmitter, Platform} from 'react-native';
import {setUpPhoneApp} from './phoneApp';

const MAYA = 'maya@example.com';
const {phone, signIn} = setUpPhoneApp();

/** iPhones have no button for it, so a page has one of its own. */
const goBack = () => (Platform.OS === 'android' ? phone.pressBack() : phone.press('Back'));

test('the app starts on a phone and takes somebody from the sign-in to the sign-out', async () => {
    await signIn(MAYA);

    // Tabs, a page, and a list in which one chooses
    await phone.press('Reports');
    await phone.press('Account');
    await phone.press('Preferences');
    await phone.press('Theme');
    await phone.press('Dark');
    await phone.see('App preferences');
    await goBack();
    await phone.seeNo('App preferences');

    // The way back closes a dialog, and only then its page
    await phone.press('Security');
    await phone.press('Report suspicious activity');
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
