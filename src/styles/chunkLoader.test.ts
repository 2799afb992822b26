/*
 * Checks the chunk loader with a fake fetch: one load serves all who wait, later requests are
 * answered without a promise, and a failed load can be repeated.
 */
import {createChunkLoader} from './chunkLoader';
import type {VectorAsset} from './icons/types';

const Star: VectorAsset = () => null;
const getAsset = (chunk: Record<string, VectorAsset>, name: string) => chunk[name];

test('a chunk is fetched once for all who wait, and then given at once', async () => {
    const fetchChunk = jest.fn(async () => ({Star}));
    const {loadAsset} = createChunkLoader('Icons', 'Icon', fetchChunk, getAsset);
    expect(await Promise.all([loadAsset('Star'), loadAsset('Star')])).toEqual([{default: Star}, {default: Star}]);
    expect(fetchChunk).toHaveBeenCalledTimes(1);
    // There is no await on purpose: a promise would not equal this object, so the line proves that
    // the answer comes at once.
    expect(loadAsset('Star')).toEqual({default: Star});
    await expect(loadAsset('Moon')).rejects.toThrow('Icon "Moon" not found');
});

test('a load that failed is tried again', async () => {
    const report = jest.spyOn(console, 'error').mockImplementation(() => {});
    // Only the first fetch fails; those after it succeed, as when a connection returns.
    const fetchChunk = jest.fn<Promise<{Star: VectorAsset}>, []>().mockRejectedValueOnce(new Error('offline')).mockResolvedValue({Star});
    const {loadAsset} = createChunkLoader('Icons', 'Icon', fetchChunk, getAsset);
    await expect(loadAsset('Star')).rejects.toThrow('Failed to load Icons chunk: offline');
    expect(report).toHaveBeenCalledWith('Failed to load Icon: Star', expect.any(Error));
    expect(await loadAsset('Star')).toEqual({default: Star});
});
