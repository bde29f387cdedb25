/** The look of the library of classics, the same by day and by night: paper, ink and serif letters. */
export const CLASSICS = {
  paper: '#FBF6EE',
  paperDeep: '#F2EBDC',
  ink: '#2A2320',
  inkMuted: '#6E6458',
  inkFaint: '#A99E8F',
  accent: '#5B3E9B',
  gold: '#B8863A',
  cardBg: '#FFFEFB',
  divider: '#E3D9C4',
  serif: 'serif',
  serifBold: 'serif',
  levels: {
    beginner: { label: '初级', labelEn: 'Beginner', color: '#4F8F5C' },
    intermediate: { label: '中级', labelEn: 'Intermediate', color: '#C58A2F' },
    advanced: { label: '高级', labelEn: 'Advanced', color: '#B4523A' },
  },
} as const;
