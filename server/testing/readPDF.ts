import {execFileSync} from 'node:child_process';

/** In a process of its own, since tests can't load the library, which comes as a module of the newer kind only. */
const READ = `
import {getDocument} from 'pdfjs-dist/legacy/build/pdf.mjs';
const chunks = [];
for await (const chunk of process.stdin) chunks.push(chunk);
const file = await getDocument({data: new Uint8Array(Buffer.concat(chunks)), verbosity: 0}).promise;
const pages = [];
for (let number = 1; number <= file.numPages; number += 1) {
    const {items} = await (await file.getPage(number)).getTextContent();
    pages.push(items.map(({str, hasEOL}) => str + (hasEOL ? ' ' : '')).join(''));
}
process.stdout.write(JSON.stringify(pages));`;

/** What stands on each page of a PDF, for people who search it or copy from it. */
export function readPDF(content: Uint8Array): string[] {
    return JSON.parse(execFileSync(process.execPath, ['--input-type=module', '-e', READ], {input: content, encoding: 'utf8'})) as string[];
}
