import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconCritical = createIcon({
  name: 'IconCritical',
  layers: [
    {
      d: 'M14.43 3.99A1.8 1.8 0 0 1 17.57 3.99L29.89 25.92A1.8 1.8 0 0 1 28.32 28.6L3.68 28.6A1.8 1.8 0 0 1 2.11 25.92ZM14.16 11.35A0.7 0.7 0 0 1 14.85 10.6L17.15 10.6A0.7 0.7 0 0 1 17.84 11.35L17.25 19.35A0.7 0.7 0 0 1 16.55 20L15.45 20A0.7 0.7 0 0 1 14.75 19.35ZM16 21.8a1.8 1.8 0 1 0 0 3.6 1.8 1.8 0 0 0 0 -3.6Z',
    },
  ],
});
