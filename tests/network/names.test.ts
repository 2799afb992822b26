/*
 * Checks that titles, invoice rooms and mentions follow when people, rooms and workspaces are
 * renamed. The tests let one person change a name, settle the world and then read what others see,
 * on their devices or in the server's store. For titles, the app's own computation is also held
 * against the server's, because both fill the same formulas. Settling between steps matters
 * throughout: without it a later step could run before the earlier one has reached the other
 * device.
 */
import {format as formatDate} from 'date-fns';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {ReportAction} from '@/types';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {createID} from '../../server/records/builders';
import {edit, findAction, htmlOf, loadChatActions, say, showChat} from './chatActions';
import {spend} from './money/expenseActions';
import {loadWorkflowActions, prepareInvoice} from './money/workflowActions';
import type {TestDevice} from './TestDevice';
import {setUpTestWorld} from './testWorld';

// People, rooms and workspaces get other names, and whatever names them follows.

const {POLICY, REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;

/**
 * The spread modules share one set of names, and a later one wins where two export the same. The
 * profile actions stay under a key of their own.
 */
const loadActions = () => ({
    ...loadWorkflowActions(),
    ...loadChatActions(),
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
    ...(require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules')),
    profile: require('@/libs/actions/User/profile') as typeof import('@/libs/actions/User/profile'),
    ...(require('@/libs/model/ReportTitleFormula') as typeof import('@/libs/model/ReportTitleFormula')),
    ...(require('@/libs/records/people') as typeof import('@/libs/records/people')),
    ...(require('@/libs/records/transactions') as typeof import('@/libs/records/transactions')),
    ...(require('@/components/messages/mentions/getReportMentionDetails') as typeof import('@/components/messages/mentions/getReportMentionDetails')),
    ...(require('@/components/messages/mentions/getUserMentionDetails') as typeof import('@/components/messages/mentions/getUserMentionDetails')),
});
const world = setUpTestWorld(loadActions);

type Device = TestDevice<ReturnType<typeof loadActions>>;

/**
 * May give undefined, unlike the reader in workflowActions, which throws.
 */
const readReport = ({app}: Device, reportID: string) => app.Korund.get(memberKey(REPORT, reportID));
const readTitle = (reportID: string) => world.server.services.store.getReport(reportID)?.reportName;

/** The title that the app works out by itself. */
function computeOn(device: Device, formula: string, reportID: string): string {
    // Gathers what the formula can draw on from this device's records alone: the report, its
    // workspace, its expenses and the two people. Without a report, compute gets undefined in
    // place of that context.
    const {actions, app} = device;
    const report = readReport(device, reportID);
    return actions.compute(
        formula,
        report && {
            report,
            policy: app.Korund.get(memberKey(POLICY, report.policyID ?? '')),
            reportTransactions: actions.getReportTransactions(reportID),
            submitterPersonalDetails: actions.getPersonalDetail(report.ownerAccountID),
            managerPersonalDetails: actions.getPersonalDetail(report.managerID),
        },
    );
}

test('a report begun without expenses follows its formula, which app and server fill alike', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    // Settles after each change, so that the server has the new formula, and has retitled the
    // report, before a title is read.
    const setFormula = async (formula: string) => {
        maya.actions.setPolicyDefaultReportTitle(FESTIVAL_ID, formula);
        await world.settle();
    };
    await setFormula('{report:submit:from:fullname}, {report:total}');
    const festival = priya.app.Korund.get(memberKey(POLICY, FESTIVAL_ID));
    const {reportID} = priya.actions.createNewReport({accountID: priya.accountID}, festival as NonNullable<typeof festival>);
    await world.settle();
    // Without expenses the total is written as zero, not left out; the $12.50 that Priya then
    // spends has to change the title without anyone renaming it.
    expect(readTitle(reportID)).toBe('Priya Raman, $0.00');
    spend(priya, {reportID});
    await world.settle();
    await priya.openReport(reportID);
    expect(readReport(priya, reportID)?.reportName).toBe('Priya Raman, $12.50');

    // The app goes by the clock of this process, so its date is taken in the local zone. The date
    // in Priya's zone comes out in the same form, because the "sv" locale writes year, month and
    // day with hyphens.
    const today = formatDate(new Date(), 'yyyy-MM-dd');
    // The server goes by the clock of the report's owner, which her device has as its own. This one may lie elsewhere.
    const herToday = new Date().toLocaleDateString('sv', {timeZone: world.server.services.store.getDetails(priya.accountID).timezone?.selected});
    // Each row has the formula, the server's title and, where it differs, the app's. The third
    // entry falls back to the second, so two entries mean that both sides agree. A field that is
    // not known, like {report:colour}, stays as it is written. The euro row turns $12.50 into
    // €10.75, a rate of 0.86 that the server applies; the app leaves that placeholder in the
    // title.
    for (const [formula, title, inApp = title] of [
        ['{report:type} {report:startdate}', 'Expense Report 2026-01-15'],
        ['{report:submit:from:firstname} in {report:startdate:MMMM} for {report:policyname}', 'Priya in January for Tidewater Festival'],
        ['{report:autoreporting:start} to {report:autoreporting:end}', `${herToday} to ${herToday}`, `${today} to ${today}`],
        ['{report:submit:date}, {report:enddate:MMM d}', `${herToday}, Jan 15`, `${today}, Jan 15`],
        ['{report:enddate:dd.mm.}, {report:enddate:DD/MM HH:mm}', '15.01., 15/01 00:00'],
        ['{report:reimbursable} {report:currency} {report:expensescount} {report:status}', '$12.50 USD 1 Open'],
        ['{report:total:nosymbol} by {report:submit:to:email|frontpart}', '12.50 by tomas'],
        ['{report:colour}', '{report:colour}'],
        // Only the server knows rates, and who reads a title can be anybody.
        ['{report:total:EUR}', '€10.75', '{report:total:EUR}'],
        ['{user:email}', 'priya@example.com', '{user:email}'],
    ] as const) {
        await setFormula(formula);
        // The formula is part of the compared list so that a failure tells which row it belongs
        // to.
        expect([formula, readTitle(reportID), computeOn(priya, formula, reportID)]).toEqual([formula, title, inApp]);
    }
});

test('titles get the new name of a workspace and of a person at once, but for those given by hand', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    maya.actions.setPolicyDefaultReportTitle(FESTIVAL_ID, '{report:submit:from:firstname} at {report:workspacename}');
    await world.settle();
    // Two reports under one formula: the first keeps its computed title, the second is the one
    // renamed by hand.
    const [one, other] = [1, 2].map(() => {
        const festival = priya.app.Korund.get(memberKey(POLICY, FESTIVAL_ID));
        return priya.actions.createNewReport({accountID: priya.accountID}, festival as NonNullable<typeof festival>).reportID;
    });
    // The title given by hand settles before the names change, so the server can already tell it
    // from a computed one.
    priya.actions.updateReportName(other ?? '', 'Lisbon');
    await world.settle();
    maya.actions.updateGeneralSettings(FESTIVAL_ID, 'Harbour Days');
    priya.actions.profile.updateDisplayName('Pri', 'Raman');
    await world.settle();
    // Both changes show in one title: "Pri" from the person and "Harbour Days" from the workspace.
    // Lisbon stays as it was.
    expect([one, other].map((reportID) => readReport(priya, reportID ?? '')?.reportName)).toEqual(['Pri at Harbour Days', 'Lisbon']);
});

