import type {ReactNode} from 'react';
import {View} from 'react-native';
import {ToggleSettingOptionRow, type ToggleSettingOptionRowProps} from '@/components/kit/menus/ToggleSettingOptionRow';
import {Collapsible} from '@/components/kit/wrappers/Collapsible';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type SettingSwitchProps = Omit<ToggleSettingOptionRowProps, 'children' | 'wrapperStyle'> & {
    /** Rows that only matter while the switch is on. They unfold below it. */
    children?: ReactNode;
};

/** A setting that is on or off, among the rows of a page. It says beneath it why a change was refused. */
export function SettingSwitch({children, ...row}: SettingSwitchProps) {
    const styles = useThemeStyles();
    return (
        <View>
            <ToggleSettingOptionRow {...row} wrapperStyle={styles.ph5} />
            {!!children && <Collapsible isOpened={row.isActive}>{children}</Collapsible>}
        </View>
    );
}
