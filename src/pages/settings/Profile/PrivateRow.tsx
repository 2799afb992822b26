import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FieldMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';

type PrivateRowProps = FieldMarks & {description: string; title?: string; route: string};

/** A detail that only the owner of the account sees. Whoever acts for them is told so. */
export function PrivateRow({route, ...row}: PrivateRowProps) {
    const styles = useThemeStyles();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = useDelegateAccess();
    return isDelegateAccessRestricted ? (
        <MenuItemWithTopDescription
            description={row.description}
            wrapperStyle={styles.sectionMenuItemTopDescription}
            shouldShowRightIcon
            onPress={showDelegateNoAccessModal}
        />
    ) : (
        <SettingRow {...row} route={route} wrapperStyle={styles.sectionMenuItemTopDescription} />
    );
}
