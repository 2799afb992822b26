import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();

test('the reports tab shows results, and its menu leads to another search', async () => {
    await signIn('maya@example.com');
    await phone.press('Reports');
    await phone.press('Searches');
    await phone.press('Expenses');
    await phone.see('View');
    expect(phone.findBadStyles()).toEqual([]);
    expect(phone.findViewsInTexts()).toEqual([]);
});
