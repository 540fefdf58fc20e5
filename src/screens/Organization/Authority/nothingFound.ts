import picture from '~/assets/empty/pic_default_search.png';

/** What the search screen shows where no post or person matches. */
export const nothingFound = {
  emptyCode: undefined,
  emptySource: picture,
  emptyImgStyle: { width: 165, height: 165 },
  emptyTitle: '无结果\n尝试搜索其他词试试',
};
