/*
 * Renders a comment thread recursively: `Comment` draws one comment and, if it has replies,
 * `Answers`, which loads them on demand and draws each as a `Comment` again. The recursion ends at
 * comments whose `amountComments` is 0. Each level keeps its own expanded state and runs its own
 * query.
 */
import { useQuery } from '@tanstack/react-query';
import { memo, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { pluralize } from '@/ui/text/pluralize';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getPostCommentsQueryOptions } from '../postQueries';
import { CommentContent, type CommentContentProps } from './CommentContent';
import { SentCommentContext, ThreadEnd } from './sentComment';
import { ToggleAnswersAccordion } from './ToggleAnswersAccordion';

/**
 * The style is left out because `Comment` chooses it, depending on whether the comment is a root
 * or a reply.
 */
type CommentProps = Omit<CommentContentProps, 'containerStyle'>;

/** A comment with its replies, nested to any depth. */
export const Comment = memo(function Comment(props: CommentProps) {
  const { secondary300BC } = useThemedStyles();
  // Only a root draws the dividing line, so a thread of any depth has a single one at its top.
  const isRoot = !props.parentComment;
  return (
    <View style={isRoot && [styles.thread, secondary300BC]}>
      <CommentContent {...props} containerStyle={isRoot ? styles.root : styles.answer} />
      {props.currentComment.amountComments > 0 && <Answers {...props} />}
    </View>
  );
});

/**
 * `shared` still contains the `parentComment` of this comment. The props set after the spread
 * replace it, so that each reply gets the comment it answers as its parent.
 */
function Answers({ currentComment, ...shared }: CommentProps) {
  const { community, formatString } = useLocale().translations;
  const { hideAnswers, viewAnswer, viewAnswerForm } = community.comments;
  const [isExpanded, setIsExpanded] = useState(false);
  // Compares with the direct parent only, so a new reply does not by itself expand the levels
  // above.
  const isAnswered = useContext(SentCommentContext)?.parentId === currentComment.id;
  // Expands the replies when the user has just sent one, so that it is visible.
  if (isAnswered && !isExpanded) setIsExpanded(true);
  // Nothing is requested until the user expands this level. `enabled` stands after the spread so
  // that it overrides a value from the shared options.
  const answers = useQuery({
    ...getPostCommentsQueryOptions(shared.postId, currentComment.id),
    enabled: isExpanded,
  });

  return (
    <ToggleAnswersAccordion
      label={
        isExpanded
          ? hideAnswers
          : formatString(viewAnswer, pluralize(currentComment.amountComments, viewAnswerForm, true))
      }
      isExpanded={isExpanded}
      isLoading={isExpanded && answers.isLoading}
      onToggle={() => setIsExpanded(!isExpanded)}
    >
      <QueryView isCompact query={answers} loading={null}>
        {(list) => (
          <>
            {list.map((answer) => (
              <Comment key={answer.id} {...shared} currentComment={answer} parentComment={currentComment} />
            ))}
            <ThreadEnd parentId={currentComment.id} />
          </>
        )}
      </QueryView>
    </ToggleAnswersAccordion>
  );
}

const styles = StyleSheet.create({
  thread: { borderTopWidth: 1 },
  root: { paddingVertical: 10 },
  answer: { paddingBottom: 10 },
});
