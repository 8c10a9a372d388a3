/*
 * Checks that nested comments become one flat list, parents before their children.
 */
import { flatArr } from './threads';

test('a thread is read question, reply, replies to the reply', () => {
  type Comment = { id: number; child?: Comment[] | null };
  const thread: Comment[] = [
    {
      id: 1,
      child: [
        { id: 2, child: [{ id: 3 }] },
        { id: 4, child: null },
      ],
    },
    { id: 5 },
  ];
  expect(flatArr(thread, 'child').map(({ id }) => id)).toEqual([1, 2, 3, 4, 5]);
  // The type is given because null offers nothing to infer it from.
  expect(flatArr<Comment>(null, 'child')).toEqual([]);
});
