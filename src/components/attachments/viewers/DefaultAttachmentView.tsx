/*
 * Draws a centred column of icon, name, optional reason and whatever the caller puts inside, such
 * as a button. It keeps no state; the caller decides why the file is not shown.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

/**
 * The icon prop takes its type from this list and the hook loads the same list, so a new icon has
 * to be added here.
 */
const ICONS = ['Document', 'OfflineCloud', 'ReceiptSlash'] as const;
const SIDE = StyleVariables.iconSizeSuperLarge;

/**
 * Without a reason, or with an empty one, no alert is rendered.
 */
type DefaultAttachmentViewProps = {name: string; icon?: (typeof ICONS)[number]; reason?: string; children?: ReactNode};

/** Stands for a file that is not shown: its name, why, and what can be done. */
export function DefaultAttachmentView({name, icon = 'Document', reason, children}: DefaultAttachmentViewProps) {
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    return (
        <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap4, styles.ph15]}>
            <Icon src={icons[icon]} width={SIDE} height={SIDE} />
            <Text style={[styles.textStrong, styles.textAlignCenter, styles.mw100]}>{name}</Text>
            {!!reason && (
                <Text role="alert" style={[styles.textSupporting, styles.textAlignCenter]}>
                    {reason}
                </Text>
            )}
            {children}
        </View>
    );
}
