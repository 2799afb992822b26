import {type ReactNode, useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {addTrailingForwardSlash} from '@/common/url';
import type {QRShareProps} from '@/components/attachments/qr/QRShare';
import {QRShareWithDownload, type QRShareWithDownloadHandle} from '@/components/attachments/qr/QRShareWithDownload';
import {ContextMenuItem} from '@/components/kit/menus/ContextMenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {PanelPage} from '@/pages/frames/PanelPage';
import {Clipboard} from '@/platform/clipboard';
import {LedgerraIcons} from '@/styles';

const ICONS = ['Download'] as const;

type CodePageProps = Omit<QRShareProps, 'url'> & {
    /** What the code leads to, without a slash at its front. */
    path: string;
    isAllowed?: boolean;
    goBack: () => void;
    /** What happens to those who follow the link, above the code. */
    children?: ReactNode;
    /** Further rows below those for the code. */
    rows?: ReactNode;
    testID?: string;
};

/** A code and its link, to be shown, copied or saved. */
export function CodePage({path, isAllowed, goBack, children, rows, testID = 'ShareCodePage', ...card}: CodePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {environmentURL} = useEnvironment();
    const code = useRef<QRShareWithDownloadHandle>(null);
    const url = `${addTrailingForwardSlash(environmentURL)}${path}`;
    const title = translate('qrCodes.shareCode');
    const row = {isAnonymousAction: true, wrapperStyle: styles.ph5};
    return (
        <PanelPage testID={testID} title={title} isAllowed={isAllowed} onBackButtonPress={goBack}>
            <ScrollView contentContainerStyle={styles.pb5}>
                {!!children && <View style={styles.ph5}>{children}</View>}
                <View style={[styles.ph5, styles.pt3, styles.pb5]}>
                    <QRShareWithDownload ref={code} url={url} {...card} />
                </View>
                <View role={CONST.ROLE.MENU} aria-label={title}>
                    <ContextMenuItem
                        {...row}
                        icon={LedgerraIcons.Copy}
                        text={translate('qrCodes.copy')}
                        successIcon={LedgerraIcons.Checkmark}
                        successText={translate('common.copied')}
                        onPress={() => Clipboard.setString(url)}
                    />
                    <ContextMenuItem {...row} icon={icons.Download} text={translate('common.download')} onPress={() => code.current?.download()} />
                    {rows}
                </View>
            </ScrollView>
        </PanelPage>
    );
}
