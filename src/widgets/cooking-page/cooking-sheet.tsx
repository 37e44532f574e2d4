/*
 * Draws the sheet under a cooking page: a row of buttons, led by the recipe book where there is
 * one, and the settings below it.
 */
import type {ReactNode} from 'react';
import {Box} from '@/shared/ui/atoms';
import {type DeviceButtonProps, DeviceButtonRow} from '@/shared/ui/molecules';
import {BottomSheetTemplate, PageEnd} from '@/shared/ui/templates';

type CookingSheetProps = {
  isCookbookAvailable: boolean;
  onRecipesPress: () => void;
  /** Stand beside the recipe book. */
  buttons?: DeviceButtonProps[];
  /** The settings. */
  children?: ReactNode;
};

/** What an appliance offers beside cooking. */
export const CookingSheet = ({
  isCookbookAvailable,
  onRecipesPress,
  buttons = [],
  children,
}: CookingSheetProps) => {
  // The const assertion keeps the icon and variant as literal types instead of widening them to
  // string.
  const cookbook = {
    title: 'Книга рецептов',
    icon: 'IconBookOff',
    variant: 'secondary',
    onPress: onRecipesPress,
  } as const;
  const all = isCookbookAvailable ? [cookbook, ...buttons] : buttons;
  // With neither buttons nor settings the page end is drawn in place of an empty sheet. An element
  // passed as children counts as settings even if it draws nothing.
  if (all.length === 0 && !children) return <PageEnd />;
  return (
    <BottomSheetTemplate>
      <Box style={{gap: 8}}>
        {all.length > 0 && <DeviceButtonRow buttons={all} />}
        {children}
      </Box>
    </BottomSheetTemplate>
  );
};
