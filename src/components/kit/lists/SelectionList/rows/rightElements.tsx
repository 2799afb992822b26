import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

const LABEL_WIDTH = 60;

type MemberRightIconProps = {role?: string; owner?: string; login?: string};

/** The name of what a member is in a workspace, unless they are a plain member. */
export function getMemberRoleKey({role, owner, login}: MemberRightIconProps) {
    if (owner && owner === login) {
        return 'common.owner';
    }
    if (role === CONST.POLICY.ROLE.ADMIN) {
        return 'common.admin';
    }
    return role === CONST.POLICY.ROLE.AUDITOR ? 'common.auditor' : undefined;
}

export function MemberRightIcon(props: MemberRightIconProps) {
    const {translate} = useLocalize();
    const key = getMemberRoleKey(props);
    return key ? <Badge text={translate(key)} /> : null;
}

/** A short text at the right end of a row, and an arrow where the row leads somewhere. */
export function ListItemRightCaretWithLabel({labelText, shouldShowCaret = false}: {labelText?: string; shouldShowCaret?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter]}>
            <View style={{minWidth: LABEL_WIDTH}}>{!!labelText && <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{labelText}</Text>}</View>
            {shouldShowCaret && (
                <View style={styles.pl2}>
                    <Icon small src={LedgerraIcons.ArrowRight} fill={theme.icon} />
                </View>
            )}
        </View>
    );
}
