/*
 * Supplies the sitting in which two admins change neighbouring settings of accounting connections.
 * The preparation puts one set of connections on the server and the devices; a row then gives its
 * command, one change for each person, a reader and the result in which both changes stand.
 * Several getters serve twice, filling in the values an action has to repeat and reading the
 * outcome.
 */
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Connections, NetSuiteCustomList, NetSuiteCustomSegment} from '@/types';
import {FESTIVAL_ID as ID} from '../../../server/demo/festival';
import type {Row, Scene, Sitting} from './playRows';
import {getPolicy} from './workspaceRows';

const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

/**
 * The rows build expected values with the same helper, so an entry depends on nothing but its ID.
 * Mapping starts as TAG, which makes a change to REPORT_FIELD visible.
 */
const aList = (id: string): NetSuiteCustomList => ({listName: `List ${id}`, internalID: id, transactionFieldID: id, mapping: TAG});
const aSegment = (id: string): NetSuiteCustomSegment => ({segmentName: `Segment ${id}`, internalID: id, scriptID: id, mapping: TAG});

/**
 * What the rows change starts with a different value here, otherwise a lost change would go
 * unnoticed. Two custom lists are needed because one person edits index 0 while the other removes
 * index 1.
 */
const CONNECTIONS: Connections = {
    quickbooksOnline: {config: {autoCreateVendor: false, nonReimbursableBillDefaultVendor: 'V1'}},
    xero: {config: {export: {billStatus: {purchase: 'DRAFT', sales: 'DRAFT'}}, mappings: {}}},
    netsuite: {
        options: {config: {syncOptions: {mapping: {customers: NONE, jobs: NONE}, customLists: [aList('1'), aList('2')], customSegments: [aSegment('1')]}}},
    },
    intacct: {config: {mappings: {dimensions: ['Grant', 'Fund'].map((dimension) => ({dimension, mapping: TAG}))}}},
};

const connectionsOf = (scene: Scene) => getPolicy(scene).connections ?? {};
const getXero = (scene: Scene) => connectionsOf(scene).xero?.config;
/**
 * Returns these two fields alone, so that others in the config don't disturb the comparison. From
 * the prepared state one person sends true with V1, the other false with V2; true with V2 must
 * remain, so a value merely repeated must not win.
 */
const getVendors = (scene: Scene) => {
    const {autoCreateVendor = false, nonReimbursableBillDefaultVendor = ''} = connectionsOf(scene).quickbooksOnline?.config ?? {};
    return {autoCreateVendor, nonReimbursableBillDefaultVendor};
};
const getNetSuite = (scene: Scene) => connectionsOf(scene).netsuite?.options?.config?.syncOptions;
/**
 * Storage says customers and jobs, the action customersMapping and jobsMapping; this translates
 * and takes NONE for what is absent. TAG with NONE and NONE with REPORT_FIELD must end as TAG with
 * REPORT_FIELD.
 */
const getMapping = (scene: Scene) => {
    const {customers = NONE, jobs = NONE} = getNetSuite(scene)?.mapping ?? {};
    return {customersMapping: customers, jobsMapping: jobs};
};

/**
 * The const assertion keeps command names as literal types, from which neighbours.test.ts works
 * out what has a row; satisfies checks the shape without widening them.
 */
const ROWS = [
    [
        [C.UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR],
        (s) => s.actions.updateQuickbooksOnlineAutoCreateVendor(ID, {...getVendors(s), autoCreateVendor: true}),
        (s) => s.actions.updateQuickbooksOnlineAutoCreateVendor(ID, {...getVendors(s), nonReimbursableBillDefaultVendor: 'V2'}),
        getVendors,
        {autoCreateVendor: true, nonReimbursableBillDefaultVendor: 'V2'},
    ],
    [
        [C.UPDATE_XERO_EXPORT_BILL_STATUS],
        (s) => s.actions.updateXeroExportBillStatus(ID, {...getXero(s)?.export?.billStatus, purchase: 'AWAITING_APPROVAL'}),
        (s) => s.actions.updateXeroExportBillStatus(ID, {...getXero(s)?.export?.billStatus, sales: 'AWAITING_PAYMENT'}),
        (s) => getXero(s)?.export?.billStatus,
        {purchase: 'AWAITING_APPROVAL', sales: 'AWAITING_PAYMENT'},
    ],
    [
        [C.UPDATE_XERO_MAPPING],
        (s) => s.actions.updateXeroMappings(ID, {trackingCategory_1: 'TAG'}),
        (s) => s.actions.updateXeroMappings(ID, {trackingCategory_2: 'REPORT_FIELD'}),
        (s) => getXero(s)?.mappings,
        {trackingCategory_1: 'TAG', trackingCategory_2: 'REPORT_FIELD'},
    ],
    [
        [C.UPDATE_NETSUITE_CUSTOMERS_JOBS_MAPPING],
        (s) => s.actions.updateNetSuiteCustomersJobsMapping(ID, {...getMapping(s), customersMapping: TAG}),
        (s) => s.actions.updateNetSuiteCustomersJobsMapping(ID, {...getMapping(s), jobsMapping: REPORT_FIELD}),
        getMapping,
        {customersMapping: TAG, jobsMapping: REPORT_FIELD},
    ],
    [
        [C.UPDATE_NETSUITE_CUSTOM_LISTS],
        (s) => s.actions.updateNetSuiteCustomField(ID, 'customLists', 0, {...aList('1'), mapping: REPORT_FIELD}),
        (s) => s.actions.removeNetSuiteCustomField(ID, 'customLists', 1),
        (s) => getNetSuite(s)?.customLists,
        [{...aList('1'), mapping: REPORT_FIELD}],
    ],
    [
        [C.UPDATE_NETSUITE_CUSTOM_SEGMENTS],
        (s) => s.actions.updateNetSuiteCustomField(ID, 'customSegments', 0, {...aSegment('1'), mapping: REPORT_FIELD}),
        (s) => s.actions.addNetSuiteCustomField(ID, 'customSegments', aSegment('2')),
        (s) => getNetSuite(s)?.customSegments,
        [{...aSegment('1'), mapping: REPORT_FIELD}, aSegment('2')],
    ],
    [
        [C.UPDATE_SAGE_INTACCT_USER_DIMENSION],
        (s) => s.actions.editSageIntacctUserDimensions(ID, 'Grant', 'Grant', REPORT_FIELD),
        (s) => s.actions.removeSageIntacctUserDimensions(ID, 'Fund'),
        (s) => connectionsOf(s).intacct?.config?.mappings?.dimensions,
        [{dimension: 'Grant', mapping: REPORT_FIELD}],
    ],
] as const satisfies readonly Row[];

/** No workspace has all of these systems, but nothing forbids it here. */
export const ACCOUNTING = {
    people: ['maya', 'tomas'],
    // The devices already exist, so the connections are written to them as well as to the server's
    // store. The store is given a whole policy, hence the spread, while the devices merge just
    // this part. Waiting for all merges keeps a row from starting on a device without connections.
    prepare: async ({server}, ...devices) => {
        const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, ID);
        const festival = server.services.store.getPolicy(ID);
        server.services.store.set(key, festival && {...festival, connections: CONNECTIONS});
        await Promise.all(devices.map(({app}) => app.Korund.merge(key, {connections: CONNECTIONS})));
    },
    rows: ROWS,
} as const satisfies Sitting;
