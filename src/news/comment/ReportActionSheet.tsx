import type { Ref } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { useNewsDispatch } from '../store/configureStore';
import { reportComment } from '../store/commentActions';
import { texts } from '../texts';
import { ItemSheet, type ItemSheetHandle } from '../views/ItemSheet';
import type { CommentInfo } from './CommentInfo';

const { pornography, advertisement, violence, others, ...words } = texts.comment;

/** Each with the number that the interaction service has for it. */
const REASONS = [
  { text: pornography, type: 3 },
  { text: advertisement, type: 1 },
  { text: violence, type: 4 },
  { text: others, type: 0 },
];

export type ReportActionSheetHandle = ItemSheetHandle<CommentInfo>;

export interface ReportActionSheetProps {
  ref?: Ref<ReportActionSheetHandle>;
  bizContextId: string | undefined;
}

/** Asks why a comment is reported, and reports it. */
export function ReportActionSheet({ ref, bizContextId }: ReportActionSheetProps) {
  const dispatch = useNewsDispatch();
  const report = async ({ id }: CommentInfo, index: number) => {
    const reason = REASONS[index];
    if (!reason) return;
    try {
      const isReported = await dispatch(reportComment(id, reason.type, reason.text, bizContextId));
      if (isReported) Toast.show(words.reportSuccess);
    } catch {
      Toast.show(words.reportFail);
    }
  };
  return (
    <ItemSheet
      ref={ref}
      title={words.selectReportReason}
      options={REASONS.map(({ text }) => text)}
      onSelect={report}
    />
  );
}
