/**
 * Writes a PDF by hand as one string. Objects are numbered by their place in the array: catalog,
 * page tree and font are 1 to 3, then comes a pair for each page. One loop appends the objects and
 * notes their offsets for the table at the end. Text stands between parentheses in a PDF, so
 * parentheses and backslashes are escaped.
 */
const escapeText = (text: string) => text.replace(/[\\()]/g, '\\$&');

function drawPage([heading = '', ...lines]: readonly string[]): string {
    const body = lines.map((line) => `(${escapeText(line)}) Tj T*`).join(' ');
    return `0.01 0.5 0.3 rg 60 730 475 4 re f 0.1 g BT /F1 26 Tf 60 750 Td (${escapeText(heading)}) Tj /F1 13 Tf 22 TL 0 -60 Td ${body} ET`;
}

/** A lock on the file: its dictionary, the file's ID, and what it makes of each page's content. */
export type PDFLock = {dictionary: string; id: string; encrypt: (content: string, objectNumber: number) => string};

/** A PDF of A4 pages, each a heading and its lines, in Latin-1. */
export function writePDF(pages: ReadonlyArray<readonly string[]>, lock?: PDFLock): Buffer {
    // The first page is object 4 with its content in 5, the second 6 and 7. Another fixed object
    // before the pages would shift the 4.
    const pageNumber = (index: number) => 4 + 2 * index;
    const objects = [
        '<< /Type /Catalog /Pages 2 0 R >>',
        `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageNumber(index)} 0 R`).join(' ')}] >>`,
        '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
        ...pages.flatMap((lines, index) => {
            const contentNumber = pageNumber(index) + 1;
            const content = lock?.encrypt(drawPage(lines), contentNumber) ?? drawPage(lines);
            return [
                `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F1 3 0 R >> >> /Contents ${contentNumber} 0 R >>`,
                `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
            ];
        }),
    ];
    let file = '%PDF-1.4\n';
    let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
    for (const [index, object] of objects.entries()) {
        // The offset is noted before the object is appended. Latin-1 writes one byte for each
        // character, so the string's length is the byte position.
        table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
        file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    }
    const locking = lock ? ` /Encrypt ${lock.dictionary} /ID [<${lock.id}> <${lock.id}>]` : '';
    return Buffer.from(`${file}${table}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R${locking} >>\nstartxref\n${file.length}\n%%EOF\n`, 'latin1');
}
