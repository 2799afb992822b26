/*
 * Decides by table which operation confirming a draft runs. For a new expense, iouType picks a row
 * and kind picks a column. Any other action skips both and is looked up in MOVES alone. Empty
 * cells and absent keys alike end as undefined, so a caller has to handle that no operation fits.
 */
import {CONST} from '@/CONST';
import type {IOURequestType, ValueOf} from '@/types';

const {ACTION, REQUEST_TYPE, TYPE} = CONST.IOU;

export type Operation =
    | 'createDistanceRequest'
    | 'requestMoney'
    | 'sendInvoice'
    | 'sendMoney'
    | 'splitBill'
    | 'splitBillAndOpenReport'
    | 'startSplitBill'
    | 'submitPerDiemExpense'
    | 'trackExpense';

/**
 * For an action other than CREATE, the remaining fields have no effect on the result.
 */
export type Way = {
    action: ValueOf<typeof ACTION>;
    iouType: ValueOf<typeof TYPE>;
    kind: IOURequestType;
    isFromGlobalCreate?: boolean;
    /** The expense is to lie on no report: the user has chosen their own space, or no report of the workspace. */
    isKeptBack?: boolean;
};

/**
 * All four keys are required, so a kind without an operation must be written out as undefined.
 */
type Row = Record<'manual' | 'scan' | 'distance' | 'perDiem', Operation | undefined>;

/**
 * chooseOperation compares rows with this very object, so a type given a copy of it would no
 * longer switch to TRACK when kept back.
 */
const SUBMIT: Row = {manual: 'requestMoney', scan: 'requestMoney', distance: 'createDistanceRequest', perDiem: 'submitPerDiemExpense'};
const TRACK: Row = {manual: 'trackExpense', scan: 'trackExpense', distance: 'trackExpense', perDiem: 'submitPerDiemExpense'};
const SPLIT: Row = {manual: 'splitBill', scan: 'startSplitBill', distance: 'createDistanceRequest', perDiem: undefined};
const PAY: Row = {manual: 'sendMoney', scan: undefined, distance: undefined, perDiem: undefined};
const INVOICE: Row = {manual: 'sendInvoice', scan: undefined, distance: undefined, perDiem: undefined};

const ROWS: Partial<Record<Way['iouType'], Row>> = {
    [TYPE.CREATE]: SUBMIT,
    [TYPE.REQUEST]: SUBMIT,
    [TYPE.SUBMIT]: SUBMIT,
    [TYPE.TRACK]: TRACK,
    [TYPE.SPLIT]: SPLIT,
    [TYPE.PAY]: PAY,
    [TYPE.SEND]: PAY,
    [TYPE.INVOICE]: INVOICE,
};

/**
 * The three distance kinds share one column.
 */
const COLUMNS: Partial<Record<IOURequestType, keyof Row>> = {
    [REQUEST_TYPE.MANUAL]: 'manual',
    [REQUEST_TYPE.SCAN]: 'scan',
    [REQUEST_TYPE.DISTANCE]: 'distance',
    [REQUEST_TYPE.DISTANCE_MAP]: 'distance',
    [REQUEST_TYPE.DISTANCE_MANUAL]: 'distance',
    [REQUEST_TYPE.PER_DIEM]: 'perDiem',
};

/** A tracked expense is moved as it is, whatever its kind. */
const MOVES: Partial<Record<Way['action'], Operation>> = {
    [ACTION.SUBMIT]: 'requestMoney',
    [ACTION.CATEGORIZE]: 'trackExpense',
    [ACTION.SHARE]: 'trackExpense',
};

/** What confirming a draft does. Nothing for a pair that no flow leads to. */
export function chooseOperation({action, iouType, kind, isFromGlobalCreate, isKeptBack}: Way): Operation | undefined {
    if (action !== ACTION.CREATE) {
        return MOVES[action];
    }
    // A manual CREATE that is kept back turns from requestMoney into trackExpense, while a
    // kept-back SPLIT stays splitBill.
    const row = isKeptBack && ROWS[iouType] === SUBMIT ? TRACK : ROWS[iouType];
    const column = COLUMNS[kind];
    const operation = column && row?.[column];
    // Scanned and distance splits keep their operation here, wherever they were started.
    return operation === 'splitBill' && isFromGlobalCreate ? 'splitBillAndOpenReport' : operation;
}
