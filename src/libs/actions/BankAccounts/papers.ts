import {draftKeyOf, type FormKey} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {checkFileExists} from '@/libs/network/sending/prepareRequestPayload';
import type {FileObject} from '@/types';
import {setDraftValues} from '../FormActions';

const isPapers = (value: unknown): value is FileObject[] => Array.isArray(value);

/** Papers are never stored: a browser has them as long as its page is open. Takes those out of a form that have to be chosen again. */
export async function forgetLostPapers<Values extends object>(formID: FormKey<Values>): Promise<void> {
    const draft: unknown = Korund.get(draftKeyOf(formID));
    const lost: Record<string, null> = {};
    for (const [inputID, papers] of Object.entries(draft ?? {})) {
        const areThere = isPapers(papers) ? await Promise.all(papers.map(({uri}) => checkFileExists(uri))) : [];
        if (areThere.includes(false)) {
            lost[inputID] = null;
        }
    }
    if (Object.keys(lost).length > 0) {
        await setDraftValues(formID, lost as never);
    }
}
