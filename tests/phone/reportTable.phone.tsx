import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';
import {handedOver} from './nativeFiles';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const PRIYA = 'priya@example.com';
const STUDIO_ID = 'A1B2C3D4E5F60718';
const REPORT_ID = '7500000001';

test("a long press ticks a report's expense, the back button ends that, and the menu deletes", async () => {
    const priya = await signInElsewhere(PRIYA);
    const ids = {reportID: REPORT_ID, reportActionID: '7500000002', reportPreviewReportActionID: '7500000003'};
    await phone.during(() => priya.send('CreateAppReport', {reportName: 'Lisbon', policyID: STUDIO_ID, ...ids}));
    await signIn(PRIYA);
    await phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(REPORT_ID)));
    await phone.see('No expenses yet');

    const place = {iouReportID: REPORT_ID, chatReportID: getReport(REPORT_ID)?.chatReportID};
    for (const [index, merchant] of ['Hotel', 'Tram', 'Kiosk'].entries()) {
        const expense = {
            transactionID: `760000000${index}`,
            reportActionID: `770000000${index}`,
            merchant,
            amount: 1000,
            currency: 'USD',
            created: '2024-03-01',
        };
        await phone.during(() => priya.send('RequestMoney', {...place, ...expense}));
    }
    await phone.see('$30.00');

    await phone.longPress('Kiosk');
    await phone.press('Tram');
    await phone.see('2 selected');
    expect(phone.findBadStyles()).toEqual([]);
    expect(phone.findViewsInTexts()).toEqual([]);
    await phone.pressBack();
    await phone.seeNo('2 selected');

    await phone.longPress('Kiosk');
    await phone.press('1 selected');
    await phone.press('Delete');
    await phone.see('Delete expense');
    await phone.press('Delete');
    await phone.see('$20.00');
    await phone.seeNo('Kiosk');
});

test('the report goes to another app as a table and as a PDF, but not without a connection', async () => {
    const take = async (...names: string[]) => {
        for (const name of names) {
            await phone.press(name);
        }
        await phone.waitUntil('the share sheet', () => handedOver.length > 0);
        const file = handedOver.pop();
        return `${file?.name}: ${file?.textSync()}`;
    };
    expect(await take('More', 'Export', 'Basic export')).toMatch(/^Ledgerra\.csv: .*"Tram",10\.00,"USD"/s);
    expect(await take('More', 'Download as PDF', 'Download')).toMatch(/^Lisbon\.pdf: %PDF.*Tram.*20\.00 USD/s);

    await phone.setConnected(false);
    for (const name of ['More', 'Export', 'Basic export']) {
        await phone.press(name);
    }
    await phone.waitUntil('the refusal', () => phone.readScreen().includes("You can't export right now"));
    expect(handedOver).toEqual([]);
});
