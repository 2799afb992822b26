import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {MessageText} from '@/components/MessageText';
import {PressableWithFeedback} from '@/components/Pressable';
import {Text} from '@/components/Text';
import {useKeyboardState} from '@/hooks/useKeyboardState';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearSignInData} from '@/libs/actions/Session';
import {softKeyboard} from '@/platform/softKeyboard';

/** Shown in place of a code form when mail to the login comes back. */
export function EmailDeliveryFailurePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isKeyboardShown} = useKeyboardState();
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);
    const login = Str.removeSMSDomain(credentials?.login ?? '');

    useEffect(() => {
        if (isKeyboardShown) {
            softKeyboard.dismiss();
        }
    }, [isKeyboardShown]);

    return (
        <View style={styles.gap4}>
            <Text>{translate('emailDeliveryFailurePage.ourEmailProvider', {login})}</Text>
            <MessageText isHTML message={translate('emailDeliveryFailurePage.confirmThat', login)} />
            <MessageText isHTML message={translate('emailDeliveryFailurePage.ensureYourEmailClient')} />
            <MessageText isHTML message={translate('emailDeliveryFailurePage.onceTheAbove')} />
            <PressableWithFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.back')}
                hoverDimmingValue={1}
                pressDimmingValue={0.2}
                style={styles.alignSelfStart}
                onPress={clearSignInData}
            >
                <Text style={styles.link}>{translate('common.back')}</Text>
            </PressableWithFeedback>
        </View>
    );
}
