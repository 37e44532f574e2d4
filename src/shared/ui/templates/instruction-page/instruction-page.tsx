/*
 * Turns fixed content into a page component in two steps: `instructionPage` takes the values once
 * and returns a component whose props are the callbacks alone. That component hands both to
 * `InstructionPage`, which calls the hooks and does the drawing. The buttons are left to
 * `CallbackButtons`, which gets the labels and the callbacks side by side.
 */
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {PageTemplate} from '../page-template';
import {type ButtonsByCallback, CallbackButtons, type Callbacks} from '../result-page';

type InstructionPageValues<Callback extends string> = {
  /**
   * The text of a step is also its React key, so no two steps may be alike; the numbers come from
   * their order.
   */
  steps: readonly string[];
  hint?: string;
  buttons?: ButtonsByCallback<Callback>;
};

/**
 * Makes a page of numbered steps, with its buttons at the foot.
 *
 *     export const DeviceManagementAlice = instructionPage({
 *       steps: INSTRUCTION_STEPS,
 *       hint: INSTRUCTION_HINT,
 *       buttons: {onToSmartHomeAppPress: 'Перейти в Умный Дом'},
 *     });
 */
export const instructionPage =
  <Callback extends string = never>(values: InstructionPageValues<Callback>) =>
  (callbacks: Callbacks<Callback>) => <InstructionPage {...values} callbacks={callbacks} />;

const InstructionPage = ({
  steps,
  hint,
  buttons,
  callbacks,
}: InstructionPageValues<string> & {callbacks: Callbacks<string>}) => {
  const {text} = useTheme().palette;
  // Added to the 16 under the content: an inset of 34 leaves 50 below the last element.
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box flexGrow={1} px={12} pt={16} pb={bottom + 16} style={{gap: 16}}>
        {steps.map((step, index) => (
          <View key={step} style={{flexDirection: 'row'}}>
            <Typography variant="text2" width={20}>
              {index + 1}.
            </Typography>
            <Typography variant="text2" flex={1}>
              {step}
            </Typography>
          </View>
        ))}
        {hint && (
          <Typography variant="text2" color={text.secondary}>
            {hint}
          </Typography>
        )}
        {buttons && <CallbackButtons buttons={buttons} callbacks={callbacks} style={{marginTop: 'auto'}} />}
      </Box>
    </PageTemplate>
  );
};
