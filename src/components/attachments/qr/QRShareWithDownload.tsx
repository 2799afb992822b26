/*
 * Wraps the share card in a view that can be captured, and gives the owner a `download` method
 * through the ref. A call captures the view as it is drawn at that moment and hands the picture's
 * address to the file download.
 */
import {type ComponentRef, type Ref, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from '@/hooks/store/useNetwork';
import {fileDownload, showGeneralErrorAlert} from '@/libs/services/fileDownload';
import {captureView} from '@/platform/viewCapture';
import {QRShare, type QRShareProps} from './QRShare';

/**
 * `download` returns undefined when the view is not mounted.
 */
export type QRShareWithDownloadHandle = {download: () => Promise<void> | undefined};

export const getQrCodeDownloadFileName = (name: string): string => `${name}-ShareCode.png`;

/** The card, which can be saved as a picture. Offline it has no logo, which might have to be fetched. */
export function QRShareWithDownload({ref, ...card}: QRShareProps & {ref?: Ref<QRShareWithDownloadHandle>}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const area = useRef<ComponentRef<typeof View>>(null);
    const {title} = card;

    useImperativeHandle(ref, () => {
        // An empty title also falls back, which gives "QRCode-ShareCode.png".
        const save = (uri: string) => fileDownload(translate, uri, getQrCodeDownloadFileName(title || 'QRCode'), translate('fileDownload.success.qrMessage'));
        return {download: () => (area.current ? captureView(area.current).then(save, () => showGeneralErrorAlert(translate)) : undefined)};
    }, [title, translate]);

    // `collapsable={false}` keeps Android from flattening the wrapper away, which would leave no
    // native view to capture.
    return (
        <View ref={area} collapsable={false}>
            <QRShare {...card} logo={isOffline ? undefined : card.logo} />
        </View>
    );
}
