import type {ReactElement} from 'react';
import {BaseEducationalTooltip, type EducationalTooltipProps} from './BaseEducationalTooltip';

/** Points at a control to teach what it is for. Without a wish for that, it is the control alone. */
export function EducationalTooltip({children, ...props}: Omit<EducationalTooltipProps, 'children'> & {children: ReactElement}) {
    return props.shouldRender ? <BaseEducationalTooltip {...props}>{children}</BaseEducationalTooltip> : children;
}
