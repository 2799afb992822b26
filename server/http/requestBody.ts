import type {IncomingMessage} from 'node:http';
import type {SentFields, SentValue} from '../commands/parameters';
import {Refusal} from '../commands/Refusal';

const LARGEST_BODY = 64 * 1024 * 1024;

export async function readBody(request: IncomingMessage): Promise<Buffer> {
    const parts: Buffer[] = [];
    let size = 0;
    // What is too much is read to its end as well, but not kept: a sender hears the answer only after that.
    for await (const part of request) {
        size += part.length;
        if (size <= LARGEST_BODY) {
            parts.push(Buffer.from(part));
        } else {
            parts.length = 0;
        }
    }
    if (size > LARGEST_BODY) {
        throw new Refusal(`The request is larger than ${LARGEST_BODY / 1024 / 1024} MB.`, {httpStatus: 413});
    }
    return Buffer.concat(parts);
}

/** The fields of a form, in either of the two ways in which browsers and phones send one. */
export async function readFormFields(request: IncomingMessage): Promise<SentFields> {
    const body = await readBody(request);
    if (body.length === 0) {
        return new Map();
    }
    const type = request.headers['content-type'] ?? '';
    try {
        const form = await new Response(new Uint8Array(body), {headers: {'content-type': type}}).formData();
        // The types of the phone toolkit describe its own smaller form. This one is Node's, a list of pairs.
        const fields = form as unknown as Iterable<[string, string | File]>;
        return new Map(await Promise.all([...fields].map(readField)));
    } catch {
        throw new Refusal(`The server reads forms only, and got "${type}".`, {httpStatus: 415});
    }
}

async function readField([name, value]: [string, string | File]): Promise<[string, SentValue]> {
    return [name, typeof value === 'string' ? value : {name: value.name, type: value.type, content: new Uint8Array(await value.arrayBuffer())}];
}
