/*
 * Checks which text a broken card connection gives to whom. Each row of the table names a person,
 * the state of the report and the kinds of violation, and the test puts these into the store
 * before it renders the component. The result is compared as plain text, so markup in the message
 * plays no part.
 */
import {CONST} from '@/CONST';
import {HTMLEngineProvider} from '@/components/messages/HTMLEngineProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Report, ValueOf} from '@/types';
import {ADA, anExpense, anExpenseReport, aWorkspace, BEN, type Person, STATE, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {BrokenConnectionDescription} from './BrokenConnectionDescription';

const {BROKEN_CARD_CONNECTION: BROKEN, BROKEN_CARD_CONNECTION_530: BROKEN_530, SEVEN_DAY_HOLD} = CONST.RTER_VIOLATION_TYPES;
/**
 * The end anchor matters: it fails when the advice to mark as cash follows the sentence about the
 * admin.
 */
const ASK_ADMIN = /^Receipt required.*ask a workspace admin to resolve it\.$/;
const ASK_OR_IGNORE = /ask a workspace admin.*Mark as cash/;

// The second row makes ADA the owner, which takes the admin's link away although her role stays
// admin. The fifth row has both broken kinds at once and shows that the 530 one wins. The last row
// expects empty text, since the component then returns null.
test.each<[who: string, person: Person, fields: Partial<Report>, kinds: Array<ValueOf<typeof CONST.RTER_VIOLATION_TYPES>>, text: RegExp]>([
    ['an admin is led to the cards', ADA, STATE.submitted, [BROKEN], /resolve it in company cards/],
    ['an admin about an expense of their own', ADA, {ownerAccountID: ADA.accountID}, [BROKEN], ASK_OR_IGNORE],
    ['a member', BEN, STATE.submitted, [BROKEN], ASK_OR_IGNORE],
    ['a member, once it is approved', BEN, STATE.approved, [BROKEN], ASK_ADMIN],
    ['anybody, when the bank is to blame', ADA, STATE.submitted, [BROKEN, BROKEN_530], /^Receipt pending/],
    ['anybody, when it is something else', ADA, STATE.submitted, [SEVEN_DAY_HOLD], /^$/],
])('a broken card connection: %s', async (_who, person, fields, kinds, text) => {
    await startTestApp();
    const report = anExpenseReport(fields);
    // Where expenses are submitted at once, approvers see it too.
    const policy = aWorkspace({
        role: person === ADA ? CONST.POLICY.ROLE.ADMIN : CONST.POLICY.ROLE.USER,
        autoReportingFrequency: CONST.POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT,
    });
    // The expense and the violations below must share the ID 50, because the component finds the
    // violations by transactionID.
    await signInWith({workspaces: [policy], reports: [report], expenses: [anExpense(report, {transactionID: '50'})]}, person);
    const violations = kinds.map((rterType) => ({name: CONST.VIOLATIONS.RTER, type: CONST.VIOLATION_TYPES.VIOLATION, data: {rterType}}));
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '50'), violations);
    const {container} = await renderInApp(
        <HTMLEngineProvider>
            <BrokenConnectionDescription transactionID="50" policy={policy} report={report} />
        </HTMLEngineProvider>,
    );
    expect(container.textContent?.trim()).toMatch(text);
});
