import {useEffect, useState} from 'react';

/** The seconds left of those given. New ones count at once, and from the moment they are given. */
export const useCountdown = (seconds: number) => {
  const [given, setGiven] = useState(seconds);
  const [passed, setPassed] = useState(0);
  if (given !== seconds) {
    setGiven(seconds);
    setPassed(0);
  }
  useEffect(() => {
    if (seconds <= 0) return;
    const start = Date.now();
    const ticker = setInterval(() => {
      const now = Math.round((Date.now() - start) / 1000);
      setPassed(now);
      if (now >= seconds) clearInterval(ticker);
    }, 1000);
    return () => clearInterval(ticker);
  }, [seconds]);
  return Math.max(0, seconds - passed);
};
