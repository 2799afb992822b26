import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund} from '@/korund';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import type {UpdateLists} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {
    ApiRequest,
    ErrorFields,
    NetSuiteConfig,
    NetSuiteCustomList,
    NetSuiteCustomSegment,
    OfflineFeedback,
    PendingFields,
    Policy,
    ValueOf,
} from '@/types';

// Each write carries the whole list, and marks know an entry by its place. So no place changes while a write waits: an entry that is being
// removed stays, and new ones come last. Changes that are made before anything is sent travel together, and are accepted or refused together.

const {CUSTOM_LISTS, CUSTOM_SEGMENTS} = CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS;
const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

export type CustomFieldKind = typeof CUSTOM_LISTS | typeof CUSTOM_SEGMENTS;
export type CustomField = NetSuiteCustomList | NetSuiteCustomSegment;
type Action = ValueOf<typeof CONST.RED_BRICK_ROAD_PENDING_ACTION>;
type Config = NetSuiteConfig & OfflineFeedback;
type Refused = Record<string, CustomField | null>;

const getPlaceKey = (kind: CustomFieldKind, place: number) => `${kind}_${place}`;

/** Names an entry that the server doesn't have, whatever else it has by now. */
const getRefusedPrefix = (kind: CustomFieldKind) => `${kind}_refused_`;
const getRefusedKey = (kind: CustomFieldKind, entry: CustomField) =>
    `${getRefusedPrefix(kind)}${entry.internalID}_${'scriptID' in entry ? entry.scriptID : entry.transactionFieldID}`;

const getConfig = (policyID: string): Config => getPolicy(policyID)?.connections?.netsuite?.options?.config ?? {};
const getList = (config: Config | undefined, kind: CustomFieldKind): readonly CustomField[] => config?.syncOptions?.[kind] ?? [];

/** All that a workspace imports, and behind that what the server has refused. Each with the name of its marks. */
export function listCustomFields(config: Config | undefined, kind: CustomFieldKind): Array<{key: string; entry: CustomField; isRefused: boolean}> {
    const refused = Object.entries(config?.refusedCustomFields ?? {}).filter(([key]) => key.startsWith(getRefusedPrefix(kind)));
    return [
        ...getList(config, kind).map((entry, place) => ({key: getPlaceKey(kind, place), entry, isRefused: false})),
        ...refused.map(([key, entry]) => ({key, entry, isRefused: true})),
    ];
}

type Parts = {list?: readonly CustomField[]; refused?: Refused; pendingFields?: PendingFields; errorFields?: ErrorFields};

const buildUpdates = (policyID: string, kind: CustomFieldKind, {list, refused, ...marks}: Parts) =>
    inAccounting(policyID, 'netsuite')({...(list && {syncOptions: {[kind]: list}}), ...(refused && {refusedCustomFields: refused})}, marks);

/** What a write that has not been sent yet would leave behind if it were refused. */
function readFailure(request: ApiRequest | undefined): Config | undefined {
    const policy = request?.failureData?.[0]?.value as Partial<Policy> | undefined;
    return policy?.connections?.netsuite?.options?.config;
}

type Change = {
    policyID: string;
    kind: CustomFieldKind;
    /** As it is shown from now on. */
    shown: readonly CustomField[];
    former: readonly CustomField[];
    /** Of the entry that changes. */
    place: number;
    action: Action;
    /** The entry was refused before, and is tried again. */
    retriedKey?: string;
};

