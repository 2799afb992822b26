import {CONST} from '@/CONST';
import {cleanFileName, splitExtensionFromFileName} from '@/libs/ui/fileAddresses';
import {saveHeicAsJPEG} from '@/platform/heic';
import {cropOrRotateImage, getSize} from '@/platform/pictures';
import {checkFile} from './checkFile';
import {validateAttachmentFile} from './validateAttachment';

jest.mock('@/platform/heic', () => ({saveHeicAsJPEG: jest.fn()}));
jest.mock('@/platform/pictures', () => ({getSize: jest.fn(), cropOrRotateImage: jest.fn()}));

const {MIN_SIZE, MAX_SIZE, RECEIPT_MAX_SIZE} = CONST.API_ATTACHMENT_VALIDATIONS;

const record = (name: string, size = 1000) => ({name, size, uri: `file:///${name}`});
const check = (name: string, size?: number, isValidatingReceipts = false) =>
    checkFile(record(name, size), {isValidatingReceipts}, {onLongWork: () => {}, findPDFError: async () => undefined});
const saved = (name = '', size = 1000) => ({...record(name, size), type: 'image/jpeg', width: 4000, height: 6000});

beforeEach(() => {
    jest.mocked(getSize).mockImplementation(async (uri) =>
        uri.includes('torn') ? Promise.reject(new Error('torn')) : {width: 4000, height: 6000, rotation: 0},
    );
    jest.mocked(cropOrRotateImage).mockImplementation(async (_uri, _steps, {name}) => saved(name));
});

test.each([
    ['../../etc/passwd', '__.._etc_passwd', ''],
    ['..', '_', ''],
    ['', 'file', ''],
    ['a\\b"\r\n.TXT', 'a_b___.TXT', 'txt'],
    ['photo\u202egnp.exe', 'photo_gnp.exe', 'exe'],
    ['Größe 2.tar.gz', 'Größe 2.tar.gz', 'gz'],
    // The disks of phones take 255 bytes
    [`${'東'.repeat(100)}.PDF`, `${'東'.repeat(80)}.PDF`, 'pdf'],
])('the name %j', (name, cleaned, extension) => {
    expect([cleanFileName(name), splitExtensionFromFileName(name).fileExtension]).toEqual([cleaned, extension]);
});

test.each([
    ['a.zip', MIN_SIZE, false, undefined],
    ['a.zip', MAX_SIZE, false, undefined],
    ['a.zip', MAX_SIZE + 1, false, 'fileTooLarge'],
    ['a.gif', MAX_SIZE + 1, false, 'fileTooLarge'],
    ['a.png', MAX_SIZE + 1, false, undefined],
    ['a.tiff', 0, false, 'fileTooSmall'],
    ['torn.png', 1000, false, 'fileCorrupted'],
    ['a.zip', 1000, true, 'wrongFileType'],
    ['a.PDF', RECEIPT_MAX_SIZE, true, undefined],
    ['a.pdf', RECEIPT_MAX_SIZE + 1, true, 'fileTooLarge'],
])('%s of %i bytes, as a receipt: %s', async (name, size, isReceipt, error) => {
    expect((await check(name, size, isReceipt)).error).toBe(error);
});

test('a HEIC picture that outgrows the limit as a JPEG is shrunk, and one that cannot be converted is refused', async () => {
    jest.mocked(saveHeicAsJPEG).mockImplementationOnce(async (_uri, name) => saved(name, RECEIPT_MAX_SIZE + 1));
    expect(await check('a.HEIC')).toEqual({file: saved('a.jpg')});
    expect(cropOrRotateImage).toHaveBeenLastCalledWith('file:///a.jpg', [{resize: {width: 2000}}], expect.anything());

    const logged = jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    jest.mocked(saveHeicAsJPEG).mockRejectedValueOnce(new Error('torn'));
    expect(await check('b.heic')).toMatchObject({file: {name: 'b.heic'}, error: 'conversionFailed'});
    expect(logged).toHaveBeenCalledTimes(1);
});

test.each([
    [undefined, 'fileDoesNotExist'],
    [{getAsFile: () => null}, 'fileInvalid'],
    [record('torn.png', MAX_SIZE + 1), 'error'],
    [record('a.zip', MAX_SIZE + 1), 'tooLarge'],
    [record('a.zip', 1), 'tooSmall'],
    [record('a.zip', 0), undefined],
])('the last look at %j', async (input, error) => {
    expect(await validateAttachmentFile(input)).toMatchObject(error ? {isValid: false, error} : {isValid: true, source: 'file:///a.zip'});
});
