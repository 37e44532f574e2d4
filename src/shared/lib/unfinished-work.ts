let works = 0;

/** Begins something that would be lost if the app began anew meanwhile. The answer ends it. */
export const beginWork = () => {
  works += 1;
  return () => {
    works -= 1;
  };
};

export const hasUnfinishedWork = () => works > 0;
