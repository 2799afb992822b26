import type {ReactNode} from 'react';
import {KeyboardAvoidingView, View} from 'react-native';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type SearchRouterLayoutProps = {input: ReactNode; onClose: () => void; children: ReactNode};

export function SearchRouterLayout({input, onClose, children}: SearchRouterLayoutProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    return (
        <KeyboardAvoidingView behavior="padding" enabled={isSmallScreenWidth} style={isSmallScreenWidth ? styles.flex1 : styles.flexShrink1}>
            {isSmallScreenWidth && <HeaderWithBackButton title={translate('common.search')} onBackButtonPress={onClose} />}
            <View style={isSmallScreenWidth ? [styles.ph5, styles.pb2] : styles.p2}>{input}</View>
            {children}
        </KeyboardAvoidingView>
    );
}
