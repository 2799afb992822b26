import {createHash} from 'node:crypto';

/** The format's own filler of passwords. */
const PADDING = Buffer.from('28bf4e5e4e758a4164004e56fffa01082e2e00b6d0683e802f0ca9fe6453697a', 'hex');
const ID = Buffer.alloc(16, 7);
/** -4: everything is allowed. */
const PERMISSIONS = Buffer.from('fcffffff', 'hex');

const md5 = (...parts: Uint8Array[]) => createHash('md5').update(Buffer.concat(parts)).digest();

/** Node no longer offers this cipher. */
function rc4(key: Buffer, data: Buffer): Buffer {
    const state = Buffer.from(Array.from({length: 256}, (_, index) => index));
    const at = (index: number) => state.readUInt8(index % 256);
    let j = 0;
    const mix = (i: number, added: number) => {
        j = (j + at(i) + added) % 256;
        [state[i % 256], state[j]] = [at(j), at(i)];
    };
    for (let i = 0; i < 256; i += 1) {
        mix(i, key.readUInt8(i % key.length));
    }
    j = 0;
    return Buffer.from(
        data.map((byte, index) => {
            mix(index + 1, 0);
            return byte ^ at(at(index + 1) + at(j));
        }),
    );
}

/** The number of the object that holds what stands on the page. */
const CONTENT = 4;

/** A page that opens only with its password, under the format's oldest lock. Libraries that write PDFs no longer offer it, but old files have it. */
export function aLockedPDF(text: string, password: string): Buffer {
    const padded = Buffer.concat([Buffer.from(password, 'latin1'), PADDING]).subarray(0, 32);
    const owner = rc4(md5(padded).subarray(0, 5), padded);
    const key = md5(padded, owner, PERMISSIONS, ID).subarray(0, 5);
    const content = rc4(md5(key, Buffer.from([CONTENT, 0, 0, 0, 0])).subarray(0, 10), Buffer.from(`BT /F 26 Tf 60 750 Td (${text}) Tj ET`, 'latin1'));
    const objects = [
        '<< /Type /Catalog /Pages 2 0 R >>',
        '<< /Type /Pages /Count 1 /Kids [3 0 R] >>',
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Resources << /Font << /F 5 0 R >> >> /Contents ${CONTENT} 0 R >>`,
        `<< /Length ${content.length} >>\nstream\n${content.toString('latin1')}\nendstream`,
        '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ];
    const lock = `<< /Filter /Standard /V 1 /R 2 /P -4 /O <${owner.toString('hex')}> /U <${rc4(key, PADDING).toString('hex')}> >>`;
    const id = `<${ID.toString('hex')}>`;
    // Readers find the objects by themselves when no table says where they are.
    const body = objects.map((object, index) => `${index + 1} 0 obj\n${object}\nendobj\n`).join('');
    return Buffer.from(`%PDF-1.4\n${body}trailer\n<< /Size 6 /Root 1 0 R /Encrypt ${lock} /ID [${id} ${id}] >>\n%%EOF\n`, 'latin1');
}
