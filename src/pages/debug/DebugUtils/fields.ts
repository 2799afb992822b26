/*
 * Declares which fields the debug forms have for reports, report actions, transactions and
 * transaction violations, and what each field accepts. The rules are plain data: `applyChanges`
 * takes the fields of a form type from `RECORD_FIELDS`, skips the fixed ones and uses `type` to
 * turn the text of a box into a value. Shared constants and small helpers build the simple rules,
 * and fields that need more spread one of them or write the rule out. `VIOLATION_DATA` and
 * `PARTICIPANT` describe the inside of object fields, in the form that `validateObject` takes.
 */
import {CONST} from '@/CONST';
import type {ValueOf} from '@/types';
import type {ConstantTable, PropertyTypes, TypeName} from './checks';
import type {ValueType} from './values';

/**
 * `RECORD_FIELDS` has this type as its key, so a new form doesn't compile until its fields are
 * listed.
 */
export type FormType = ValueOf<typeof CONST.DEBUG.FORMS>;

/** What a field takes. `map` and `list` are of records with properties of these types; a plain `object` may hold anything. */
export type FieldRule = {
    /**
     * A date is kept as text, and `applyChanges` converts it as a 'string'. It has a name of its
     * own so that it can be told from free text.
     */
    type: ValueType | 'date';
    /**
     * The values to choose from. `type` still decides how the choice is stored, as text or as a
     * number.
     */
    options?: ConstantTable;
    /**
     * Without `keyType` these describe the object itself, as for `data` of a violation; with it,
     * each record in a map.
     */
    properties?: PropertyTypes;
    /**
     * What the keys of a map have to read as. Participants and private notes use 'number', since
     * they are kept by account ID.
     */
    keyType?: 'string' | 'number';
    /**
     * What an item of a list has to be. The field's own `type` stays 'object', because a list is
     * written as JSON too.
     */
    items?: TypeName | ConstantTable;
    /**
     * An empty box is a fault for such a field, where elsewhere it means that there is no value.
     */
    isRequired?: boolean;
    /** Says which record it is, so it can't change. */
    isFixed?: boolean;
};

/**
 * The names are those of the record's own properties: `applyChanges` reads the old value and
 * writes the new one under the same name, so a misspelt name would add a property instead of
 * changing one.
 */
export type RecordFields = Readonly<Record<string, FieldRule>>;

/**
 * Many fields share this object and the ones below, so a rule must not be changed in place. A
 * field that differs spreads the rule into a new object, as `amount` does with `NUMBER`.
 */
const TEXT: FieldRule = {type: 'string'};
const NUMBER: FieldRule = {type: 'number'};
const FLAG: FieldRule = {type: 'boolean'};
const DATE: FieldRule = {type: 'date'};
/**
 * Also used where the content may be a list, such as the `message` of an action.
 */
const OBJECT: FieldRule = {type: 'object'};
/**
 * `applyChanges` leaves such a field as it is: with '1' in the record and '2' in the form, the
 * record keeps '1'. References that may be edited, such as `childReportID`, are plain `TEXT`.
 */
const ID: FieldRule = {type: 'string', isFixed: true};
/**
 * The table may contain groups, since the check opens them one level deep.
 */
const oneOf = (options: ConstantTable): FieldRule => ({type: 'string', options});
/**
 * The text of the box is compared with the values as text, and only then stored as a number. For
 * `stateNum`, '2' is accepted and becomes 2, while '7' is refused.
 */
const oneNumberOf = (options: ConstantTable): FieldRule => ({type: 'number', options});
/**
 * Given 'number', the text `[1, 2]` passes and `[1, "2"]` doesn't. Given a table, such as the one
 * for `permissions` of a report, a plain item has to be one of its values.
 */
const listOf = (items: TypeName | ConstantTable): FieldRule => ({type: 'object', items});

const {REPORT, CURRENCY, MCC_GROUPS} = CONST;

/**
 * None of these is required, as only the properties that are present get checked. A name that
 * isn't listed is refused, though, so a new property of violation data has to be added here before
 * it can be entered. Types are strict as well: a `surcharge` of "5" in quotes fails where 5
 * passes. `type` and `rterType` refer to tables and take one of their values.
 */
export const VIOLATION_DATA: PropertyTypes = {
    rejectedBy: 'string',
    rejectReason: 'string',
    formattedLimit: 'string',
    surcharge: 'number',
    invoiceMarkup: 'number',
    maxAge: 'number',
    tagName: 'string',
    category: 'string',
    brokenBankConnection: 'boolean',
    isAdmin: 'boolean',
    email: 'string',
    isTransactionOlderThan7Days: 'boolean',
    member: 'string',
    taxName: 'string',
    tagListIndex: 'number',
    tagListName: 'string',
    errorIndexes: 'array',
    pendingPattern: 'string',
    type: CONST.MODIFIED_AMOUNT_VIOLATION_DATA,
    displayPercentVariance: 'number',
    duplicates: 'array',
    rterType: CONST.RTER_VIOLATION_TYPES,
    tooltip: 'string',
    message: 'string',
    field: 'string',
    prohibitedExpenseRule: 'string',
    comment: 'string',
};

/**
 * Describes a single participant; the map around it comes from the `keyType` of the `participants`
 * field. `notificationPreference` and `role` are checked against their tables, whereas
 * `permissions` need only be a list and the error fields only objects, whatever they contain.
 */
const PARTICIPANT: PropertyTypes = {
    notificationPreference: REPORT.NOTIFICATION_PREFERENCE,
    role: REPORT.ROLE,
    permissions: 'array',
    pendingAction: 'string',
    pendingFields: 'object',
    errors: 'object',
    errorFields: 'object',
};

