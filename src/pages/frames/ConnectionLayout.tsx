import {Text} from '@/components/kit/basics/Text';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {PanelPage, type PanelPageProps} from './PanelPage';

type ConnectionLayoutProps = PanelPageProps & {
    /** What the settings are about, above them. */
    text?: string;
};

/** A page of settings, each a `SettingRow` or a `SettingSwitch`. */
export function ConnectionLayout({text, children, ...page}: ConnectionLayoutProps) {
    const styles = useThemeStyles();
    return (
        <PanelPage {...page}>
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb5}>
                {!!text && <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{text}</Text>}
                {children}
            </ScrollView>
        </PanelPage>
    );
}
