import type {KorundStorage} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';

type OpenWindow = {hearWrite?: (keys: readonly string[]) => void; hearLock?: (isHolder: boolean) => void; name?: string; hearClosing: Array<() => void>};

/** What the windows of one browser share, and what a restart finds: the records, the lock of the window that leads, and who is open. */
export class TestDisk {
    private readonly storage = createMemoryStorage();

    private readonly longTexts = createMemoryStorage();

    /** The first one leads. */
    private windows: OpenWindow[] = [];

    /** How many more writes get through before the next run of the app. The one after them never ends, like that of an app which is killed meanwhile. */
    writesLeft = Number.POSITIVE_INFINITY;

    /**
     * What one run of the app gets. After `close`, nothing that it does reaches the disk.
     *
     * @param tab what the browser keeps for this window alone. Give it again when the window is loaded anew
     */
    open(tab: Map<string, string>) {
        const own: OpenWindow = {hearClosing: []};
        this.writesLeft = Number.POSITIVE_INFINITY;
        this.windows.push(own);
        const storage: KorundStorage = {
            ...this.storage,
            write: async (changes) => {
                if (!this.windows.includes(own)) {
                    return;
                }
                if (this.writesLeft === 0) {
                    await new Promise(() => {});
                }
                this.writesLeft--;
                await this.storage.write(changes);
                for (const other of this.windows.filter((window) => window !== own)) {
                    other.hearWrite?.([...changes].map(([key]) => key));
                }
            },
            onForeignWrite: (listener) => {
                own.hearWrite = listener;
            },
            ofWindow: {
                readAll: () => new Map(tab),
                write: (key, text) => {
                    if (this.windows.includes(own)) {
                        text === null ? tab.delete(key) : tab.set(key, text);
                    }
                },
                longTexts: this.longTexts,
            },
        };
        return {
            storage,
            windowLock: {
                competeForLock: (_name: string, onChange: (isHolder: boolean) => void) => {
                    own.hearLock = onChange;
                    onChange(this.windows[0] === own);
                    return () => {};
                },
                holdUntilClosed: (name: string) => {
                    own.name = name;
                },
                waitUntilClosed: (name: string) =>
                    new Promise<void>((resolve) => {
                        const holder = this.windows.find((window) => window.name === name);
                        holder ? holder.hearClosing.push(resolve) : resolve();
                    }),
            },
            close: () => {
                this.windows = this.windows.filter((window) => window !== own);
                this.windows[0]?.hearLock?.(true);
                for (const hear of own.hearClosing) {
                    hear();
                }
            },
        };
    }
}
