import type {ReactNode} from 'react';

const FILL = {display: 'flex', flexDirection: 'column', flex: 1, height: '100%', minWidth: 0} as const;

/** One page of the pager. A page beside the chosen one is not there for the keyboard and for screen readers. */
export function PageFrame({isActive, children}: {isActive: boolean; children: ReactNode}) {
    return (
        <div style={FILL} inert={!isActive}>
            {children}
        </div>
    );
}
