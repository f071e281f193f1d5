import { createIcon } from '@/sylvo/components/icons/createIcon';

export const IconConfirmation = createIcon({
  name: 'IconConfirmation',
  layers: [
    {
      d: 'M16 3a13 13 0 1 0 0 26 13 13 0 0 0 0 -26ZM9.41 16.89A0.6 0.6 0 0 0 9.41 17.74L13.58 21.92A0.9 0.9 0 0 0 14.89 21.88L22.87 12.91A0.6 0.6 0 0 0 22.82 12.07L21.78 11.13A0.6 0.6 0 0 0 20.93 11.18L14.36 18.57A0.3 0.3 0 0 1 13.92 18.58L11.24 15.91A0.6 0.6 0 0 0 10.39 15.91Z',
    },
  ],
});
