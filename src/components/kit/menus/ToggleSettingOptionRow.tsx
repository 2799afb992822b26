/*
 * Draws one settings row, texts on the left and a switch on the right, and below it whatever
 * depends on the switch being on. The row keeps no state: the switch shows `isActive`, and the
 * remaining switch props, `onToggle` among them, reach the switch unchanged. Pending state and
 * errors go to the feedback wrapper around the row.
 */
import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Badge} from '@/components/kit/basics/Badge';
import {Text} from '@/components/kit/basics/Text';
import {Switch, type SwitchProps} from '@/components/kit/buttons/Switch';
import {OfflineWithFeedback, type OfflineWithFeedbackProps} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type ToggleSettingOptionRowProps = Pick<OfflineWithFeedbackProps, 'pendingAction' | 'errors'> &
    Pick<SwitchProps, 'onToggle' | 'disabled' | 'showLockIcon'> & {
        title: string;
        /**
         * An empty string counts as absent, as it does for `badge`: `!!` turns it into `false`, so
         * no empty text takes up room.
         */
        subtitle?: string;
        /** Stands before the title. */
        picture?: ReactNode;
        /** What the setting needs, such as another plan. */
        badge?: string;
        /** The title, unless this says more. */
        switchAccessibilityLabel?: string;
        /**
         * Besides setting the switch it decides whether `children` are mounted, so whatever state
         * they hold is lost when it turns false.
         */
        isActive: boolean;
        onCloseError?: () => void;
        wrapperStyle?: StyleProp<ViewStyle>;
        /** Settings that only matter while this one is on. */
        children?: ReactNode;
    };

/** A setting that is on or off. */
export function ToggleSettingOptionRow({
    title,
    subtitle,
    picture,
    badge,
    switchAccessibilityLabel = title,
    isActive,
    pendingAction,
    errors,
    onCloseError,
    wrapperStyle,
    children,
    ...switchProps
}: ToggleSettingOptionRowProps) {
    const styles = useThemeStyles();
    // The children stand outside the feedback wrapper, so errors of this setting belong to its own
    // line only. In the switch, `isOn` and the label come after the spread and therefore win.
    return (
        <View style={[styles.pv3, wrapperStyle]}>
            <OfflineWithFeedback pendingAction={pendingAction} errors={errors} onClose={onCloseError}>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                    {picture}
                    <View style={[styles.flex1, styles.gap0Half]}>
                        <View style={[styles.flexRow, styles.flexWrap, styles.alignItemsCenter, styles.gap2]}>
                            <Text style={[styles.textStrong, styles.flexShrink1]}>{title}</Text>
                            {!!badge && <Badge text={badge} />}
                        </View>
                        {!!subtitle && <Text style={styles.textLabelSupporting}>{subtitle}</Text>}
                    </View>
                    <Switch {...switchProps} isOn={isActive} accessibilityLabel={switchAccessibilityLabel} />
                </View>
            </OfflineWithFeedback>
            {isActive && children}
        </View>
    );
}
