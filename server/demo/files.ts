/*
 * Makes the demo's files and stores them as uploads. `photoOf` draws a purchase as a JPEG, which
 * `saveDemoReceipt` stores for an expense and `addDemoFiles` sends to a chat, next to a PDF and a
 * video. Saving comes first in both, because the receipt or message is built from what
 * `files.save` returns.
 */
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {CONST} from '@/CONST';
import type {Receipt} from '@/types';
import type {Upload} from '../commands/parameters';
import {buildAttachmentHTML} from '../files/attachmentHTML';
import type {FileStore} from '../files/FileStore';
import {buildComment, createID} from '../records/builders';
import type {Records} from '../records/Records';
import {drawReceipt, type Purchase} from './paper';
import {writePages} from './writePages';

const photoOf = (purchase: Purchase): Upload => ({name: `${purchase.merchant} ${purchase.day}.jpg`, type: 'image/jpeg', content: drawReceipt(purchase)});

export function saveDemoReceipt(files: FileStore, purchase: Purchase, ownerID: number): Receipt {
    const photo = photoOf(purchase);
    // `save` is told that this is a receipt, where a chat file names its report and action
    // instead. The slash in front makes `source` a path from the root.
    return {receiptID: createID(), source: `/${files.save(photo, ownerID, 'receipt')}`, filename: photo.name, state: CONST.IOU.RECEIPT_STATE.OPEN};
}

const PROGRAMME = [
    ['Harbour Hall: an evening of strings', 'Doors open at 19:00, the concert begins at 19:30.', 'Row F, seats 11 and 12.'],
    ['Before the interval', 'Overture for a rainy day', 'Three dances from the coast', 'Slow air for cello alone'],
    ['After the interval', 'Quartet in D, in four movements', 'The musicians stay for questions in the foyer.'],
    ['Getting home', 'The last tram leaves Harbour Street at 23:40.'],
];

/** `scripts/makeDemoVideo.ts` makes it. */
export const readDemoVideo = (): Buffer => readFileSync(join(__dirname, 'metronome.mp4'));

/** A photo, a PDF of several pages and a video, as messages of a chat. */
export function addDemoFiles(files: FileStore, records: Records, reportID: string, senderID: number, getTime: (index: number) => string): void {
    // All three are ready before the first is saved, so a video that cannot be read throws before
    // any message is added. The day of the tickets is the first ten characters of the first time.
    const uploads: Upload[] = [
        photoOf({merchant: 'Harbour Hall', amount: 8400, category: 'pair of tickets', day: getTime(0).slice(0, 10)}),
        {name: 'Programme.pdf', type: 'application/pdf', content: writePages(PROGRAMME)},
        {name: 'Tempo of the dances.mp4', type: 'video/mp4', content: readDemoVideo()},
    ];
    for (const [index, upload] of uploads.entries()) {
        // Made ahead of the message, because the file is saved with this ID and the comment must
        // then carry the same one.
        const reportActionID = createID();
        const html = buildAttachmentHTML(files.save(upload, senderID, {reportID, reportActionID}), upload);
        records.addAction(reportID, {...buildComment(getTime(index), senderID, html, CONST.ATTACHMENT_MESSAGE_TEXT, reportActionID), isAttachmentOnly: true});
    }
}
