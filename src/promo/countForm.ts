/** Under which name a text for so many stands: "Title.single" or "Title.multiple". */
export const countForm = (count: number) => (count === 1 ? 'single' : 'multiple');
