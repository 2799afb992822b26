/*
 * Sends commands as workspace admins to a demo server and compares the sentences that then stand
 * in the admins' room. Two signed-in clients act, while the entries are read straight from the
 * server's store and put into words by describeReportAction. Several tests hand a table of steps
 * to work, which runs them one after the other, so a step starts from what the ones before it have
 * left. The server is new for each test, whereas the loaded language is shared between them.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {getDistanceRateCustomUnit} from '@/libs/model/PolicyUtils/facts/customUnits';
import {describeReportAction} from '@/libs/model/ReportUtils/texts/actionTexts';
import type {Locale, Policy} from '@/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {findValue, type RunningServer, startServer, TestClient} from '../../testing';

/**
 * A step without expected sentences claims that the command succeeds and writes nothing to the
 * room.
 */
type Step = readonly [command: Parameters<TestClient['send']>[0], parameters: Record<string, unknown>, ...expected: string[]];

Korund.init({keys: KORUNDKEYS});

let server: RunningServer;
let maya: TestClient;
let tomas: TestClient;

// The clients need the server's address, so the server starts first. Both have signed in before a
// test counts entries, which keeps anything that signing in might write out of the comparisons.
beforeEach(async () => {
    await IntlStore.load('en');
    server = await startServer({isDev: true});
    [maya, tomas] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn('maya@example.com');
    await tomas.signIn('tomas@example.com');
});
afterEach(() => server.close());

/**
 * Looked up anew at every call, because the commands change the workspace between two reads.
 */
const festival = () => server.services.store.getPolicy(FESTIVAL_ID) as Policy;
const roomID = () => festival().chatReportIDAdmins ?? '';
/**
 * The page comes with its newest entry first. Turned round, new entries stand at the end, where
 * slice(before) finds them. toReversed copies, so the list that it is called on keeps its order.
 * The counting holds as long as a chat has fewer than 1000 entries, the size of the page.
 */
const readEntries = (reportID = roomID()) => server.services.store.actions.readPage(reportID, 1000).actions.toReversed();

/** Sends what an admin does, and compares what the other admins read of it. Lists and records travel as JSON. */
async function work(steps: readonly Step[]): Promise<void> {
    for (const [command, parameters, ...expected] of steps) {
        const before = readEntries().length;
        // Numbers, booleans and strings go as they are: 90 stays 90, while {autoReportingOffset:
        // 15} becomes the string {"autoReportingOffset":15}. null would count as an object here
        // and travel as the string null.
        const sent = Object.entries(parameters).map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : value]);
        const {jsonCode, message} = await maya.send(command, {policyID: FESTIVAL_ID, ...Object.fromEntries(sent)});
        // Counted before sending and cut off after the answer, so this holds just the entries that
        // the one command has added.
        const told = readEntries().slice(before);
        // The command stands on both sides to show in a failure which step of the table it was.
        // The comparison below does the same.
        expect([command, jsonCode, message]).toEqual([command, 200, undefined]);
        expect([command, ...told.map((action) => describeReportAction(action).text)]).toEqual([command, ...expected]);
        // What one command writes has one author. The set is empty for a step that writes nothing,
        // hence less than two instead of exactly one.
        expect(new Set(told.map(({actorAccountID}) => actorAccountID)).size).toBeLessThan(2);
    }
}

test('the admins read what has changed in the settings, and nothing of what has not', async () => {
    // The order matters: a "previously" names what the demo data or an earlier step has set. The
    // second step repeats the first and must stay silent. The description is read without its
    // tags, and 50_000 reads as $500.00 because amounts are in cents.
    await work([
        [
            'UpdateWorkspaceGeneralSettings',
            {workspaceName: 'Łódź & Co', currency: 'USD'},
            'changed the name of this workspace to "Łódź & Co" (previously "Tidewater Festival")',
        ],
        ['UpdateWorkspaceGeneralSettings', {workspaceName: 'Łódź & Co', currency: 'USD'}],
        ['UpdateWorkspaceDescription', {description: '<b>Music</b>'}, 'set the description of this workspace to "Music"'],
        ['UpdateWorkspaceDescription', {description: ''}, 'removed the description of this workspace'],
        ['SetPolicyRulesEnabled', {enabled: true}, 'enabled rules'],
        ['SetPolicyExpenseMaxAge', {maxExpenseAge: 90}, 'changed "Max expense age (days)" to "90" (previously "no limit")'],
        ['SetPolicyExpenseMaxAmount', {maxExpenseAmount: 50_000}, 'changed the max expense amount to $500.00 (previously no limit)'],
        ['SetWorkspaceAutoReportingFrequency', {frequency: 'monthly'}, 'changed the submission frequency to "monthly" (previously "manually")'],
        [
            'SetWorkspaceAutoReportingMonthlyOffset',
            {value: {autoReportingOffset: 15}},
            'changed the date of the monthly report submission to "15th" (previously "1st")',
        ],
        ['EnablePolicyTaxes', {enabled: false}, 'disabled tax tracking'],
        // The limits go with the feature.
        ['SetPolicyRulesEnabled', {enabled: false}, 'disabled rules'],
        ['RemovePolicyConnection', {connectionName: 'xero'}, 'disconnected from Xero'],
        ['SetWorkspaceReimbursement', {reimbursementChoice: 'reimburseNo'}, 'disabled reimbursements'],
        ['EnablePolicyWorkflows', {enabled: false}, 'disabled workflows'],
    ]);
});

