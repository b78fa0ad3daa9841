/** Under which name a text for so many stands: "Title.single" or "Title.multiple". Without a count it speaks of months. */
export const countForm = (count: number | undefined) => (count === 1 ? 'single' : 'multiple');
