/*
 * Runs `checkNewFiles` against one 6 MB file that is already held, and compares the whole result,
 * so an error's key and params count as well as the files let through.
 */
import {checkNewFiles, type UploadLimits} from './checkNewFiles';

const MEGABYTE = 1_048_576;
const file = (name: string, megabytes = 1) => ({name, size: megabytes * MEGABYTE});
const held = [file('passport.pdf', 6)];

// Against a limit of 10 MB, 6 + 5 = 11 is refused while 6 + 4 = 10 passes, so the limit itself is
// still allowed. An empty list of types lets `b.exe` through.
test.each<[string, UploadLimits, ReturnType<typeof file>[], ReturnType<typeof checkNewFiles>]>([
    [
        'too large together',
        {totalFilesSizeLimit: 10 * MEGABYTE},
        [file('lease.pdf', 5)],
        {error: {key: 'attachmentPicker.sizeExceededWithValue', params: {maxUploadSizeInMB: 10}}},
    ],
    ['exactly as large as allowed', {totalFilesSizeLimit: 10 * MEGABYTE}, [file('lease.pdf', 4)], {files: [file('lease.pdf', 4)]}],
    ['too many', {fileLimit: 2}, [file('a.pdf'), file('b.pdf')], {error: {key: 'attachmentPicker.tooManyFiles', params: {fileLimit: 2}}}],
    ['one of a wrong type', {acceptedFileTypes: ['pdf']}, [file('a.PDF'), file('b.exe')], {error: {key: 'attachmentPicker.notAllowedExtension'}}],
    ['the same file again', {acceptedFileTypes: []}, [file('passport.pdf', 6), file('b.exe')], {files: [file('b.exe')]}],
    ['another file with the same name', {}, [file('passport.pdf', 2)], {files: [file('passport.pdf', 2)]}],
])('%s', (_name, limits, newFiles, result) => {
    expect(checkNewFiles(held, newFiles, limits)).toEqual(result);
});