function save({policyID, kind, shown, former, place, action, retriedKey}: Change): void {
    const {pendingFields, errorFields} = getConfig(policyID);
    const ownKey = getPlaceKey(kind, place);
    const isRemoved = (index: number) => (index === place ? action === DELETE : pendingFields?.[getPlaceKey(kind, index)] === DELETE);
    const places = shown.map((_entry, index) => index);
    const sentPlaces = places.filter((index) => !isRemoved(index));

    /** The old entries are as they were, with the reason. New ones are put aside, so that nothing typed is lost. */
    const buildFailureData = (waiting: ApiRequest | undefined) => {
        const earlier = readFailure(waiting);
        const before = earlier ? getList(earlier, kind) : former;
        const error = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
        const isTouched = (index: number) => index === place || !!earlier?.errorFields?.[getPlaceKey(kind, index)];
        const failure = {refused: {} as Refused, pendingFields: {} as PendingFields, errorFields: {} as ErrorFields};
        for (const index of places) {
            const isNew = index >= before.length;
            const key = getPlaceKey(kind, index);
            if (isNew || isTouched(index)) {
                failure.pendingFields[key] = null;
                failure.errorFields[key] = isNew ? null : error;
            }
            const entry = shown[index];
            if (isNew && entry && !isRemoved(index)) {
                failure.refused[getRefusedKey(kind, entry)] = entry;
                failure.errorFields[getRefusedKey(kind, entry)] = error;
            }
        }
        return buildUpdates(policyID, kind, {list: before, ...failure});
    };

    /** The answer brings the list itself. Where an entry goes, the reason of an earlier refusal goes too. */
    const buildSuccessData = () => {
        const errorAt = (index: number | undefined) => (index === undefined || index === place ? null : (errorFields?.[getPlaceKey(kind, index)] ?? null));
        // An entry that stays where it is may have been refused since.
        const moved = places.filter((index) => index === place || sentPlaces[index] !== index);
        return buildUpdates(policyID, kind, {
            pendingFields: Object.fromEntries(places.map((index) => [getPlaceKey(kind, index), null])),
            errorFields: Object.fromEntries(moved.map((index) => [getPlaceKey(kind, index), errorAt(sentPlaces[index])])),
        });
    };

    const isNewHere = pendingFields?.[ownKey] === ADD && action === UPDATE;
    const buildLists = (waiting?: ApiRequest): UpdateLists => ({
        optimisticData: buildUpdates(policyID, kind, {
            ...(action !== DELETE && {list: shown}),
            ...(retriedKey && {refused: {[retriedKey]: null}}),
            pendingFields: {[ownKey]: isNewHere ? ADD : action},
            errorFields: {[ownKey]: null, ...(retriedKey && {[retriedKey]: null})},
        }),
        successData: buildSuccessData(),
        failureData: buildFailureData(waiting),
    });

    const entries = JSON.stringify(sentPlaces.map((index) => shown[index]));
    const isOfKind = (command: string) => (request: ApiRequest) => request.command === command && request.data?.policyID === policyID && !request.isRollback;
    const joinWaiting = (command: string, parameters: object) => ({
        checkAndFixConflictingRequest: (requests: readonly ApiRequest[]) => {
            const index = requests.findIndex(isOfKind(command));
            const waiting = requests[index];
            if (!waiting) {
                return {conflictAction: {type: 'push'} as const};
            }
            const {successData, failureData} = buildLists(waiting);
            const request = {...waiting, data: {...waiting.data, ...parameters}, successData, failureData};
            return {conflictAction: {type: 'replace', index, request} as const};
        },
    });
    const {UPDATE_NETSUITE_CUSTOM_LISTS, UPDATE_NETSUITE_CUSTOM_SEGMENTS} = WRITE_COMMANDS;
    if (kind === CUSTOM_LISTS) {
        write(UPDATE_NETSUITE_CUSTOM_LISTS, {policyID, customLists: entries}, buildLists(), joinWaiting(UPDATE_NETSUITE_CUSTOM_LISTS, {customLists: entries}));
    } else {
        const parameters = {customSegments: entries};
        write(UPDATE_NETSUITE_CUSTOM_SEGMENTS, {policyID, ...parameters}, buildLists(), joinWaiting(UPDATE_NETSUITE_CUSTOM_SEGMENTS, parameters));
    }
}

const saver =
    (kind: CustomFieldKind) =>
    (policyID: string, entries: readonly CustomField[], former: readonly CustomField[], entryKey: string, action: Action, retriedKey?: string): void => {
        const place = Number(entryKey.slice(entryKey.lastIndexOf('_') + 1));
        save({policyID, kind, shown: action === DELETE ? former : entries, former, place, action, retriedKey});
    };

// Both get the whole list as it should be and as it was. They differ in one entry, which has been added, changed or left out.
export const updateNetSuiteCustomLists = saver(CUSTOM_LISTS);
export const updateNetSuiteCustomSegments = saver(CUSTOM_SEGMENTS);
const WRITERS = {[CUSTOM_LISTS]: updateNetSuiteCustomLists, [CUSTOM_SEGMENTS]: updateNetSuiteCustomSegments};

export function addNetSuiteCustomField(policyID: string, kind: CustomFieldKind, entry: CustomField, retriedKey?: string): void {
    const former = getList(getConfig(policyID), kind);
    WRITERS[kind](policyID, [...former, entry], former, getPlaceKey(kind, former.length), ADD, retriedKey);
}

/** @param position among all that `listCustomFields` gives. One that was refused is tried again. */
export function updateNetSuiteCustomField(policyID: string, kind: CustomFieldKind, position: number, entry: CustomField): void {
    const config = getConfig(policyID);
    const former = getList(config, kind);
    const known = listCustomFields(config, kind)[position];
    if (known?.isRefused) {
        addNetSuiteCustomField(policyID, kind, entry, known.key);
    } else if (known) {
        const entries = former.map((one, index) => (index === position ? entry : one));
        WRITERS[kind](policyID, entries, former, known.key, UPDATE);
    }
}

/** The entry stays in sight, crossed out, until the server has answered. One that the server never had goes at once. */
export function removeNetSuiteCustomField(policyID: string, kind: CustomFieldKind, position: number): void {
    const config = getConfig(policyID);
    const former = getList(config, kind);
    const known = listCustomFields(config, kind)[position];
    if (known?.isRefused) {
        Korund.update(buildUpdates(policyID, kind, {refused: {[known.key]: null}, errorFields: {[known.key]: null}}));
    } else if (known) {
        const entries = former.filter((_entry, index) => index !== position);
        WRITERS[kind](policyID, entries, former, known.key, DELETE);
    }
}
