import {Header, HeaderShownContext} from '@react-navigation/elements';
import {type ReactNode, useContext} from 'react';
import {useMove} from '@/shared/routes';
import {Box} from '@/shared/ui/atoms';
import {StubTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {BackItem} from './header-items';

type Props = {title: string; subtitle?: string; children?: ReactNode};

/** Stands where a screen can't be drawn. For one that would have had a header of its own, it brings one too. */
export const StandIn = (props: Props) => {
  const hasHeader = useContext(HeaderShownContext);
  return (
    <Box flex={1}>
      {!hasHeader && <BareHeader />}
      <StubTemplate {...props} />
    </Box>
  );
};

const BareHeader = () => {
  const {background} = useTheme().palette;
  const {back, canGoBack} = useMove();
  return (
    <Header
      title=""
      headerShadowVisible={false}
      headerStyle={{backgroundColor: background.primary}}
      headerLeft={() => canGoBack() && <BackItem onPress={back} />}
    />
  );
};
