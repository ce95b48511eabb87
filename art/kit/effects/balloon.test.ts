/*
 * Checks breakLines on Chinese sentences: a short one stays whole, a newline splits, a longer one
 * breaks near its middle.
 */
import { expect, test } from 'vitest';
import { breakLines } from './balloon';

test.each([
  ['有人。', 8, ['有人。']],
  ['打一局。\n输的人站起来。', 8, ['打一局。', '输的人站起来。']],
  ['今夜雷暴，请勿靠近裂缝。', 8, ['今夜雷暴，', '请勿靠近裂缝。']],
  ['花瓶里还有水吗？', 5, ['花瓶里', '还有水吗？']],
])('%s is broken where one would breathe', (text, most, lines) => {
  expect(breakLines(text, most)).toEqual(lines);
});
