import {CONST} from '@/CONST';
import {getSize} from '@/platform/pictures';
import {validateAvatarImage} from './validateAvatarImage';

jest.mock('@/platform/pictures', () => ({getSize: jest.fn()}));

const good = {name: 'me.PNG', size: 1000, uri: 'blob:me'};
const {AVATAR_MAX_ATTACHMENT_SIZE, AVATAR_MIN_WIDTH_PX, AVATAR_MAX_HEIGHT_PX} = CONST;

test.each([
    ['a picture at the limits', good, [AVATAR_MIN_WIDTH_PX, AVATAR_MAX_HEIGHT_PX], undefined],
    ['no size known', {...good, size: undefined}, [500, 500], undefined],
    ['no extension', {...good, name: 'me'}, [500, 500], 'avatarWithImagePicker.notAllowedExtension'],
    ['nothing picked', {}, [500, 500], 'avatarWithImagePicker.notAllowedExtension'],
    ['exactly the limit in bytes', {...good, size: AVATAR_MAX_ATTACHMENT_SIZE}, [500, 500], 'avatarWithImagePicker.sizeExceeded'],
    ['a pixel too small', good, [AVATAR_MIN_WIDTH_PX - 1, 500], 'avatarWithImagePicker.resolutionConstraints'],
    ['no picture at all', good, undefined, 'attachmentPicker.errorWhileSelectingCorruptedAttachment'],
])('%s', async (_name, file, size, errorKey) => {
    const [width = 0, height = 0] = size ?? [];
    jest.mocked(getSize).mockImplementation(() => (size ? Promise.resolve({width, height, rotation: 0}) : Promise.reject(new Error('damaged'))));
    const result = await validateAvatarImage(file);
    expect(result.isValid ? undefined : result.errorKey).toBe(errorKey);
});
