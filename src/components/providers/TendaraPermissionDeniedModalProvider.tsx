import type {ReactNode} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearTendaraPermissionDenied} from '@/libs/actions/App';

/** Tells a support agent that the server refused something in the customer's name. The network layer puts the command into the store. */
export function TendaraPermissionDeniedModalProvider({children}: {children: ReactNode}) {
    const {translate} = useLocalize();
    const [refusal] = useKorund(KORUNDKEYS.TENDARA_PERMISSION_DENIED);

    return (
        <>
            {children}
            <ConfirmModal
                isVisible={!!refusal}
                title={translate('tendaraNoAccess.title')}
                prompt={translate('tendaraNoAccess.descriptionWithCommand', {command: refusal?.command ?? ''})}
                confirmText={translate('common.buttonConfirm')}
                shouldShowCancelButton={false}
                onConfirm={clearTendaraPermissionDenied}
                onCancel={clearTendaraPermissionDenied}
            />
        </>
    );
}
