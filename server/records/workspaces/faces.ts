import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeCollectionUpdate} from '@/korund/types';
import type {Report} from '@/types';
import type {RecordStore} from '../RecordStore';

// Customers, guests and former members don't have a workspace's record. They read its name and see its picture on their reports.

const {REPORT} = KORUNDKEYS.COLLECTION;

export type WorkspaceFace = {policyName: string; policyAvatar: string | null};

type FacesOfReport = Pick<Report, 'invoiceReceiver' | 'policyAvatar' | 'policyName'>;

/** Asks once for each workspace, as somebody may have many reports of it. */
function readFaces(store: RecordStore, accountID: number): (report: Report) => FacesOfReport {
    const known = new Map<string, WorkspaceFace | undefined>();
    const find = (policyID: string | undefined) => {
        if (policyID && !known.has(policyID)) {
            known.set(policyID, store.getPolicyRole(policyID, accountID) ? undefined : store.getFace(policyID));
        }
        return policyID ? known.get(policyID) : undefined;
    };
    return ({invoiceReceiver: receiver, policyID}) => {
        const payer = receiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS ? find(receiver.policyID) : undefined;
        // The second is only found for a business.
        return {...find(policyID), ...(payer && {invoiceReceiver: {...receiver, ...payer} as Report['invoiceReceiver']})};
    };
}

/** The reports as one person has them: with today's names and pictures of the workspaces that this person isn't in. */
export function addFaces(store: RecordStore, accountID: number, reports: readonly Report[]): Report[] {
    const read = readFaces(store, accountID);
    return reports.map((report) => (report.policyID || report.invoiceReceiver ? {...report, ...read(report)} : report));
}

/** The people and pictures of reports that the person has already. */
export function describeFaces(store: RecordStore, accountID: number, reports: readonly Report[]): KorundUpdate[] {
    const read = readFaces(store, accountID);
    const faces = reports.flatMap((report) => {
        const face = read(report);
        return Object.keys(face).length > 0 ? [[memberKey(REPORT, report.reportID), face]] : [];
    });
    return faces.length > 0 ? [{...mergeCollectionUpdate(REPORT, {}), value: Object.fromEntries(faces)}] : [];
}
