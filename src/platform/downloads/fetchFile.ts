import type {Download} from './types';

/** The web API refuses a command with a record in place of the file. */
export class RefusedDownload extends Error {
    constructor(readonly jsonCode: number | undefined) {
        super(`The server refused to give the file, with the code ${jsonCode}.`);
    }
}

/** Fails when the answer is not the file, so that no error page is saved under its name. */
export async function fetchFile({url, form}: Pick<Download, 'url' | 'form'>): Promise<Response> {
    const answer = await fetch(url, form && {method: 'POST', body: form});
    if (form && answer.headers.get('content-type')?.startsWith('application/json')) {
        throw new RefusedDownload((await answer.json()).jsonCode);
    }
    if (!answer.ok) {
        throw new Error(`The server answered with status ${answer.status} and no file.`);
    }
    return answer;
}
