// Each of these runs inside the page, and can use nothing from outside itself.

type Drawn = {event: 'pointerup' | 'keydown'; selector: string; text: string};

/** From the next such event until the text has been painted: the milliseconds, and the frames that passed without it. */
export function timeUntilDrawn({event, selector, text}: Drawn): Promise<{ms: number; missedFrames: number}> {
    const isDrawn = () =>
        [...document.querySelectorAll(selector)].some((element) => {
            if (!(element instanceof HTMLTextAreaElement ? element.value : element.textContent)?.includes(text)) {
                return false;
            }
            const {top, bottom, left} = element.getBoundingClientRect();
            // A phone's page begins its way in beside the window.
            return bottom > 0 && top < innerHeight && left < innerWidth && element.checkVisibility({opacityProperty: true, visibilityProperty: true});
        });
    // A size observer is told last in a frame, when all that it will show is in place.
    const endOfFrame = () =>
        new Promise<void>((resolve) =>
            requestAnimationFrame(() => {
                const observer = new ResizeObserver(() => {
                    observer.disconnect();
                    resolve();
                });
                observer.observe(document.body);
            }),
        );
    return new Promise((resolve, reject) => {
        const measure = async ({timeStamp}: Event) => {
            let missedFrames = 0;
            for (await endOfFrame(); !isDrawn(); await endOfFrame()) {
                if (++missedFrames > 600) {
                    return reject(new Error(`"${text}" was never drawn.`));
                }
            }
            const channel = new MessageChannel();
            channel.port1.onmessage = () => resolve({ms: performance.now() - timeStamp, missedFrames});
            channel.port2.postMessage(0);
        };
        addEventListener(event, measure, {once: true, capture: true});
    });
}

type Fiber = {
    child: Fiber | null;
    sibling: Fiber | null;
    alternate: Fiber | null;
    flags: number;
    memoizedProps?: {action?: {reportActionID?: string}} | null;
};

declare global {
    interface Window {
        /** While there is a set, it collects the IDs of the messages in whose rows a component has run. */
        redrawnRows?: Set<string>;
    }
}

/** Listens where React tells its tools of each change. It must run before the app. */
export function watchRedrawnRows(): void {
    const HAS_RUN = 1;
    const visit = (first: Fiber | null, rowID: string | undefined) => {
        for (let fiber = first; fiber; fiber = fiber.sibling) {
            const id = rowID ?? fiber.memoizedProps?.action?.reportActionID;
            if (id && fiber.flags & HAS_RUN) {
                window.redrawnRows?.add(id);
            }
            if (fiber.child !== fiber.alternate?.child) {
                visit(fiber.child, id);
            }
        }
    };
    const onCommitFiberRoot = (_renderer: number, {current}: {current: Fiber}) => window.redrawnRows && visit(current, undefined);
    Object.assign(window, {__REACT_DEVTOOLS_GLOBAL_HOOK__: {supportsFiber: true, inject: () => 1, onCommitFiberRoot}});
}

/** Counts the frames in which a part of the list shows neither a row nor what stands for a page that is being loaded. */
export async function countBlankFrames({selector, duration}: {selector: string; duration: number}): Promise<{blank: number; all: number; distance: number}> {
    const list = [...document.querySelectorAll(selector)].at(-1);
    const result = {blank: 0, all: 0, distance: 0};
    const readNumber = () => Number(/(\d+)\. /.exec(list?.querySelector('[role="article"]')?.textContent ?? '')?.[1]?.slice(-4));
    const firstNumber = readNumber();
    for (const end = performance.now() + duration; list && performance.now() < end; result.all++) {
        await new Promise(requestAnimationFrame);
        await new Promise<void>((resolve) => {
            const observer = new ResizeObserver(() => {
                observer.disconnect();
                resolve();
            });
            observer.observe(list);
        });
        const {top, height} = list.getBoundingClientRect();
        const boxes = [...list.querySelectorAll('[role="article"], [data-testid="ReportActionsSkeletonView"]')].map((row) => row.getBoundingClientRect());
        const isCovered = (share: number) => boxes.some((box) => box.top <= top + height * share && box.bottom >= top + height * share);
        result.blank += Number(![0.05, 0.25, 0.5, 0.75, 0.95].every(isCovered));
    }
    return {...result, distance: firstNumber - readNumber()};
}

/** Marks the row in the middle of the list, and tells where it stands. */
export function markRowInSight(selector: string): number {
    const list = [...document.querySelectorAll(selector)].find((one) => one.checkVisibility());
    const middle = innerHeight / 2;
    const row = [...(list?.querySelectorAll('[role="article"]') ?? [])].find((one) => one.getBoundingClientRect().bottom > middle);
    row?.setAttribute('data-marked', '');
    return row?.getBoundingClientRect().top ?? Number.NaN;
}

/** The time until the marked row can be seen, and how far it stands from its old place in any frame of the next second. */
export async function watchMarkedRow(top: number): Promise<{ms: number; drift: number}> {
    const start = performance.now();
    let shownAt: number | undefined;
    let drift = 0;
    while (performance.now() < (shownAt ?? start + 9000) + 1000) {
        await new Promise(requestAnimationFrame);
        const row = document.querySelector('[data-marked]');
        if (row?.checkVisibility({visibilityProperty: true})) {
            shownAt ??= performance.now();
            drift = Math.max(drift, Math.abs(row.getBoundingClientRect().top - top));
        }
    }
    return {ms: (shownAt ?? Number.NaN) - start, drift: shownAt === undefined ? Number.NaN : Math.round(drift)};
}
