/*
 * Checks which preview, image and flags `getThumbnailAndImageURIs` gives for each kind of receipt.
 * A table covers expenses built from a few fields, and a separate test covers a bundled picture
 * without an expense.
 */
import {CONST} from '@/CONST';
import type {Transaction} from '@/types';
import {anExpense, anExpenseReport} from '../../../../tests/builders';
import {getThumbnailAndImageURIs, type ThumbnailAndImageURI} from './getThumbnailAndImageURIs';

const PDF = {source: '/r/a.pdf', filename: 'a.pdf'};
const FAILED = {error: CONST.IOU.RECEIPT_ERROR, source: 'blob:1', filename: 'b.jpg'};
/**
 * The preview of a PDF swaps its ending for .jpg before the size suffix, whereas a picture keeps
 * its own: a.png gives a.png.1024.jpg.
 */
const SHOWN_PDF = {thumbnail: '/r/a.jpg.1024.jpg', image: '/r/a.pdf', filename: 'a.pdf'};

// Two rows settle precedence: a failed upload hides the stored receipt only while it is the latest
// error, and a real file wins over the electronic receipt.
test.each<[string, Partial<Transaction>, ThumbnailAndImageURI]>([
    ['none', {}, {isEmptyReceipt: true}],
    ['a picture', {receipt: {source: '/r/a.png', filename: 'a.png'}}, {thumbnail: '/r/a.png.1024.jpg', image: '/r/a.png', filename: 'a.png'}],
    ['a PDF', {receipt: PDF}, SHOWN_PDF],
    ['a failed upload', {receipt: PDF, errors: {1: FAILED}}, {image: 'blob:1', isLocalFile: true, filename: 'b.jpg'}],
    ['a later error of another kind', {receipt: PDF, errors: {1: FAILED, 2: 'No.'}}, SHOWN_PDF],
    ['a route on its way', {receipt: PDF, pendingFields: {waypoints: 'add'}}, {isThumbnail: true, isLocalFile: true}],
    [
        'a letter',
        {receipt: {source: '/r/a', filename: 'a.docx'}},
        {isThumbnail: true, fileExtension: 'docx', image: '/r/a', isLocalFile: false, filename: 'a.docx'},
    ],
    ['an electronic one', {transactionID: '7', hasEReceipt: true}, {image: 'e-receipt/7', filename: '', transaction: expect.anything()}],
    ['an electronic one with a file', {hasEReceipt: true, receipt: PDF}, SHOWN_PDF],
])('the receipt that is %s', (_name, fields, expected) => {
    // The state is added only to rows that have a receipt, so the others still test an expense
    // without one.
    const expense = anExpense(anExpenseReport(), {...fields, receipt: fields.receipt && {...fields.receipt, state: CONST.IOU.RECEIPT_STATE.OPEN}});
    expect(getThumbnailAndImageURIs(expense)).toEqual(expected);
});

// The number comes back unchanged as `image`, and `thumbnail` is absent.
test('a picture of the app itself has no preview on the server', () => {
    expect(getThumbnailAndImageURIs(undefined, 12, 'test.png')).toEqual({image: 12, isLocalFile: true, filename: 'test.png'});
});
