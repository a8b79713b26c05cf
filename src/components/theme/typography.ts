export const FONTS = {
  vozazRegular: { fontFamily: 'Vozaz_Regular' },
  vozazSemibold: { fontFamily: 'Vozaz_Semibold' },
  claremontRegular: { fontFamily: 'Claremont_Regular' },
} as const;

const text = (
  font: keyof typeof FONTS,
  lineHeight: number,
  fontSize: number,
  letterSpacing: number,
) => ({ ...FONTS[font], lineHeight, fontSize, letterSpacing });

export const TYPOGRAPHY_STYLES = {
  f_lt: text('vozazSemibold', 40, 32, 0.2),
  f_flt: text('claremontRegular', 40, 32, 0.2),
  f_t1: text('vozazSemibold', 32, 24, 0.2),
  f_t2: text('vozazSemibold', 24, 19, 0.2),
  f_lft0: text('claremontRegular', 40, 32, 0.2),
  f_ft0: text('claremontRegular', 32, 32, 0.2),
  f_ft1: text('claremontRegular', 32, 24, 0.2),
  f_ft2: text('claremontRegular', 24, 19, 0.2),
  f_ft3: text('claremontRegular', 24, 20, 0),
  f_b0: text('vozazRegular', 24, 19, 0.4),
  f_b1: text('vozazRegular', 24, 17, 0.4),
  f_b2: text('vozazRegular', 22, 15, 0.4),
  f_b3: text('vozazRegular', 16, 13, 0.4),
  f_c1: text('vozazSemibold', 24, 17, 0.6),
  f_c2: text('vozazSemibold', 20, 15, 0.6),
  f_c3: text('vozazSemibold', 16, 13, 0.6),
  f_bt1: text('vozazSemibold', 20, 15, 0.6),
  f_bt2: text('vozazSemibold', 16, 13, 0.6),
  f_bt3: text('vozazSemibold', 16, 11, 0.6),
  f_l: text('vozazRegular', 16, 12, 0.4),
  f_ct: text('vozazRegular', 40, 38, 0.2),
  ttuc: { textTransform: 'uppercase' },
  ttlc: { textTransform: 'lowercase' },
  ttc: { textTransform: 'capitalize' },
  b: { fontWeight: '600' },
} as const;
