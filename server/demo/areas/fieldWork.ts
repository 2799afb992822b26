/*
 * Seeds one demo workspace for a surveying firm, with report fields, distance and per diem units,
 * and a report of its owner's expenses. Two accounts are settled first, because the workspace
 * needs its owner and its members. Fields and units are then built as plain arrays and go to the
 * policy in a single merge, keyed by their IDs. The expense report comes last, since its chat is
 * looked up in the store by workspace and account.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {PolicyReportField} from '@/types';
import {joinAccount} from '../../accounts/joinAccount';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {addMembers, createWorkspace} from '../../records/workspaces/workspace';
import {addDemoReport} from '../expenses';
import {buildDestination, buildUnit} from '../festival';
import {finishFirstSteps} from '../finishFirstSteps';
import {DAY_MINUTES, type DemoArea, type Stage} from '../stage';

const {CUSTOM_UNITS, POLICY} = CONST;
const {DATE, FORMULA, LIST, TEXT} = CONST.REPORT_FIELD_TYPES;

export const SURVEYORS_ID = '5A7E11D0C5F60718';
export const SURVEYOR = 'ingrid@example.com';
export const ASSISTANT = 'jonas@example.com';
const [DISTANCE_UNIT_ID, PER_DIEM_UNIT_ID, CAR_RATE_ID] = ['5A7E11D0C5F60001', '5A7E11D0C5F60002', '5A7E11D0C5F60011'] as const;

/**
 * The ID comes from the name: 'Field trip' becomes field_id_FIELD_TRIP. Names that differ only in
 * case therefore share an ID, and in a list keyed by ID the later field would replace the earlier
 * one. The values in more are spread last, so they win over the defaults given here.
 */
export function buildField(name: string, type: PolicyReportField['type'], orderWeight: number, more: Partial<PolicyReportField> = {}): PolicyReportField {
    const fieldID = `field_id_${name.toUpperCase().replaceAll(' ', '_')}`;
    return {fieldID, name, type, orderWeight, target: 'expense', defaultValue: '', values: [], disabledOptions: [], deletable: false, ...more};
}

/** Somebody who has been in the app for a while. */
function settle({services: {accounts, database, store}, records}: Stage, login: string, firstName: string, lastName: string, now: string) {
    const person = accounts.ensure(login);
    const {accountID} = person;
    // The flag is set before accounts.get is called below, so joinAccount is handed the account as
    // looked up after this update, not the person fetched before it.
    database.run('UPDATE accounts SET isValidated = 1 WHERE accountID = ?', accountID);
    store.setDetails(accountID, {accountID, login, displayName: `${firstName} ${lastName}`, firstName, lastName, avatar: '', validated: true});
    const own = records.as(accountID);
    joinAccount({accounts, now, recordsOf: () => own}, accounts.get(accountID));
    finishFirstSteps(own);
    return {person, own};
}

/** Two people who are always on the road: their reports ask for a project, and they are paid by the kilometer and by the day. */
export const addFieldWork: DemoArea = (stage) => {
    const {services, ago, day} = stage;
    const {accounts, files, store} = services;
    const created = ago(40 * DAY_MINUTES);
    const {person: owner, own} = settle(stage, SURVEYOR, 'Ingrid', 'Solheim', created);
    const {person: assistant} = settle(stage, ASSISTANT, 'Jonas', 'Berg', created);
    const {accountID} = owner;

    // The units below use the same unit and rate IDs, so the later merge describes the distance
    // unit named here and doesn't add a second one beside it.
    const ids = {policyID: SURVEYORS_ID, customUnitID: DISTANCE_UNIT_ID, customUnitRateID: CAR_RATE_ID};
    const policy = createWorkspace(own, {...ids, name: 'Solheim Surveyors', currency: CONST.CURRENCY.USD, owner}, created);
    // Only Jonas has been settled. The other two accounts are merely ensured, and get no name or
    // validated mark here.
    const members = [assistant, accounts.ensure('amina@example.com'), accounts.ensure('piet@example.com')];
    addMembers(
        own,
        policy,
        members.map((member) => ({...member, submitsTo: SURVEYOR})),
        created,
    );
    // Values and disabledOptions are matched by position: the third flag is true and belongs to
    // Coast, so the two lists must keep the same length and order. The formula refers to Region by
    // its name, so renaming that field means changing the formula too.
    const fields = [
        buildField('Project', TEXT, 2),
        buildField('Region', LIST, 3, {values: ['North', 'South', 'Coast'], disabledOptions: [false, false, true], defaultValue: 'North'}),
        buildField('Field trip', DATE, 4, {defaultValue: day(0)}),
        buildField('Reference', FORMULA, 5, {defaultValue: '{report:id} {field:Region}'}),
    ];
    const units = [
        buildUnit({customUnitID: DISTANCE_UNIT_ID, name: CUSTOM_UNITS.NAME_DISTANCE, attributes: {unit: CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS}}, [
            {customUnitRateID: CAR_RATE_ID, name: 'Car', rate: 45, currency: CONST.CURRENCY.USD},
            {customUnitRateID: '5A7E11D0C5F60012', name: 'Car with trailer', rate: 57.5, currency: CONST.CURRENCY.USD},
            {customUnitRateID: '5A7E11D0C5F60013', name: 'Boat', rate: 120, currency: CONST.CURRENCY.USD, enabled: false},
        ]),
        buildUnit({customUnitID: PER_DIEM_UNIT_ID, name: CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, defaultCategory: 'Travel'}, [
            buildDestination('5A7E11D0C5F60021', 'Norway', 'NOK', 89_000),
            buildDestination('5A7E11D0C5F60022', 'Iceland', 'ISK', 1_250_000),
        ]),
    ];
    own.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, SURVEYORS_ID), {
        type: POLICY.TYPE.CORPORATE,
        areReportFieldsEnabled: true,
        fieldList: Object.fromEntries(fields.map((field) => [field.fieldID, field])),
        areDistanceRatesEnabled: true,
        arePerDiemRatesEnabled: true,
        customUnits: Object.fromEntries(units.map((unit) => [unit.customUnitID, unit])),
        areInvoicesEnabled: true,
        invoice: {companyName: 'Solheim Surveyors', companyWebsite: 'https://surveyors.example'},
        receiptPartners: {enabled: true},
    });
    // Without a chat the report is left out silently, and the workspace stays as it has been
    // filled so far.
    const chat = findExpenseChat(store, SURVEYORS_ID, accountID);
    if (chat) {
        const expenses = [
            {merchant: 'Ferry office', amount: 12_800, category: 'Travel', day: day(4)},
            {merchant: 'Map & Compass', amount: 6400, category: 'Equipment', day: day(5)},
        ];
        // Ingrid is both owner and manager of this report, and no steps are passed for it. Its
        // creation falls on the day of the later purchase, so neither expense is dated after the
        // report.
        addDemoReport(own, {files, chat, ownerAccountID: accountID, managerID: accountID, created: ago(4 * DAY_MINUTES), expenses});
    }
};
