import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { navigate, push } from '~/navigation/navigate';
import { type RectifyReply, RectifyReplyModal } from '~/screens/SiteCircle/shared/RectifyReplyModal';
import type { CircleMoment, MomentComment, MomentPerson, MomentRemark } from '~/services/SiteCircle/siteCircle';
import type { RootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import { CommentInput } from './CommentInput';
import { handleOperator, type Operator } from './operators';

/** A moment, or what somebody has said about one. */
type Target = CircleMoment | MomentComment | MomentRemark;

interface Sheet {
  kind: 'comment' | 'remark' | 'edit';
  target: Target;
}

const momentIdOf = (target: Target) => ('momentId' in target ? target.momentId : undefined);

/** What the cards of moments can do; the same functions for as long as the provider stands. */
function createActions(
  { circleStore, commonStore }: RootStore,
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>,
  open: (sheet: Sheet) => void,
) {
  const onDeleteComment = (comment: MomentComment) => circleStore.deleteComment(comment);
  return {
    onComment: (target: CircleMoment | MomentComment) => open({ kind: 'comment', target }),
    onRemark: (target: CircleMoment | MomentRemark) => open({ kind: 'remark', target }),
    onEdit: (target: MomentRemark) => open({ kind: 'edit', target }),
    onOperator: handleOperator(circleStore, navigation) as (moment: CircleMoment, operator: Operator) => Promise<void>,
    onPerson: ({ userId, username }: MomentPerson) => {
      if (userId) push('CirclePerson', { userId, username: username ?? undefined });
    },
    onShare: ({ id, content }: CircleMoment) => {
      const { type, recorderName, rectifierName, content: desc } = content ?? {};
      const what = type === 1 ? `指派${rectifierName ?? ''}整改的问题` : '发布的内容';
      commonStore.share({
        title: `${recorderName ?? ''}${what}`,
        link: `/siteCircleDetails.html?id=${id}`,
        desc: desc ?? '',
      });
    },
    onRectify: ({ id }: { id?: string | null }) => {
      if (id) navigate('RectifyDetails', { id });
    },
    onFavor: (moment: CircleMoment) => circleStore.favorCircle(moment),
    onDelete: onDeleteComment,
    onDeleteComment,
    onDeleteRemark: (remark: MomentRemark) => circleStore.deleteRemarkMoment(remark),
  };
}

export const CircleContext = createContext<ReturnType<typeof createActions> | undefined>(undefined);
CircleContext.displayName = 'CircleContentContainer';

export function useCircleActions() {
  const actions = useContext(CircleContext);
  if (!actions) throw new Error('Cards of moments stand in a CircleContextProvider');
  return actions;
}

interface CircleContextProviderProps {
  navigation: Pick<NavigationProp<ParamListBase>, 'addListener'>;
  children: ReactNode;
}

/** Stands around the cards of a screen, with the sheets that they open. */
export function CircleContextProvider({ navigation, children }: CircleContextProviderProps) {
  const root = useStores();
  // Each target has a sheet of its own: what was typed for one waits there, and never goes out under another.
  const [sheets, setSheets] = useState<readonly Sheet[]>([]);
  const [open, setOpen] = useState<string>();
  const [actions] = useState(() =>
    createActions(root, navigation, (sheet) => {
      setSheets((others) => [...others.filter((one) => keyOf(one) !== keyOf(sheet)), sheet]);
      setOpen(keyOf(sheet));
    }),
  );
  const close = () => setOpen(undefined);
  const [unsent] = useState(() => new Set<string>());
  useLeaveGuard(() => unsent.size > 0 && confirmLoss(), { mayHoldWork: () => unsent.size > 0 });

  return (
    <CircleContext value={actions}>
      {children}
      {sheets.map((sheet) => (
        <TargetSheet
          key={keyOf(sheet)}
          {...sheet}
          visible={keyOf(sheet) === open}
          onClose={close}
          onWork={(isUnsent) => (isUnsent ? unsent.add(keyOf(sheet)) : unsent.delete(keyOf(sheet)))}
        />
      ))}
    </CircleContext>
  );
}

const keyOf = ({ kind, target }: Sheet) => `${kind}-${target.id}`;

interface TargetSheetProps extends Sheet {
  visible: boolean;
  onClose: () => void;
  /** Whether the sheet now holds something that wasn't sent. */
  onWork: (isUnsent: boolean) => void;
}

function TargetSheet({ kind, target, visible, onClose, onWork }: TargetSheetProps) {
  const { circleStore } = useStores();
  const momentId = momentIdOf(target);

  if (kind === 'comment') {
    const send = async ({ content }: { content: string }) => {
      await circleStore.commentMoment(
        momentId ? { momentId, commentId: target.id, content } : { momentId: target.id, content },
      );
      onWork(false);
      onClose();
    };
    const name = (target as MomentComment).memberInfo?.username;
    const placeholder = momentId ? `回复${name ?? ''}:` : '评论...';
    return (
      <CommentInput
        visible={visible}
        placeholder={placeholder}
        onCancel={onClose}
        onEdit={(content) => onWork(Boolean(content.trim()))}
        onConfirm={send}
      />
    );
  }
  const send = async (reply: RectifyReply) => {
    const remark = momentId ? { momentId, id: target.id, ...reply } : { momentId: target.id, ...reply };
    await (kind === 'edit' ? circleStore.updateRemarkMoment(remark) : circleStore.remarkMoment(remark));
    onWork(false);
    onClose();
  };
  return (
    <RectifyReplyModal
      visible={visible}
      defaultValue={kind === 'edit' ? (target as MomentRemark) : undefined}
      onCancel={onClose}
      onEdit={() => onWork(true)}
      onConfirm={send}
    />
  );
}
