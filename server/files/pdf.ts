// Lines of text on pages of A4, in a typeface that every reader has. All its letters are equally wide, so blanks make columns.

const PAGE = {width: 595, height: 842, margin: 48};
const FONT_SIZE = 9;
const LINE_HEIGHT = 14;
const LINES_PER_PAGE = Math.floor((PAGE.height - 2 * PAGE.margin) / LINE_HEIGHT);
const FIRST_PAGE_OBJECT = 5;

export type Line = {text: string; isBold?: boolean};

/** What the typeface has between the letters of ASCII and those of Latin-1, in the order of the codes. */
const SIGNS = '€ ‚ƒ„…†‡ˆ‰Š‹Œ Ž  ‘’“”•–—˜™š›œ žŸ';
const FIRST_SIGN_CODE = 0x80;

/** It has the letters of western Europe only. Others are written without their marks, or as a question mark. */
function encodeLetter(letter: string): string {
    const index = SIGNS.indexOf(letter);
    const [plain = ''] = letter.normalize('NFD');
    return index >= 0 ? String.fromCharCode(FIRST_SIGN_CODE + index) : /[ -~]/.test(plain) ? plain : '?';
}

function writeText(text: string): string {
    return text.replace(/[^\x20-\x7e\xa0-\xff]/g, encodeLetter).replace(/[\\()]/g, '\\$&');
}

function writePage(lines: readonly Line[]): string {
    const shown = lines.map(({text, isBold}) => `/${isBold ? 'Bold' : 'Plain'} ${FONT_SIZE} Tf (${writeText(text)}) Tj T*`);
    const content = ['BT', `${LINE_HEIGHT} TL ${PAGE.margin} ${PAGE.height - PAGE.margin} Td`, ...shown, 'ET'].join('\n');
    return `<< /Length ${content.length} >>\nstream\n${content}\nendstream`;
}

export function writePDF(lines: readonly Line[]): Uint8Array {
    const pages = Array.from({length: Math.ceil(lines.length / LINES_PER_PAGE)}, (_, index) =>
        lines.slice(index * LINES_PER_PAGE, (index + 1) * LINES_PER_PAGE),
    );
    const pageObject = (index: number) => FIRST_PAGE_OBJECT + 2 * index;
    const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
    const frame = `/Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >>`;
    const objects = [
        '<< /Type /Catalog /Pages 2 0 R >>',
        `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageObject(index)} 0 R`).join(' ')}] >>`,
        font('Courier'),
        font('Courier-Bold'),
        ...pages.flatMap((page, index) => [`<< ${frame} /Contents ${pageObject(index) + 1} 0 R >>`, writePage(page)]),
    ];
    // Each letter is one byte, so places in the text are places in the file.
    let body = '%PDF-1.4\n';
    const places = objects.map((object, index) => {
        const place = body.length;
        body += `${index + 1} 0 obj\n${object}\nendobj\n`;
        return `${String(place).padStart(10, '0')} 00000 n \n`;
    });
    const size = objects.length + 1;
    const end = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
    return Buffer.from(body + end, 'latin1');
}
