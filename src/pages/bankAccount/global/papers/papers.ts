import type {Translate} from '@/languages';
import type {UploadedFiles} from '@/types/form';

/** Kinds of papers, each with its texts. */
export type Paper = 'addressProof' | 'codiceFiscale' | 'copyOfID' | 'proofOfDirectors' | 'proofOfOwnership';

/** A paper that is asked for, and the input that holds it. */
export type PaperInput = {inputID: string; paper: Paper};

export const PAPER_TYPES = ['pdf', 'jpg', 'jpeg', 'png'] as const;
export const LARGEST_PAPER = 5 * 1_048_576;

export const readPapers = (value: unknown): UploadedFiles => (Array.isArray(value) ? value : []);

export function findMissingPapers(inputs: readonly PaperInput[], values: object, translate: Translate): Record<string, string> {
    const missing = inputs.filter(({inputID}) => readPapers(Reflect.get(values, inputID)).length === 0);
    return Object.fromEntries(missing.map(({inputID}) => [inputID, translate('identityPapers.missing')]));
}

/** For summaries: what was chosen, by name. */
export const namePapers = (value: unknown): string =>
    readPapers(value)
        .map(({name}) => name)
        .join(', ');

/** Of each paper one file is sent. */
export function takePapers(inputIDs: readonly string[], values: object | undefined) {
    return Object.fromEntries(
        inputIDs.flatMap((inputID) => {
            const [file] = readPapers(Reflect.get(values ?? {}, inputID));
            return file ? [[inputID, file]] : [];
        }),
    );
}
