/*
 * Checks the cut of a photo to the shape of its preview, with the picture functions mocked so that
 * only the arithmetic and the fallback are tested.
 */
import {cropOrRotateImage, getSize} from '@/platform/pictures';
import {cropImageToAspectRatio} from './cropImageToAspectRatio';

jest.mock('@/platform/pictures', () => ({cropOrRotateImage: jest.fn(), getSize: jest.fn()}));

const photo = {file: {uri: 'file:///photo.jpg'}, filename: 'photo.jpg', source: 'file:///photo.jpg'};

// Set again before each test, because the rows change the stored size and the last test makes the
// cut fail.
beforeEach(() => {
    jest.mocked(getSize).mockResolvedValue({width: 3000, height: 4000, rotation: 0});
    jest.mocked(cropOrRotateImage).mockImplementation(async (_uri, _steps, {name = '', type = ''}) => ({
        uri: 'file:///cut',
        name,
        type,
        width: 1,
        height: 1,
        size: 1,
    }));
});

// In the first row 3000/4000 is wider than 300/600, so the height stays and the width becomes 4000
// * 300 / 600 = 2000, with 500 cut from each side. In the sideways row the preview counts as 600
// by 300, so the height becomes 4000 * 300 / 600 = 2000.
test.each([
    ['an upright photo keeps its height', [3000, 4000, 0], [300, 600], 'upright', false, [500, 0, 2000, 4000]],
    ['so does one that is stored turned', [4000, 3000, 90], [300, 600], 'upright', false, [500, 0, 2000, 4000]],
    ['one taken sideways keeps its width', [4000, 3000, 0], [300, 600], 'sideways', false, [0, 500, 4000, 2000]],
    ['a low preview shows the middle', [3000, 4000, 0], [600, 300], 'upright', false, [0, 1250, 3000, 1500]],
    ['or the top', [3000, 4000, 0], [600, 300], 'upright', true, [0, 0, 3000, 1500]],
] as const)('%s', async (_, [storedWidth, storedHeight, rotation], [previewWidth, previewHeight], orientation, isTop, [originX, originY, width, height]) => {
    jest.mocked(getSize).mockResolvedValue({width: storedWidth, height: storedHeight, rotation});
    const cut = await cropImageToAspectRatio(photo, previewWidth, previewHeight, isTop, orientation);
    expect(jest.mocked(cropOrRotateImage).mock.lastCall?.[1]).toEqual([{crop: {originX, originY, width, height}}]);
    expect(cut).toMatchObject({source: 'file:///cut', filename: expect.stringMatching(/^receipt_cropped_\d+\.jpeg$/)});
});

test('a photo that cannot be cut stays whole', async () => {
    // A preview without width ends before the cut. `toBe` asks for the very object that was passed
    // in, not a copy.
    expect(await cropImageToAspectRatio(photo, 0, 600, false, 'upright')).toBe(photo);
    jest.mocked(cropOrRotateImage).mockRejectedValue(new Error('No room'));
    expect(await cropImageToAspectRatio(photo, 300, 600, false, 'upright')).toBe(photo);
});
