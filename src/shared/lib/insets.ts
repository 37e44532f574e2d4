/** The same inset on all sides, as touch areas are widened. */
export const getInsets = (size: number) => ({top: size, right: size, bottom: size, left: size});
