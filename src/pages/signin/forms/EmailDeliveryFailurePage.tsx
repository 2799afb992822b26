/*
 * Explains that mail to the login cannot be delivered and what to do about it. It sends no request
 * of its own: the one way on is the back button, which clears the stored sign-in data so that the
 * page chooses a form again.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {MessageText} from '@/components/kit/basics/MessageText';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useKeyboardState} from '@/hooks/layout/useKeyboardState';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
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
    // The domain that marks a phone number login is taken off before the login is put into the
    // texts. A missing login becomes an empty string.
    const login = Str.removeSMSDomain(credentials?.login ?? '');

    // There is nothing to type here, so a keyboard left open by the previous form would just cover
    // the text. It is closed again if it appears later.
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
