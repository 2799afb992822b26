import 'fake-indexeddb/auto';
import {createSealer} from '.';

test('what one window seals, another opens, and a changed text fails', async () => {
    const [first, second] = await Promise.all([createSealer(), createSealer()]);
    const text = `Zoë \u{1f600} ${'long '.repeat(20_000)}`;
    const sealed = await first.seal(text);
    expect(Buffer.from(sealed, 'base64').toString()).not.toContain('long long');
    expect(await first.seal(text)).not.toBe(sealed);
    expect(await second.open(sealed)).toBe(text);

    const changed = `${sealed.slice(0, 40)}${sealed[40] === 'A' ? 'B' : 'A'}${sealed.slice(41)}`;
    await expect(Promise.resolve(second.open(changed))).rejects.toThrow();
});
