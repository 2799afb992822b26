import type {Download} from './types';

/** Fails when the answer is not the file, so that no error page is saved under its name. */
export async function fetchFile({url, form}: Pick<Download, 'url' | 'form'>): Promise<Response> {
    const answer = await fetch(url, form && {method: 'POST', body: form});
    // The web API refuses a command with the status 200 and a record.
    const isRefusal = !!form && !!answer.headers.get('content-type')?.startsWith('application/json');
    if (!answer.ok || isRefusal) {
        throw new Error(`The server answered with status ${answer.status} and no file.`);
    }
    return answer;
}