test('of categories, tags, taxes, rates and report fields they read the names, and of many at once the number', async () => {
    const unit = getDistanceRateCustomUnit(festival());
    // The defaults let the test run on to a readable failure if the demo workspace had no distance
    // unit.
    const {customUnitID = '', rates = {}} = unit ?? {};
    // The first rate of the unit, which the table below expects to be called "Car". Its whole
    // record is sent back later with nothing but the amount replaced.
    const [rate] = Object.values(rates);
    // The two lists run in parallel: disabledOptions[0] belongs to "North" and disabledOptions[1]
    // to "South". The last step sends the same field with both set to true, which reads as one
    // sentence about all options.
    const field = {fieldID: 'stage', name: 'Stage', type: 'list', values: ['North', 'South'], disabledOptions: [false, false]};
    // The colon, as in "Pier: 4" below, checks that punctuation within a name reaches the sentence
    // unchanged.
    const categoryName = 'Travel: Flights';
    // Later steps rely on names given by earlier ones, such as the tax code id_LOW. Adding
    // "Zürich" a second time changes nothing and says nothing, and 500 categories in one command
    // make one entry with their number. The rate of 72.5 cents keeps its third decimal as $0.725,
    // while the former one is shown as $0.70.
    await work([
        ['RemovePolicyConnection', {connectionName: 'xero'}, 'disconnected from Xero'],
        ['CreateWorkspaceCategories', {categories: [{name: 'Zürich'}]}, 'added the category "Zürich"'],
        ['CreateWorkspaceCategories', {categories: [{name: 'Zürich'}]}],
        ['RenameWorkspaceCategory', {categories: {Zürich: 'Basel'}}, 'renamed a category to "Basel" (previously "Zürich")'],
        ['CreateWorkspaceCategories', {categories: Array.from({length: 500}, (_, index) => ({name: `No. ${index}`}))}, 'added 500 categories'],
        [
            'SetPolicyCategoryMaxAmount',
            {categoryName, maxExpenseAmount: 50_000, expenseLimitType: 'daily'},
            `added a $500.00 max amount to the category "${categoryName}"`,
        ],
        [
            'SetPolicyCategoryReceiptsRequired',
            {categoryName, maxExpenseAmountNoReceipt: 0},
            `updated the category "${categoryName}" by setting its receipt requirement to always require receipts`,
        ],
        [
            'SetPolicyCategoryApprover',
            {categoryName, approver: 'tomas@example.com'},
            `added Tomas Okafor (tomas@example.com) as an approver for the category "${categoryName}"`,
        ],
        ['CreatePolicyTag', {tags: [{name: 'Pier: 4'}]}, 'added the tag "Pier: 4" to the list "Region"'],
        ['RenamePolicyTagList', {oldName: 'Region', newName: 'Area', tagListIndex: 0}, 'renamed a tag list to "Area" (previously "Region")'],
        ['UpdatePolicyTaxCode', {oldTaxCode: 'id_REDUCED', newTaxCode: 'id_LOW'}, 'changed the tax code for "Reduced" from "id_REDUCED" to "id_LOW"'],
        ['SetPolicyTaxesEnabled', {taxFieldsArray: [{taxCode: 'id_LOW', enabled: false}]}, 'disabled the tax "Reduced"'],
        ['SetPolicyTaxesEnabled', {taxFieldsArray: [{taxCode: 'id_LOW', enabled: true}]}, 'enabled the tax "Reduced"'],
        [
            'UpdatePolicyDistanceRateValue',
            {customUnitID, customUnitRateArray: [{...rate, rate: 72.5}]},
            'changed the distance rate "Car" to $0.725 (previously $0.70)',
        ],
        ['CreateWorkspaceReportField', {reportFields: [field]}, 'added the list report field "Stage"'],
        [
            'EnableWorkspaceReportFieldListValue',
            {reportFields: [{...field, disabledOptions: [true, true]}]},
            'disabled all options for the report field "Stage" ',
        ],
    ]);
});

