/*
 * Shows stored unsent texts one chat at a time, in a dialog that can copy or discard them. An
 * answer only hides the dialog. Once it is hidden, the entry is removed from the store, and the
 * outer component renders the next one. So the store serves as the queue.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {forgetUnsentWords} from '@/libs/actions/Report';
import {Clipboard} from '@/platform/clipboard';

function WordsOfOneChat({reportID, chatName, text}: {reportID: string; chatName: string; text: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(true);

    return (
        <ConfirmModal
            isVisible={isVisible}
            title={translate('composer.unsentWords.title', {chatName})}
            prompt={
                <View style={styles.gap3}>
                    <Text style={styles.textSupporting}>{translate('composer.unsentWords.prompt')}</Text>
                    <Text selectable style={[styles.border, styles.p3]}>
                        {text}
                    </Text>
                </View>
            }
            confirmText={translate('composer.unsentWords.copy')}
            cancelText={translate('composer.unsentWords.discard')}
            onConfirm={() => {
                Clipboard.setString(text);
                setIsVisible(false);
            }}
            onCancel={() => setIsVisible(false)}
            // A press beside it must not cost anybody their text.
            onBackdropPress={() => {}}
            onModalHide={() => forgetUnsentWords(reportID)}
        />
    );
}

/** Gives back what somebody had written in a chat that was closed to them before it could be sent. */
export function UnsentWordsModal() {
    const [words = {}] = useKorundWithSnapshot(KORUNDKEYS.UNSENT_WORDS);
    // With texts for chats 12 and 15, chat 12 comes first, and 15 follows once 12 is forgotten.
    // The report ID as key gives 15 a fresh component whose isVisible starts at true. Without it
    // the state would stay false and the second dialog hidden.
    const [next] = Object.entries(words);
    return next ? <WordsOfOneChat key={next[0]} reportID={next[0]} {...next[1]} /> : null;
}
