import {useState} from 'react';
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {type CustomField, type CustomFieldKind, listCustomFields} from '@/libs/actions/connections/netsuiteCustomFields';
import {isNetSuiteCustomSegmentRecord} from '@/libs/model/PolicyUtils';
import {ROUTES} from '@/ROUTES';
import type {Page} from '../parts';

const {CUSTOM_LISTS, CUSTOM_SEGMENTS} = CONST.NETSUITE_CONFIG.IMPORT_CUSTOM_FIELDS;
const {REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;

export type OfKind = {importCustomField: string};
export type OfEntry = OfKind & {valueIndex: string};

/** In the order of the record. */
export const FIELDS = {
    [CUSTOM_LISTS]: ['listName', 'internalID', 'transactionFieldID', 'mapping'],
    [CUSTOM_SEGMENTS]: ['segmentName', 'internalID', 'scriptID', 'mapping'],
} as const;

export type FieldName = (typeof FIELDS)[CustomFieldKind][number];

/** NetSuite gives the name and the ID of a list as a pair. */
export const isFixed = (kind: CustomFieldKind, field: FieldName) => kind === CUSTOM_LISTS && (field === 'listName' || field === 'internalID');

export const findKind = (name: string): CustomFieldKind | undefined => [CUSTOM_SEGMENTS, CUSTOM_LISTS].find((kind) => kind === name);

export const getListRoute = (policyID: string, kind: CustomFieldKind) => ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_MAPPING.getRoute(policyID, kind);
export const getEntryRoute = (policyID: string, kind: CustomFieldKind, position: number) =>
    ROUTES.POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_VIEW.getRoute(policyID, kind, position);

export const nameEntryOf = (entry: CustomField) => (isNetSuiteCustomSegmentRecord(entry) ? entry.segmentName : entry.listName);
export const readField = (entry: CustomField, field: FieldName): string => String((entry as Partial<Record<FieldName, string>>)[field] ?? '');
export const nameField = (translate: Translate, kind: CustomFieldKind, field: FieldName) =>
    // Each kind has a text for each of its own fields.
    translate(
        `workspace.netsuite.import.importCustomFields.${kind}.fields.${field}` as 'workspace.netsuite.import.importCustomFields.customLists.fields.listName',
    );

export function nameMapping(translate: Translate, mapping: string | undefined): string {
    return translate(`workspace.netsuite.import.importTypes.${mapping === REPORT_FIELD ? REPORT_FIELD : TAG}.label`);
}

const {CUSTOM_RECORD, CUSTOM_SEGMENT} = CONST.NETSUITE_CUSTOM_RECORD_TYPES;
export const SEGMENT_TYPES = [CUSTOM_SEGMENT, CUSTOM_RECORD] as const;

export function nameSegmentType(translate: Translate, type: string | undefined): string {
    const isRecord = type === CUSTOM_RECORD;
    return translate(`workspace.netsuite.import.importCustomFields.customSegments.addForm.${isRecord ? 'recordTitle' : 'segmentTitle'}`);
}

export const listMappings = (translate: Translate) =>
    [TAG, REPORT_FIELD].map((value) => ({
        value,
        label: translate(`workspace.netsuite.import.importTypes.${value}.label`),
        description: translate(`workspace.netsuite.import.importTypes.${value}.description`),
    }));

/** Names and IDs are unique among segments. Two objects of other kinds can share an ID. */
export function findFieldError(page: Page, kind: CustomFieldKind, field: FieldName, value: string, position: number, translate: Translate): string | undefined {
    const fieldName = nameField(translate, kind, field);
    if (!value.trim()) {
        return translate('workspace.netsuite.import.importCustomFields.requiredFieldError', {fieldName});
    }
    const others = kind === CUSTOM_SEGMENTS && field !== 'mapping' ? listCustomFields(page.config, kind) : [];
    const isTaken = others.some(
        ({entry, key}, index) =>
            index !== position &&
            page.config.pendingFields?.[key] !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE &&
            readField(entry, field).toLowerCase() === value.trim().toLowerCase(),
    );
    return isTaken ? translate('workspace.netsuite.import.importCustomFields.customSegments.errors.uniqueFieldError', {fieldName}) : undefined;
}

/** One field may have been edited meanwhile. */
function isSame(entry: CustomField | undefined, other: CustomField): boolean {
    const {[CUSTOM_LISTS]: ofLists, [CUSTOM_SEGMENTS]: ofSegments} = FIELDS;
    const texts = isNetSuiteCustomSegmentRecord(other) ? ofSegments : ofLists;
    return !!entry && texts.filter((field) => field !== 'mapping' && readField(entry, field) === readField(other, field)).length > 1;
}

/**
 * The entry that a page has been opened for, and its place now. Addresses know it by its place, and that changes when an answer takes away one
 * before it: what is done on the page must not meet its neighbour.
 */
export function useEntry(page: Page<OfEntry>) {
    const {config, params} = page;
    const kind = findKind(params.importCustomField);
    const entries = kind ? listCustomFields(config, kind) : [];
    const openedAt = Number(params.valueIndex);
    const [known, setKnown] = useState(entries[openedAt]?.entry);
    const isAtPlace = !!known && isSame(entries[openedAt]?.entry, known);
    const position = !known || isAtPlace ? openedAt : entries.findIndex(({entry}) => isSame(entry, known));
    const found = entries[position];
    if (found && found.entry !== known) {
        setKnown(found.entry);
    }
    return {
        kind: kind ?? CUSTOM_LISTS,
        position,
        // A page that is leaving still shows what has just been removed.
        entry: found?.entry ?? known,
        isThere: !!found,
        isRefused: !!found?.isRefused,
        marks: page.marks(found?.key ?? ''),
    };
}
