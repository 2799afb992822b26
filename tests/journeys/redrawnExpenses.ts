import type {Page} from '@playwright/test';

type Fiber = {
    child: Fiber | null;
    sibling: Fiber | null;
    alternate: Fiber | null;
    flags: number;
    memoizedProps?: {
        transaction?: {merchant: string};
        layout?: object;
        item?: {merchant?: string};
        queryJSONHash?: number;
        renderItem?: unknown;
        testID?: string;
    } | null;
};

declare global {
    interface Window {
        /** While it is there, it collects what of a report's list, or of a search's, has run. */
        redrawnExpenses?: {rows: string[]; isListRedrawn: boolean};
    }
}

/** Listens where React tells its tools of each change. It runs inside the page, before the app. */
export function watchRedrawnExpenses(): void {
    const HAS_RUN = 1;
    const LISTS: unknown[] = ['money-request-report-actions-list', 'SearchResultList'];
    const visit = (first: Fiber | null, merchantAbove: string | undefined) => {
        const seen = window.redrawnExpenses;
        for (let fiber = first; fiber && seen; fiber = fiber.sibling) {
            const props = fiber.memoizedProps;
            const merchant = merchantAbove ?? (props?.queryJSONHash ? props.item?.merchant : props?.layout && props.transaction?.merchant);
            if (fiber.flags & HAS_RUN) {
                seen.isListRedrawn ||= !!props?.renderItem && LISTS.includes(props.testID);
                seen.rows.push(...(merchant && !seen.rows.includes(merchant) ? [merchant] : []));
            }
            if (fiber.child !== fiber.alternate?.child) {
                visit(fiber.child, merchant);
            }
        }
    };
    const onCommitFiberRoot = (_renderer: number, {current}: {current: Fiber}) => visit(current, undefined);
    Object.assign(window, {__REACT_DEVTOOLS_GLOBAL_HOOK__: {supportsFiber: true, inject: () => 1, onCommitFiberRoot}});
}

/** The rows, by merchant, that are drawn again while something is done. */
export async function countRedrawn(page: Page, act: () => Promise<void>) {
    await page.evaluate(() => {
        window.redrawnExpenses = {rows: [], isListRedrawn: false};
    });
    await act();
    return page.evaluate(() => {
        const seen = window.redrawnExpenses;
        window.redrawnExpenses = undefined;
        return seen;
    });
}
