import type {ReactNode} from 'react';
import {SubmitButton} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';

export type MyProductsPageProps = {
  isLoading: boolean;
  onAddPress: () => void;
  setHeaderButton: (button: ReactNode) => void;
  children?: ReactNode;
};

/** The frame of the person's own products; a new one is added from the header. */
export const MyProductsPage = ({isLoading, onAddPress, setHeaderButton, children}: MyProductsPageProps) => (
  <PageTemplate backgroundVariant="additional">
    <SubmitButton
      title="Добавить"
      isLoading={isLoading}
      submitHandle={onAddPress}
      setButton={setHeaderButton}
    />
    {children}
  </PageTemplate>
);
