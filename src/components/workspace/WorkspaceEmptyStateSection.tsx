import {BlockingView, type BlockingViewProps} from '@/components/kit/layout/BlockingViews';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

export type WorkspaceEmptyStateSectionProps = Pick<BlockingViewProps, 'icon' | 'title' | 'subtitle' | 'containerStyle'>;

/** Stands in a page where a list of a workspace has no entries. */
export function WorkspaceEmptyStateSection({containerStyle, ...props}: WorkspaceEmptyStateSectionProps) {
    const styles = useThemeStyles();
    return (
        <BlockingView
            {...props}
            iconWidth={StyleVariables.emptyListIconWidth}
            iconHeight={StyleVariables.emptyListIconHeight}
            containerStyle={[styles.sectionCard, styles.flexGrow0, styles.flexShrink0, styles.flexBasisAuto, styles.pv8, containerStyle]}
        />
    );
}