test('a customer reads the new name and picture of a workspace, and its owner those of the business that pays', async () => {
    const leo = await world.signIn('leo');
    const invoice = await prepareInvoice(world, leo);
    const maya = await world.signIn('maya');
    const roomID = invoice.chatReport.reportID;
    // Name and icons are worked out on the device from its records, so they change only if the new
    // details of the other side's workspace have reached it.
    const nameOn = (device: Device) => device.actions.model.getReportName(readReport(device, roomID));
    const pictureOn = (device: Device) => device.actions.model.getIcons(readReport(device, roomID));
    maya.actions.updateGeneralSettings(WORKSPACE_ID, 'Lark & Spur');
    // The content is a dummy; the checks look for the file name in the picture's source.
    maya.actions.updateWorkspaceAvatar(WORKSPACE_ID, new File(['x'], 'logo.png', {type: 'image/png'}));
    await world.settle();
    expect(nameOn(leo)).toBe('Lark & Spur');
    expect(pictureOn(leo)).toContainEqual(expect.objectContaining({source: expect.stringContaining('logo.png')}));

    leo.actions.payInvoice({...invoice, paymentMethodType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE, payAsBusiness: true});
    await world.settle();
    // Paying as a business has given Leo a workspace whose ID the test doesn't know, so the first
    // one that the server lists for him is taken.
    const [businessID = ''] = world.server.services.store.listPoliciesOf(leo.accountID);
    leo.actions.updateGeneralSettings(businessID, 'Marchetti Boats');
    leo.actions.updateWorkspaceAvatar(businessID, new File(['x'], 'boat.png', {type: 'image/png'}));
    await world.settle();
    expect(nameOn(maya)).toBe('Marchetti Boats');
    expect(pictureOn(maya)).toContainEqual(expect.objectContaining({source: expect.stringContaining('boat.png')}));
    // Another sign-in has to get the name from what the server hands out at the start, not from
    // updates that came in while Maya's device was running.
    expect(nameOn(await world.signIn('maya'))).toBe('Marchetti Boats');
});

