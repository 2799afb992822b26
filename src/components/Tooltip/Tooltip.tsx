import type {ReactNode} from 'react';

export type TooltipProps = {
    text?: string;
    children: ReactNode;
};

/** Its control, which is named by its own label; the bubble is an extra for those with a pointer. */
export function Tooltip({children}: TooltipProps) {
    return children;
}
