/*
 * Checks how pages of questions and the user's own comments are merged into one list. Each row of
 * the table calls `firstComments`, `moreComments` or `withOwnComment`, and `short` turns the
 * result into a text and the next offset, which are compared with the expected pair.
 */
import type { CommentRecord } from '~/base/records/comment';
import { firstComments, moreComments, withOwnComment, type Comments } from './comments';

const comment = (id: number, author: number, type: string, child_comments: CommentRecord[] = []) =>
  ({ id, type, author: { id: author }, child_comments }) as CommentRecord;
/** Every question has another author: user 10 asked question 1. */
const question = (id: number, ...replies: number[]) =>
  comment(id, id * 10, 'Question', replies.map(reply(id * 10)));
/**
 * The author comes first, so that `question` can give all replies in a thread to the member who
 * asked: `question(2, 8)` has reply 8 by user 20.
 */
const reply = (author: number) => (id: number) => comment(id, author, 'App\\Entity\\Comment');
const held = (next: number | null, ...ids: number[]): Comments => ({
  items: ids.map((id) => question(id)),
  next,
});

/** "1 2(8,9)" are two questions, the second with two replies. */
const short = ({ items, next }: Comments) => [
  items
    .map(
      ({ id, child_comments: replies }) => id + (replies.length ? `(${replies.map((one) => one.id)})` : ''),
    )
    .join(' '),
  next,
];

// In the whole page, question 2 is on both pages but is listed once, and the offset grows by the
// page size, from 2 to 4. In the last row, reply 9 and question 3 are both by user 30, so the lone
// reply gives way to its thread.
test.each<[string, Comments, string, number | null | undefined]>([
  ['a first page', firstComments([question(1), question(2)]), '1 2', 2],
  ['no questions at all', firstComments([]), '', 0],
  ['a whole page', moreComments(held(2, 1, 2), [question(2), question(3)], 2), '1 2 3', 4],
  ['the last page', moreComments(held(2, 1, 2), [question(3)], 2), '1 2 3', null],
  ['a page without a first one', moreComments(undefined, [question(1), question(2)], 2), '1 2', 2],
  ['a new question', withOwnComment(held(2, 1, 2), question(3)), '3 1 2', 3],
  ['a question after the last page', withOwnComment(held(null, 1), question(3)), '3 1', null],
  ['the first question', withOwnComment(undefined, question(1)), '1', undefined],
  [
    'a reply in a thread',
    withOwnComment({ items: [question(1), question(2, 8)], next: 2 }, reply(20)(9)),
    '2(8,9) 1',
    2,
  ],
  ['a reply to a thread that is not loaded', withOwnComment(held(2, 1, 2), reply(30)(9)), '9 1 2', 2],
  [
    'the thread of that reply',
    moreComments({ items: [reply(30)(9), question(1)], next: 1 }, [question(3, 8, 9)], 1),
    '1 3(8,9)',
    2,
  ],
])('%s', (_, comments, items, next) => {
  expect(short(comments)).toEqual([items, next]);
});
