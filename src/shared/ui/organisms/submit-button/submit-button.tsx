import {type ReactNode, useLayoutEffect, useRef} from 'react';
import {Typography} from '../../atoms';
import {HeaderItem} from '../../molecules';
import {useTheme} from '../../theme';
import {isExtraSmallDisplay} from '../display-size';

type SubmitButtonProps = {
  title: string;
  submitHandle: () => void;
  /** Puts the button into the screen's header. */
  setButton: (button: ReactNode) => void;
  isDisabled?: boolean;
  isLoading?: boolean;
};

/** Lets a page put its confirming action into its screen's header; draws nothing in its own place. */
export const SubmitButton = ({title, submitHandle, setButton, isDisabled, isLoading}: SubmitButtonProps) => {
  // The header is set anew only when it looks different: setting it may draw the page again.
  const latest = useRef(submitHandle);
  latest.current = submitHandle;
  useLayoutEffect(() => {
    setButton(
      <HeaderItem
        aria-label={title}
        isLoading={isLoading}
        isDisabled={isDisabled || isLoading}
        onPress={() => latest.current()}
      >
        <Title isDisabled={isDisabled}>{title}</Title>
      </HeaderItem>,
    );
  }, [title, setButton, isDisabled, isLoading]);
  useLayoutEffect(() => () => setButton(null), [setButton]);
  return null;
};

const Title = ({isDisabled, children}: {isDisabled?: boolean; children: string}) => {
  const {text} = useTheme().palette;
  return (
    <Typography
      variant={isExtraSmallDisplay ? 'captionTab' : 'button1'}
      color={isDisabled ? text.disable : text.link}
    >
      {children}
    </Typography>
  );
};
