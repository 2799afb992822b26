import {Alert, UIManager} from 'react-native';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {listCards} from '@/libs/model/CardUtils';
import {Navigation} from '@/libs/Navigation';
import {getButtonSize} from '@/platform/phoneWallet/buttonSize';
import {ROUTES} from '@/ROUTES';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();
const ADD = 'Add to Google Wallet';

/**
 * With false it finds a card of this bank in any state but open. Zero means that there is none
 * yet, which is what the wait for the cards goes by.
 */
const findCard = (isOpen: boolean) =>
    listCards(Korund.get(KORUNDKEYS.CARD_LIST)).find(
        ({bank, state}) => bank === CONST.LEDGERRA_CARD.BANK && (state === CONST.LEDGERRA_CARD.STATE.OPEN) === isOpen,
    )?.cardID ?? 0;

test("an open card goes into the phone's wallet, unless somebody thinks better of it", async () => {
    // Used up in order: the first dialog is cancelled, the second accepted.
    const answers = ['Cancel', 'Add'];
    const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => {
        const answer = answers.shift();
        // From now on the app has the button of the system.
        jest.mocked(UIManager.hasViewManagerConfig).mockReturnValue(true);
        buttons?.find(({text}) => text === answer)?.onPress?.();
    });
    await signIn('priya@example.com');
    await phone.waitUntil('the cards', () => findCard(true) > 0);
    await phone.during(async () => Navigation.navigate(ROUTES.SETTINGS_WALLET));
    await phone.see('On the road');
    const open = (isOpen: boolean) => phone.during(async () => Navigation.navigate(ROUTES.SETTINGS_WALLET_DOMAIN_CARD.getRoute(findCard(isOpen))));
    await open(false);
    await phone.see('Activate card');
    expect(phone.has(ADD)).toBe(false);

    await open(true);
    await phone.press(ADD);
    // The same label is pressed twice, so the test must know that the system's button has been
    // drawn before the second press.
    await phone.waitUntil("the system's button", () => phone.findDrawn('RNAddToWalletButton').length > 0);
    await phone.press(ADD);
    await phone.see('Added to Google Wallet');
    // Only the wallet has asked something.
    expect(alert).toHaveBeenCalledTimes(2);
});

// In the last row the given width replaces the usual one, while the height and the minimum of 236
// stay.
test.each([
    ['android', 'badge', {}, {width: 200, height: 56, maxWidth: 235}],
    ['ios', 'basic', {}, {width: 300, height: 40, minWidth: 236}],
    ['android', 'basic', {width: 100}, {width: 100, height: 48, minWidth: 236}],
] as const)("the system's button on %s as a %s with %j", (system, type, style, size) => {
    expect(getButtonSize(system, type, style)).toEqual(size);
});
