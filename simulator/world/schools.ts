import type { School } from '@/app/state/records/School';

export const larkmoor: School = { schoolId: '501', shortName: 'Larkmoor High', organizationType: 0 };
export const quillhaven: School = { schoolId: '502', shortName: 'Quillhaven Prep', organizationType: 0 };
export const fernbrook: School = { schoolId: '503', shortName: 'Fernbrook High', organizationType: 0 };