test('of people they read who came, went and approves, and those concerned are told themselves', async () => {
    const email = 'leo@example.com';
    const newcomer = new TestClient(server.url);
    // The newcomer signs in before being added, so that they have an account and a chat of their
    // own in which the messages at the end can be looked up.
    await newcomer.signIn(email);
    // Leo has to be a member before Priya's reports can go to him. Sending them on to Maya
    // afterwards is worded differently, because she is the workspace's default approver.
    await work([
        ['AddMembersToWorkspace', {employees: [{email, role: 'admin'}]}, `added ${email} as an admin`],
        ['UpdateWorkspaceMembersRole', {employees: [{email, role: 'user'}]}, `updated the role of ${email} to member (previously admin)`],
        [
            'UpdateWorkspaceApproval',
            {employees: [{email: 'priya@example.com', submitsTo: email}]},
            `changed the approval workflow for priya@example.com to submit reports to ${email} (previously tomas@example.com)`,
        ],
        [
            'UpdateWorkspaceApproval',
            {employees: [{email: 'priya@example.com', submitsTo: 'maya@example.com'}]},
            `changed the approval workflow for priya@example.com to submit reports to the default approver maya@example.com (previously ${email})`,
        ],
    ]);
    const {accountID} = server.services.accounts.ensure('priya@example.com');
    // The second message is expected to name Priya Raman, so her display name has to be in place
    // before the entries are put into words.
    await Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[accountID]: {accountID, displayName: 'Priya Raman'}});
    // This reads the newcomer's own chat in place of the admins' room, which is why readEntries
    // takes a report as its parameter.
    const told = readEntries(String(server.services.store.getOwn(newcomer.accountID, KORUNDKEYS.DOVETTA_REPORT_ID)));
    // Other messages may stand in that chat too, so neither their number nor their order is
    // compared.
    expect(told.map((action) => describeReportAction(action).text)).toEqual(
        expect.arrayContaining([
            expect.stringMatching(/^updated your role in .* from admin to member/),
            expect.stringMatching(/^removed you from Priya Raman's approval workflow/),
        ]),
    );
});

test('another address is no news of the workspace, also where its owner approves', async () => {
    const before = readEntries().length;
    const login = 'maya@lindqvist.example';
    await maya.send('ResendValidateCode');
    // Adding an address takes a code that was sent to the present one. Confirming the new address
    // two commands later takes a second code, read from the new address.
    await maya.send('AddNewContactMethod', {partnerUserID: login, validateCode: await maya.readCode('maya@example.com')});
    await maya.send('RequestContactMethodValidateCode', {email: login});
    await maya.send('ValidateSecondaryLogin', {partnerUserID: login, validateCode: await maya.readCode(login)});
    await maya.send('SetContactMethodAsDefault', {partnerUserID: login});
    // Shows that the new address did reach the list of members. Without this line, the empty
    // result below would also come from a change that had not happened.
    expect(Object.keys(festival().employeeList ?? {})).toContain(login);
    expect(readEntries().slice(before)).toEqual([]);
});

test('who closes their account has left, and is named in what goes to somebody else', async () => {
    // Gives Tomas a category to approve, so that his leaving has a third consequence to report. It
    // comes before the count, which keeps its own entry out of the result.
    await maya.send('SetPolicyCategoryApprover', {policyID: FESTIVAL_ID, categoryName: 'Travel: Flights', approver: 'tomas@example.com'});
    const before = readEntries().length;
    expect(await tomas.send('CloseAccount')).toMatchObject({jsonCode: 200});
    // The order is part of the claim: first the leaving, then the workflow, then the category. In
    // both places where Tomas approved, Maya follows him.
    expect(
        readEntries()
            .slice(before)
            .map((action) => describeReportAction(action).text),
    ).toEqual([
        'tomas@example.com left the workspace',
        'changed the approval workflow for priya@example.com to submit reports to the default approver maya@example.com (previously tomas@example.com)',
        'changed the approver for the category "Travel: Flights" to Maya Lindqvist (maya@example.com) (previously Tomas Okafor (tomas@example.com))',
    ]);
});

test('a change is news for the other admins only, and each reads it in their language', async () => {
    const isUnread = async (client: TestClient) => {
        // The answer to OpenReport carries the report's record with the read time of whoever asks.
        // A missing time becomes the empty string, which sorts before any other text.
        const {lastReadTime = '', lastVisibleActionCreated = ''} = findValue(await client.send('OpenReport', {reportID: roomID()}), `report_${roomID()}`);
        // Compared as text, which works for times written in a form that sorts by age.
        return String(lastVisibleActionCreated) > String(lastReadTime);
    };
    // Both start with everything read up to the server's present time, so an unread room
    // afterwards can come from nothing but the two changes below.
    for (const client of [maya, tomas]) {
        await client.send('ReadNewestAction', {reportID: roomID(), lastReadTime: server.services.clock.text()});
    }
    await work([
        ['EnablePolicyInvoicing', {enabled: false}, 'disabled invoicing'],
        ['EnablePolicyTravel', {enabled: false}, 'disabled travel'],
    ]);
    // Maya sent the changes, so the room stays read for her and turns unread for Tomas.
    expect([await isUnread(maya), await isUnread(tomas)]).toEqual([false, true]);
    // satisfies is checked by the compiler alone and has no effect when the test runs.
    await IntlStore.load('de' satisfies Locale);
    // The last entry is the one that read "disabled travel" a moment ago. It is put into words
    // when it is read, so the same entry now comes out in German.
    expect(
        readEntries()
            .slice(-1)
            .map((action) => describeReportAction(action).text),
    ).toEqual(['deaktiviert Reisen']);
    // Returns to the language that the other tests expect. beforeEach loads it as well, so a
    // failure further up doesn't leave German behind for the next test.
    await IntlStore.load('en');
});
