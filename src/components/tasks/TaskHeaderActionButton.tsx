/*
 * Offers a button that completes an open task or reopens a completed one, and renders nothing
 * while the user may not do either. State, permission and press handler come from
 * useTaskCompletion.
 */
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import type {Report} from '@/types';
import {useTaskCompletion} from './useTaskCompletion';

export function TaskHeaderActionButton({report}: {report: Report}) {
    const {translate} = useLocalize();
    const {isCompleted, canToggle, toggle} = useTaskCompletion(report);
    // Pressed twice, it would open the task again.
    useSceneChange(isCompleted);
    // The success look goes with completing; reopening gets the ordinary button.
    return canToggle ? (
        <Button success={!isCompleted} text={translate(isCompleted ? 'task.markAsIncomplete' : 'task.markAsComplete')} onPress={toggle} />
    ) : null;
}
