/*
 * Asks the user to continue before the system's location request, and reports one boolean.
 * Continuing, refusing and cancelling all end in `close`, which hides the modal; `onAnswer`
 * follows from `onModalHide`.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {requestLocationPermission} from '@/platform/location';

const ILLUSTRATIONS = ['ReceiptLocationMarker'] as const;
const SIDE = 88;

/** Says why the place is wanted before the system asks. It answers once it has gone: a page that is opened sooner leaves with it. */
export function LocationPermissionModal({onAnswer}: {onAnswer: (isGranted: boolean) => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    // Only drives the loading state of the confirm button, and is not reset, as the modal closes
    // once an answer is in.
    const [isAsking, setIsAsking] = useState(false);
    // Undefined means that nothing is decided yet, and is also what keeps the modal visible.
    const [isGranted, setIsGranted] = useState<boolean>();
    // The first answer stands. If the user cancels and the system grants access afterwards,
    // `earlier` is already false and stays so.
    const close = (answer: boolean) => setIsGranted((earlier) => earlier ?? answer);

    // The system's question may never be answered, so this one can still be cancelled.
    const ask = () => {
        setIsAsking(true);
        // Any result other than 'granted' counts as a refusal, and so does a rejected request.
        requestLocationPermission().then(
            (permission) => close(permission === 'granted'),
            () => close(false),
        );
    };

    return (
        <ConfirmModal
            isVisible={isGranted === undefined}
            title={translate('receipt.locationAccessTitle')}
            prompt={
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                    <Icon src={illustrations.ReceiptLocationMarker} width={SIDE} height={SIDE} />
                    <Text style={[styles.textSupporting, styles.flex1]}>{translate('receipt.locationAccessMessage')}</Text>
                </View>
            }
            confirmText={translate('common.continue')}
            cancelText={translate('receipt.notNow')}
            isConfirmLoading={isAsking}
            onConfirm={ask}
            onCancel={() => close(false)}
            onModalHide={() => onAnswer(!!isGranted)}
        />
    );
}
