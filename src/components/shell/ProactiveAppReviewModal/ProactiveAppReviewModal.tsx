/*
 * Draws the dialog that asks what somebody thinks of the app: a picture, a title with a short
 * description, and three buttons below. It holds no state of its own. The parent decides through
 * isVisible whether the dialog is there, and a press does no more than call the matching callback,
 * so the dialog stays until the parent changes that prop. Small screens get it docked at the
 * bottom, others as a confirm dialog.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {Modal} from '@/components/kit/overlays/Modal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * Kept outside the component so that every render hands the hook the same array. The const
 * assertion keeps the literal name in the type.
 */
const PICTURES = ['ChatBubbles'] as const;
const PICTURE_SIZE = 120;

type ProactiveAppReviewModalProps = {
    isVisible: boolean;
    onPositive: () => void;
    onNegative: () => void;
    /**
     * Runs for the third button and also as the modal's onClose, so dismissing the dialog without
     * an answer counts as a skip.
     */
    onSkip: () => void;
    /**
     * Handed to the modal as it is, for work that has to wait until the dialog is gone.
     */
    onModalHide?: () => void;
};

export function ProactiveAppReviewModal({isVisible, onPositive, onNegative, onSkip, onModalHide}: ProactiveAppReviewModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);

    return (
        <Modal
            isVisible={isVisible}
            type={isSmallScreenWidth ? CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED : CONST.MODAL.MODAL_TYPE.CONFIRM}
            role="dialog"
            accessibilityLabel={translate('appReviewModal.title')}
            onClose={onSkip}
            onModalHide={onModalHide}
        >
            <View style={[styles.p5, styles.gap5]}>
                <View style={styles.alignItemsCenter}>
                    <Icon src={illustrations.ChatBubbles} width={PICTURE_SIZE} height={PICTURE_SIZE} />
                </View>
                <View style={[styles.gap2, styles.alignItemsCenter]}>
                    <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadline, styles.textAlignCenter]}>
                        {translate('appReviewModal.title')}
                    </Text>
                    <Text style={[styles.textSupporting, styles.textAlignCenter]}>{translate('appReviewModal.description')}</Text>
                </View>
                <View style={styles.gap3}>
                    <Button success large text={translate('appReviewModal.positive')} onPress={onPositive} />
                    <Button large text={translate('appReviewModal.negative')} onPress={onNegative} />
                    <Button large link text={translate('appReviewModal.skip')} onPress={onSkip} />
                </View>
            </View>
        </Modal>
    );
}
