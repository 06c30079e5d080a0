import { getGroupList, getGroupListFailed, getGroupListSuccess, groupReducer } from './groups';

test("a territory's groups are gone when those of the other one fail, and stay when their own do", () => {
  const groups = { result: { groups: ['west'] }, entities: { groups: { west: { id: 'west' } } } };
  const held = [getGroupList({ tags_nin: 'otv' }), getGroupListSuccess(groups, true)].reduce(
    groupReducer,
    undefined,
  );
  const listAfter = (query: { tags?: string }) =>
    [getGroupList(query), getGroupListFailed('no network')].reduce(groupReducer, held)?.list;
  expect([listAfter({ tags: 'otv' }), listAfter({})]).toEqual([[], ['west']]);
});
