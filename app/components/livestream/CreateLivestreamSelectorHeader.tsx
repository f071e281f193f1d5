import { CreateTitledHeader } from '@/app/components/header/CreateSettingsHeader';

/** For the pages about livestream accounts, those of the settings too. */
export const CreateLivestreamSelectorHeader = (title: string, onPress?: () => void) =>
  CreateTitledHeader(title, 'livestream-selector-back-button', onPress);
