import {CONST} from '@/CONST';
import {createLateModule} from '@/hooks/react/useLateModule';
import type {IOUType} from '@/libs/actions/IOU';
import type {LazyLedgerraIconName} from '@/styles';

// The shell and the composer offer new expenses before the code that makes them is there.

const {TYPE} = CONST.IOU;

export const lateFlowStarts = createLateModule(() => import('@/components/expenses/entry/flowStarts'));

/** Runs at once, or as soon as the code has come. */
export function startFlow(start: (flows: typeof import('@/components/expenses/entry/flowStarts')) => void): void {
    const flows = lateFlowStarts.get();
    if (flows) {
        start(flows);
    } else {
        lateFlowStarts.load().then((loaded) => loaded && start(loaded));
    }
}

const ICONS: Partial<Record<IOUType, LazyLedgerraIconName>> = {
    [TYPE.TRACK]: 'Coins',
    [TYPE.REQUEST]: 'Receipt',
    [TYPE.SEND]: 'Cash',
    [TYPE.SPLIT]: 'Transfer',
    [TYPE.CREATE]: 'Receipt',
};

/** The name of the icon. Menus load it when they open. */
export function getIconForAction(iouType: IOUType): LazyLedgerraIconName {
    return ICONS[iouType] ?? 'MoneyCircle';
}
