import {type AppearanceMode, appearanceLabelMap, appearanceModes} from '@/entities/appearance';
import {Icon, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';

export type AppearanceUpdateProps = {
  currentAppearance: AppearanceMode;
  onAppearanceUpdate: (mode: AppearanceMode) => void;
};

export const AppearanceUpdate = ({currentAppearance, onAppearanceUpdate}: AppearanceUpdateProps) => (
  <PageTemplate
    isScrollable
    backgroundVariant="additional"
    scrollViewProps={{contentContainerStyle: {padding: 12, gap: 8}}}
  >
    {appearanceModes.map(mode => (
      <Choice
        key={mode}
        label={appearanceLabelMap[mode]}
        isChosen={mode === currentAppearance}
        onPress={() => onAppearanceUpdate(mode)}
      />
    ))}
  </PageTemplate>
);

type ChoiceProps = {label: string; isChosen: boolean; onPress: () => void};

const Choice = ({label, isChosen, onPress}: ChoiceProps) => {
  const {layer} = useTheme().palette;
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        minHeight: 56,
        paddingHorizontal: 12,
        borderRadius: 12,
        backgroundColor: layer.primary,
      }}
    >
      <Typography variant="title2">{label}</Typography>
      {isChosen && <Icon name="IconCheckOff" size={24} color="accent" />}
    </TouchableOpacity>
  );
};
