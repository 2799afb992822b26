import type {ReactNode} from 'react';

export type TooltipProps = {
    /** Nothing is shown without it. */
    text?: string;
    children: ReactNode;
    /** Moves the bubble away from its control (negative: towards the upper edge of the window). */
    shiftVertical?: number;
    shiftHorizontal?: number;
    shouldForceRenderingBelow?: boolean;
    shouldRender?: boolean;
    numberOfLines?: number;
};

/** A finger covers what it points at, and every control has a name for readers: phones show no bubbles. */
export function Tooltip({children}: TooltipProps) {
    return children;
}
