/*
 * Draws the arrow of the month buttons from a single right-pointing icon, which the direction
 * style turns for the left one. Being disabled only dims it here; the button around it has to
 * refuse the press itself.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export function ArrowIcon({
    disabled = false,
    direction = CONST.DIRECTION.RIGHT,
}: {
    disabled?: boolean;
    direction?: typeof CONST.DIRECTION.LEFT | typeof CONST.DIRECTION.RIGHT;
}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    return (
        <View style={[styles.p1, StyleUtils.getDirectionStyle(direction), disabled && styles.buttonOpacityDisabled]}>
            <Icon fill={theme.icon} src={LedgerraIcons.ArrowRight} />
        </View>
    );
}
