/*
 * Runs `fetchImage` against a stubbed `fetch` and a stubbed cache, checking the cached name, the
 * headers sent and the rejection of a failed answer.
 */
import {fetchImage} from './fetchImage';

jest.mock('@/platform/cacheFiles', () => ({saveToCache: async (name: string) => `file:///cache/${name}`}));

// The first address gets the token, and its ending in capitals comes back as `png`; the other host
// gets empty headers and falls back to `jpg`.
test.each([
    ['/files/a.PNG?size=2', 'png', {'X-Chat-Attachment-Token': 'secret'}],
    ['https://elsewhere.example/a.b%2F..%2Fc', 'jpg', {}],
])('%s', async (url, extension, headers) => {
    const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('picture'));
    expect(await fetchImage(url, 'secret')).toMatch(new RegExp(`^file:///cache/temp_image_\\d+\\.${extension}$`));
    expect(fetched).toHaveBeenLastCalledWith(url, {headers});
});

test('a page of refusal is not saved as the picture', async () => {
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('No', {status: 403}));
    await expect(fetchImage('/files/a.png', 'secret')).rejects.toThrow('403');
});
