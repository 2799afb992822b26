import {ScrollView, type ScrollViewProps} from '@/components/kit/wrappers/ScrollView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type FormScrollViewProps = ScrollViewProps;

/** A scroll view whose buttons and fields can be pressed while the keyboard is open. */
export function FormScrollView({children, ...props}: FormScrollViewProps) {
    const styles = useThemeStyles();
    return (
        <ScrollView style={[styles.w100, styles.flex1]} contentContainerStyle={styles.flexGrow1} keyboardShouldPersistTaps="handled" {...props}>
            {children}
        </ScrollView>
    );
}
