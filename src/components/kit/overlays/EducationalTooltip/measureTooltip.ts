import type {Bounds} from '@/components/kit/overlays/Tooltip';
import type {MeasurableElement} from '@/hooks/overlays/usePopoverPosition';

/** Where in the window a control stands. */
export function getTooltipCoordinates(target: MeasurableElement, callback: (bounds: Bounds) => void): void {
    target.measureInWindow?.((x, y, width, height) => callback({x, y, width, height}));
}

/** Tells a tooltip where its control stands and then shows it. */
export function measureTooltipCoordinate(target: MeasurableElement, updateTargetBounds: (bounds: Bounds) => void, showTooltip: () => void): void {
    getTooltipCoordinates(target, (bounds) => {
        updateTargetBounds(bounds);
        showTooltip();
    });
}