/** The fields of each kind of record, in the order in which they are shown. */
export const RECORD_FIELDS: Readonly<Record<FormType, RecordFields>> = {
    [CONST.DEBUG.FORMS.REPORT]: {
        chatType: oneOf(REPORT.CHAT_TYPE),
        currency: oneOf(CURRENCY),
        description: TEXT,
        errorFields: OBJECT,
        hasOutstandingChildRequest: FLAG,
        hasOutstandingChildTask: FLAG,
        isCancelledIOU: FLAG,
        isOwnPolicyExpenseChat: FLAG,
        isPinned: FLAG,
        isWaitingOnBankAccount: FLAG,
        lastActionType: oneOf(REPORT.ACTIONS.TYPE),
        lastActorAccountID: NUMBER,
        lastMessageHtml: TEXT,
        lastMessageText: TEXT,
        lastReadSequenceNumber: NUMBER,
        lastReadTime: DATE,
        lastVisibleActionCreated: DATE,
        lastVisibleActionLastModified: DATE,
        managerID: NUMBER,
        nonReimbursableTotal: NUMBER,
        notificationPreference: oneOf(REPORT.NOTIFICATION_PREFERENCE),
        oldPolicyName: TEXT,
        ownerAccountID: NUMBER,
        participants: {type: 'object', properties: PARTICIPANT, keyType: 'number'},
        permissions: listOf(REPORT.PERMISSIONS),
        policyAvatar: TEXT,
        policyID: ID,
        policyName: TEXT,
        privateNotes: {type: 'object', properties: {note: 'string', errors: 'object', pendingAction: 'string'}, keyType: 'number'},
        private_isArchived: TEXT,
        reportID: ID,
        reportName: TEXT,
        stateNum: oneNumberOf(REPORT.STATE_NUM),
        statusNum: oneNumberOf(REPORT.STATUS_NUM),
        total: NUMBER,
        type: oneOf(REPORT.TYPE),
        unheldTotal: NUMBER,
        welcomeMessage: TEXT,
        writeCapability: oneOf(REPORT.WRITE_CAPABILITIES),
        visibility: oneOf(REPORT.VISIBILITY),
    },
    [CONST.DEBUG.FORMS.REPORT_ACTION]: {
        reportActionID: {...ID, isRequired: true},
        reportID: {...ID, isRequired: true},
        actionName: {...oneOf(REPORT.ACTIONS.TYPE), isRequired: true},
        created: {...DATE, isRequired: true},
        lastModified: DATE,
        actorAccountID: NUMBER,
        avatar: TEXT,
        message: OBJECT,
        originalMessage: OBJECT,
        person: listOf('object'),
        errors: OBJECT,
        automatic: FLAG,
        shouldShow: FLAG,
        delegateAccountID: NUMBER,
        whisperedToAccountIDs: listOf('number'),
        linkMetadata: listOf('object'),
        pendingAction: TEXT,
        childReportID: TEXT,
        childReportName: TEXT,
        childType: TEXT,
        childStateNum: oneNumberOf(REPORT.STATE_NUM),
        childStatusNum: oneNumberOf(REPORT.STATUS_NUM),
        childReportNotificationPreference: oneOf(REPORT.NOTIFICATION_PREFERENCE),
        childOwnerAccountID: NUMBER,
        childManagerAccountID: NUMBER,
        childVisibleActionCount: NUMBER,
        childCommenterCount: NUMBER,
        childMoneyRequestCount: NUMBER,
        childOldestFourAccountIDs: TEXT,
        childLastVisibleActionCreated: DATE,
    },
    [CONST.DEBUG.FORMS.TRANSACTION]: {
        amount: {...NUMBER, isRequired: true},
        taxAmount: NUMBER,
        taxCode: TEXT,
        billable: FLAG,
        category: TEXT,
        comment: OBJECT,
        created: {...DATE, isRequired: true},
        currency: {...oneOf(CURRENCY), isRequired: true},
        errors: OBJECT,
        errorFields: OBJECT,
        filename: TEXT,
        iouRequestType: oneOf(CONST.IOU.REQUEST_TYPE),
        merchant: TEXT,
        modifiedAmount: NUMBER,
        modifiedCreated: DATE,
        modifiedCurrency: oneOf(CURRENCY),
        modifiedMerchant: TEXT,
        modifiedWaypoints: OBJECT,
        participantsAutoAssigned: FLAG,
        participants: listOf('object'),
        receipt: OBJECT,
        reportID: ID,
        routes: OBJECT,
        transactionID: ID,
        tag: TEXT,
        isFromGlobalCreate: FLAG,
        taxRate: OBJECT,
        parentTransactionID: TEXT,
        reimbursable: FLAG,
        cardID: NUMBER,
        status: oneOf(CONST.TRANSACTION.STATUS),
        hasEReceipt: FLAG,
        mccGroup: oneOf(MCC_GROUPS),
        modifiedMCCGroup: oneOf(MCC_GROUPS),
        originalAmount: NUMBER,
        originalCurrency: oneOf(CURRENCY),
        isLoading: FLAG,
        splitShares: OBJECT,
        shouldShowOriginalAmount: FLAG,
        actionableWhisperReportActionID: TEXT,
        linkedTrackedExpenseReportAction: OBJECT,
        linkedTrackedExpenseReportID: TEXT,
        bank: TEXT,
        cardName: TEXT,
        cardNumber: TEXT,
        managedCard: FLAG,
        payingPolicyID: ID,
        chargeID: TEXT,
        announced: TEXT,
    },
    [CONST.DEBUG.FORMS.TRANSACTION_VIOLATION]: {
        name: {...oneOf(CONST.VIOLATIONS), isRequired: true},
        type: {...oneOf(CONST.VIOLATION_TYPES), isRequired: true},
        data: {type: 'object', properties: VIOLATION_DATA},
    },
};
