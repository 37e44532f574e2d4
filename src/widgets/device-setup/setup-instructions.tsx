/*
 * Lays out the steps as a page with one picture on top, the texts below and a button at the end.
 * The picture comes from the first step alone, while the texts of all steps are listed. Whether
 * there is a picture also decides which part of the page stretches to fill the height.
 */
import {useWindowDimensions} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {InstructionStep} from '@/entities/catalogue';
import {Box, FakeBackground, Icon, SvgUri, Typography} from '@/shared/ui/atoms';
import {Button, FastImgContainer} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

type SetupInstructionsProps = {
  /** The first one gives the picture. */
  steps: InstructionStep[];
  submitTitle: string;
  onSubmit: () => void;
};

/** What to do with an appliance before the app can go on. */
export const SetupInstructions = ({steps, submitTitle, onSubmit}: SetupInstructionsProps) => {
  const {background, text} = useTheme().palette;
  // Added to the bottom padding, so that the button stays clear of the system's gesture area: an
  // inset of 34 makes 58.
  const {bottom} = useSafeAreaInsets();
  // With no steps this is undefined; the optional chaining below then leaves out the picture, and
  // the button still shows.
  const [first] = steps;
  // Without a picture the text box grows instead, which gives the button's automatic top margin
  // room to push it to the bottom.
  const hasPicture = Boolean(first?.iconUrl || first?.iconName);
  return (
    <PageTemplate isScrollable backgroundVariant="primary">
      <FakeBackground color={background.additional} />
      {hasPicture && (
        <Box
          flexGrow={1}
          py={16}
          alignItems="center"
          justifyContent="center"
          backgroundColor={background.additional}
        >
          <StepPicture {...first} />
        </Box>
      )}
      <Box
        flexGrow={hasPicture ? 0 : 1}
        px={12}
        pt={24}
        pb={24 + bottom}
        backgroundColor={background.primary}
        style={{gap: 16}}
      >
        {steps.map(({id, title, description}) => (
          <Box key={id}>
            <Typography variant="h1" role="heading" mb="2px">
              {title}
            </Typography>
            <Typography variant="text2" color={text.secondary}>
              {description}
            </Typography>
          </Box>
        ))}
        <Button size="large" mt="auto" onPress={onSubmit}>
          {submitTitle}
        </Button>
      </Box>
    </PageTemplate>
  );
};

/**
 * The side is 35% of the window's height, at most 264: a height of 600 gives 210, one of 800 would
 * give 280 and is held at 264. An address wins over an icon name when a step has both.
 */
const StepPicture = ({iconUrl, iconName}: Partial<Pick<InstructionStep, 'iconUrl' | 'iconName'>>) => {
  // A small phone has room for the button, too.
  const size = Math.min(264, useWindowDimensions().height * 0.35);
  // Must come before the general case, since vector pictures go to a component of their own. The
  // match is anywhere in the address, so a query after the extension does no harm.
  if (iconUrl?.includes('.svg')) return <SvgUri uri={iconUrl} width={size} height={size} />;
  if (iconUrl) {
    return <FastImgContainer uri={iconUrl} width={size} height={size} borderRadius={size / 2} />;
  }
  return iconName && <Icon name={iconName} size={size} />;
};
