/*
 * Explains the gateway app in three steps and offers a button that leads to it. The steps are
 * constant data mapped to rows, and both the link and the button report to the caller, which
 * decides what to open. The content grows to fill the page, so the button's automatic top margin
 * pushes it to the bottom when the text is short.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Typography} from '@/shared/ui/atoms';
import {Button, SeparatedTextItem} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';

type GatewayInstructionProps = {onToGatewayAppPress: () => void; onOpenInstruction: () => void};

/**
 * Titles serve as row keys and must stay distinct. Being const, the array keeps icon names as
 * literals and lets the check for 'link' tell the steps apart. The first text ends in a space
 * because its link follows directly.
 */
const steps = [
  {
    icon: 'IconPowerOn',
    title: 'Настройка приложения',
    text: 'Для стабильной работы приложения CORVANE Gateway необходимо настроить Android устройство. Подробная инструкция ',
    link: 'по ссылке',
  },
  {
    icon: 'IconPersonOn',
    title: 'После авторизации',
    text: 'Вам необходимо авторизоваться в приложение CORVANE Gateway и выбрать устройства в приложении OVN CORVANE, которыми вы планируете управлять удалённо. Это можно сделать в разделе настройки – управление устройствами – через Gateway.',
  },
  {
    icon: 'IconInformationAttentionTriangle',
    title: 'Обратите внимание',
    text: 'Android устройство с установленным приложением CORVANE Gateway должно быть в радиусе действия Bluetooth с умной техникой CORVANE.',
  },
] as const;

/**
 * Each row gets the link handler, but only the first step has link text to press. Separators stand
 * between rows: with three steps, indexes 0 and 1 have one and index 2 does not.
 */
export const GatewayInstruction = ({onToGatewayAppPress, onOpenInstruction}: GatewayInstructionProps) => {
  // Added to the bottom padding, so an inset of 34 gives 18 + 34 = 52.
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Box flexGrow={1} px={12} pt={16} pb={18 + bottom} style={{gap: 16}}>
        <Typography variant="h1">О приложении</Typography>
        <Typography variant="text2">
          Приложение Gateway нужно для управления устройствами через интернет, используя ваш смартфон как хаб
        </Typography>
        <Box>
          {steps.map(({icon, title, text, ...step}, index) => (
            <SeparatedTextItem
              key={title}
              variant="bold"
              title={title}
              subCaption={text}
              subCaptionLink={'link' in step ? step.link : undefined}
              onSubCaptionLinkPress={onOpenInstruction}
              startIcon={{name: icon, size: 24, color: 'accent'}}
              iconBgColor="primary"
              isSeparatorVisible={index < steps.length - 1}
            />
          ))}
        </Box>
        <Box mt="auto">
          <Button size="large" onPress={onToGatewayAppPress}>
            Перейти в Gateway
          </Button>
        </Box>
      </Box>
    </PageTemplate>
  );
};
