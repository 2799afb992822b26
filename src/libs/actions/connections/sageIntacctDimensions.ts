import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {Korund, type KorundUpdate} from '@/korund';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {ApiRequest, Errors, OfflineFeedback, PendingAction, Policy, SageIntacctConfig, SageIntacctDimension} from '@/types';

// Each write carries the whole list. What is changed before anything has been sent travels together, and is accepted or refused together:
// a later list would otherwise bring to the server what it has just refused. Refused additions stand apart, where no list from the server
// replaces them, until somebody corrects them or closes their errors.

const {DIMENSION_PREFIX} = CONST.SAGE_INTACCT_CONFIG;
const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const COMMAND = WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION;

type Config = OfflineFeedback & SageIntacctConfig;
type Dimensions = readonly SageIntacctDimension[];

/** What there is to say of a dimension: that it waits, why it was refused, and what was typed if the server has never taken it. */
type Mark = {action?: PendingAction; errors?: Errors; refused?: SageIntacctDimension};

/** By name. An empty mark clears what was there. */
type Marks = Map<string, Mark>;

/** One dimension that changes. Without a former name it is new, without an entry it goes. */
type Change = {former?: string; entry?: SageIntacctDimension};

/** The name under which the marks of a dimension stand. */
export const getDimensionKey = (name: string) => `${DIMENSION_PREFIX}${name}`;

export const hasDimension = (dimensions: Dimensions, name: string) => dimensions.some(({dimension}) => dimension === name);

const getConfig = (policyID: string): Config => getPolicy(policyID)?.connections?.intacct?.config ?? {};
const getStored = (config: SageIntacctConfig | undefined): Dimensions => config?.mappings?.dimensions ?? [];

/** All that are shown, the refused ones last. */
export function getDimensions(config: SageIntacctConfig | undefined): Dimensions {
    const stored = getStored(config);
    return [...stored, ...Object.values(config?.mappings?.refusedDimensions ?? {}).filter(({dimension}) => !hasDimension(stored, dimension))];
}

function buildUpdates(policyID: string, dimensions: Dimensions | undefined, marks: Marks): KorundUpdate[] {
    const read = <Value>(get: (mark: Mark) => Value) => Object.fromEntries([...marks].map(([name, mark]) => [getDimensionKey(name), get(mark) ?? null]));
    return inAccounting(
        policyID,
        'intacct',
        'mappings',
    )(
        {...(dimensions && {dimensions: [...dimensions]}), refusedDimensions: read(({refused}) => refused)},
        {pendingFields: read(({action}) => action), errorFields: read(({errors}) => errors)},
    );
}

/** What a refusal would leave behind: that of the write that still waits, or else the list as it is. */
function readFailure(config: Config, waiting: ApiRequest | undefined): {dimensions: Dimensions; marks: Marks} {
    const policy = waiting?.failureData?.[0]?.value as Partial<Policy> | undefined;
    const refusal: Config | undefined = policy?.connections?.intacct?.config;
    const marks: Marks = new Map();
    for (const [key, action] of Object.entries(refusal?.pendingFields ?? {})) {
        marks.set(key.slice(DIMENSION_PREFIX.length), {
            action: action ?? undefined,
            errors: refusal?.errorFields?.[key] ?? undefined,
            refused: refusal?.mappings?.refusedDimensions?.[key] ?? undefined,
        });
    }
    return {dimensions: getStored(refusal ?? config), marks};
}

/** An addition stays with its error, so that nothing typed is lost. All else is as it was. */
function refuse(config: Config, {former, entry}: Change, waiting: ApiRequest | undefined): {dimensions: Dimensions; marks: Marks} {
    const {dimensions, marks} = readFailure(config, waiting);
    const errors = getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage');
    const isNew = former === undefined || !hasDimension(getStored(config), former) || !!marks.get(former)?.refused;
    if (former !== undefined) {
        // One that was renamed before in the same write has its error under the name that the server knows.
        marks.set(former, !isNew && hasDimension(dimensions, former) ? {errors} : {});
    }
    if (entry && hasDimension(dimensions, entry.dimension)) {
        marks.set(entry.dimension, {errors});
    } else if (entry) {
        marks.set(entry.dimension, isNew ? {action: ADD, errors, refused: entry} : {});
    }
    return {dimensions, marks};
}

function save(policyID: string, change: Change): void {
    const config = getConfig(policyID);
    const {former, entry} = change;
    const stored = getStored(config);
    const isNew = former === undefined || !hasDimension(stored, former);
    const changed = entry ? [entry] : [];
    const dimensions = isNew ? [...stored, ...changed] : stored.flatMap((one) => (one.dimension === former ? changed : one));
    const parameters = {policyID, dimensions: JSON.stringify(dimensions)};

    const waitingMarks: Marks = new Map();
    if (former !== undefined) {
        waitingMarks.set(former, entry ? {} : {action: DELETE});
    }
    if (entry) {
        waitingMarks.set(entry.dimension, {action: isNew || config.pendingFields?.[getDimensionKey(former)] === ADD ? ADD : UPDATE});
    }
    const buildAnswers = (waiting?: ApiRequest) => {
        const refusal = refuse(config, change, waiting);
        const settled = [...refusal.marks.keys(), ...waitingMarks.keys(), ...dimensions.map(({dimension}) => dimension)];
        return {
            successData: buildUpdates(policyID, dimensions, new Map(settled.map((name) => [name, {}]))),
            failureData: buildUpdates(policyID, refusal.dimensions, refusal.marks),
        };
    };
    const lists = {optimisticData: buildUpdates(policyID, dimensions, waitingMarks), ...buildAnswers()};
    write(COMMAND, parameters, lists, {
        checkAndFixConflictingRequest: (requests) => {
            const index = requests.findIndex((request) => request.command === COMMAND && request.data?.policyID === policyID && !request.isRollback);
            const waiting = requests[index];
            return waiting
                ? {conflictAction: {type: 'replace', index, request: {...waiting, data: {...waiting.data, ...parameters}, ...buildAnswers(waiting)}}}
                : {conflictAction: {type: 'push'}};
        },
    });
}

export function addSageIntacctUserDimensions(policyID: string, dimension: string, mapping: SageIntacctDimension['mapping']): void {
    save(policyID, {entry: {mapping, dimension}});
}

export function editSageIntacctUserDimensions(policyID: string, former: string, dimension: string, mapping: SageIntacctDimension['mapping']): void {
    save(policyID, {former, entry: {dimension, mapping}});
}

/**
 * Closes the error of a dimension. One that the server has never taken goes with it.
 *
 * @returns whether it has gone
 */
export function closeSageIntacctDimensionError(policyID: string, name: string): boolean {
    Korund.update(buildUpdates(policyID, undefined, new Map([[name, {}]])));
    return !hasDimension(getStored(getConfig(policyID)), name);
}

export function removeSageIntacctUserDimensions(policyID: string, name: string): void {
    if (hasDimension(getStored(getConfig(policyID)), name)) {
        save(policyID, {former: name});
    } else {
        closeSageIntacctDimensionError(policyID, name);
    }
}
