import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {callFunctionIfActionIsAllowed} from '@/libs/actions/Session';
import {getButtonState} from '@/libs/ui/getButtonState';
import {LedgerraIcons} from '@/styles';

type TaskFieldProps = {
    label: string;
    /** The content in words, for a screen reader. */
    value: string;
    /** Without it the row only shows its content. */
    onPress?: () => void;
    /** Stands before the arrow while the field is empty. */
    hint?: string;
    sentryLabel?: string;
    children: ReactNode;
};

/** A row of a task. It looks like a menu row, but holds formatted text and pictures. */
export function TaskField({label, value, onPress, hint, sentryLabel, children}: TaskFieldProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const content = (
        <View style={styles.flex1}>
            <Text style={children ? styles.taskTitleDescription : styles.textSupportingNormal}>{label}</Text>
            {children}
        </View>
    );
    if (!onPress) {
        return <View style={styles.taskField}>{content}</View>;
    }
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={[label, value || hint].filter(Boolean).join(', ')}
            onPress={callFunctionIfActionIsAllowed(onPress)}
            sentryLabel={sentryLabel}
            style={({hovered, pressed}) => [styles.taskField, StyleUtils.getButtonBackgroundColorStyle(getButtonState(hovered, pressed), true)]}
        >
            {({hovered, pressed}) => (
                <>
                    {content}
                    {!children && !!hint && <Text style={styles.textLabelSupporting}>{hint}</Text>}
                    <Icon small src={LedgerraIcons.ArrowRight} fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed))} />
                </>
            )}
        </PressableWithoutFeedback>
    );
}