/** What a message reads like, with "!" after mentions that lead nowhere. */
function readMessage({actions, app}: Device, reportID: string, action: ReportAction): string {
    // Finds user and report mentions with or without an ID. One without gives an undefined id, and
    // the lookup has to go by the text. Other tags stay as they are, so <mention-here> comes
    // through whole.
    return (htmlOf(action) ?? '').replace(/<mention-(user|report)(?: \w+="(\d+)")?>([^<]*)<\/mention-\1>/g, (_, kind, id, text) => {
        if (kind === 'user') {
            const mention = actions.getUserMentionDetails(id, text);
            // The mark goes by the personal details on the device: a name may be shown even for
            // somebody whose record it doesn't have.
            return `@${mention?.displayName}${app.Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[mention?.accountID ?? 0] ? '' : '!'}`;
        }
        const mention = actions.getReportMentionDetails(id, app.Korund.get(memberKey(REPORT, reportID)), text);
        return `#${mention?.mentionDisplayText}${mention?.reportID ? '' : '!'}`;
    });
}

test('mentions follow people and rooms, those of old messages too, and an edit loses none', async () => {
    const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
    const {accounts, store} = world.server.services;
    const {reportID} = world.findReport(maya, ({reportName}) => reportName === '#inspiration');
    const design = world.findReport(maya, ({reportName}) => reportName === '#design');
    await showChat(maya, reportID);
    // Nobody here has met Ada.
    const ada = accounts.ensure('ada@elsewhere.example');
    const phone = accounts.ensure('+15005550006');
    say(maya, reportID, 'First: @tomas@example.com in #design, with @ada@elsewhere.example, +15005550006 is @+15005550006, I am @maya@example.com, @here');
    await world.settle();
    // A message as older ones are stored: its mentions hold an address and a room name but no IDs.
    // It is put straight into the server's store and the device, because sending it would take it
    // through the usual handling of new messages.
    const old = {
        ...findAction(maya, reportID, 'First'),
        reportActionID: createID(),
        message: [{type: 'COMMENT', html: 'Old: <mention-user>@Tomas@example.com</mention-user> in <mention-report>#design</mention-report>', text: ''}],
    };
    store.actions.set(reportID, old as ReportAction);
    await maya.app.Korund.merge(memberKey(REPORT_ACTIONS, reportID), {[old.reportActionID]: old as ReportAction});
    maya.actions.updateDescription(reportID, '', 'Ask @tomas@example.com');
    // The note mentions Tomas by address alone; the last check expects his account ID in it.
    maya.actions.updatePrivateNotes(reportID, maya.accountID, '<mention-user>@tomas@example.com</mention-user>');
    await world.settle();

    // Tomas's default login changes and #design becomes #shapes, so the text typed in the messages
    // no longer fits either of them.
    accounts.addOtherLogin(tomas.accountID, 'tomas@home.example', true);
    tomas.actions.profile.setContactMethodAsDefault('tomas@home.example');
    maya.actions.updatePolicyRoomName(design, '#shapes');
    await world.settle();
    const readFirst = () => readMessage(maya, reportID, findAction(maya, reportID, 'First'));
    // Ada and the phone number keep a "!" because the device has no details for them. The number
    // without an @ stays plain text, while the mentioned one is shown formatted. Maya's own
    // address turns into her name.
    const first = 'in #shapes, with @ada@elsewhere.example!, +15005550006 is @(500) 555-0006!, I am @Maya Lindqvist, <mention-here>@here</mention-here>';
    expect(readFirst()).toBe(`First: @Tomas Okafor ${first}`);
    expect(readMessage(maya, reportID, findAction(maya, reportID, 'Old'))).toBe('Old: @Tomas Okafor in #shapes');

    const action = findAction(maya, reportID, 'First');
    // The edit takes the message through Markdown and back, with a "!" added at the end. Markdown
    // shows an address or a room name, so the account IDs have to be found again on the way.
    edit(maya, reportID, action, `${maya.actions.Parser.htmlToMarkdown(htmlOf(action) ?? '')}!`);
    // Meanwhile somebody else has got the address that the message knows Ada by.
    accounts.update(ada.accountID, {login: 'ada@new.example'});
    // The old address now belongs to a new account. Looking it up afresh would lead to the wrong
    // person, so the check below asks for the ID of the first Ada.
    accounts.ensure('ada@elsewhere.example');
    await world.settle();
    expect(readFirst()).toBe(`First: @Tomas Okafor ${first}!`);
    expect(htmlOf(findAction(maya, reportID, 'First'))).toContain(`accountID="${ada.accountID}"`);
    expect(htmlOf(findAction(maya, reportID, 'First'))).toContain(`accountID="${phone.accountID}"`);
    // Description and private note were written with an address alone; both must have been stored
    // with the account ID, or they could not follow the change of login.
    const mention = `<mention-user accountID="${tomas.accountID}">`;
    expect(readReport(maya, reportID)).toMatchObject({
        description: expect.stringContaining(mention),
        privateNotes: {[maya.accountID]: {note: expect.stringContaining(mention)}},
    });
});
