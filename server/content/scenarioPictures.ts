import type { Drawing } from '../pictures';

/** By the id of the scenario. Cards show the middle square, cut a little on all sides. */
export const SCENARIO_PICTURES: Readonly<Record<string, Drawing | undefined>> = {
  'airport-check-in': {
    back: ['#9CCFEE', '#E6F4FB'],
    shapes:
      '<path d="M104 122l168-46q20-4 24 8 2 12-16 18L116 148q-14 4-20-6l-18-34 12-4z" fill="#fff"/><path d="M176 104l-36-46 18-6 62 42zM190 126l4 54 18-6 22-62z" fill="#C9DDEB"/><path d="M0 252h400v48H0z" fill="#5E7F96"/><path d="M134 176v-14q0-8 8-8h26q8 0 8 8v14" fill="none" stroke="#5A3A2A" stroke-width="8"/><rect x="106" y="172" width="98" height="80" rx="10" fill="#E8743B"/><path d="M128 172v80M182 172v80" stroke="#C65A26" stroke-width="8"/><rect x="224" y="196" width="62" height="56" rx="4" fill="#fff"/><path d="M236 212h38M236 226h26" stroke="#9CB4C4" stroke-width="6" stroke-linecap="round"/><path d="M224 240h62v8q0 4-4 4h-54q-4 0-4-4z" fill="#4A90D9"/>',
  },
  'hotel-problem': {
    back: ['#F7C59F', '#F2E2C6'],
    shapes:
      '<rect x="112" y="50" width="176" height="56" rx="10" fill="#fff"/><path d="M128 90h144" stroke="#B9C7D0" stroke-width="6" stroke-linecap="round"/><circle cx="268" cy="66" r="6" fill="#D64545"/><path d="M150 116q-8 10 0 20M200 116q-8 10 0 20M250 116q-8 10 0 20" fill="none" stroke="#E8743B" stroke-width="6" stroke-linecap="round"/><path d="M0 256h400v44H0z" fill="#B98A6A"/><path d="M92 168h14v88H92zM296 200h14v56h-14z" fill="#7A5236"/><rect x="98" y="206" width="206" height="34" rx="6" fill="#6C8EBF"/><rect x="108" y="184" width="56" height="28" rx="12" fill="#fff"/><circle cx="186" cy="192" r="17" fill="#F2C4A0"/><path d="M170 186q4-18 20-14 14 2 12 14-16-8-32 0z" fill="#4A3226"/><path d="M204 206q8-18 40-14 50 4 56 14z" fill="#8FAAD3"/><path d="M206 164l6 10a7 7 0 1 1-12 0z" fill="#4FB3E8"/>',
  },
  'asking-the-way': {
    back: ['#BFE3C8', '#EAF5D9'],
    shapes:
      '<path d="M0 236q110-30 220 0t180 0v64H0z" fill="#7FB08A"/><path d="M150 300q10-50 60-66t50-40" fill="none" stroke="#F3E3B8" stroke-width="26"/><path d="M176 56h14v190h-14z" fill="#7A5236"/><path d="M110 70h116l22 20-22 20H110z" fill="#E8743B"/><path d="M260 124H146l-22 20 22 20h114z" fill="#4A90D9"/><path d="M132 90h70M170 144h70" stroke="#fff" stroke-width="8" stroke-linecap="round"/><path d="M244 236v-20q0-12 12-12h32l10-16 14 8q2 16-8 20v20h-10v-14h-30v14z" fill="#8A5F3C"/><path d="M244 214q-14-4-12-18" fill="none" stroke="#8A5F3C" stroke-width="8" stroke-linecap="round"/><circle cx="304" cy="200" r="3"/>',
  },
  'ordering-dinner': {
    back: ['#F6D6C9', '#E9A68B'],
    shapes:
      '<path d="M0 0h400v300H0z" fill="#B7453A"/><path d="M0 20h400M0 100h400M0 180h400M0 260h400M80 0v300M160 0v300M240 0v300M320 0v300" stroke="#C96257" stroke-width="16" opacity=".6"/><circle cx="200" cy="164" r="82" fill="#fff"/><circle cx="200" cy="164" r="60" fill="#F1EEE8"/><path d="M156 168q4-34 44-34t44 34q-6 28-44 28t-44-28z" fill="#F4C95D"/><path d="M160 168q20-22 40 0t40 0M166 180q18-18 36 0t34-2M172 154q16-14 30 0t28-2" fill="none" stroke="#D99A2B" stroke-width="5" stroke-linecap="round"/><circle cx="196" cy="148" r="12" fill="#D64545"/><path d="M206 140q14-12 20 2-10 8-20-2z" fill="#4F8F5C"/><path d="M96 104v120M86 104v26q0 10 10 10t10-10v-26" fill="none" stroke="#E3E6EA" stroke-width="7" stroke-linecap="round"/><path d="M302 104q16 22 4 60v60" fill="none" stroke="#E3E6EA" stroke-width="8" stroke-linecap="round"/>',
  },
  'returning-shoes': {
    back: ['#D9D2F2', '#F3EFFB'],
    shapes:
      '<path d="M0 246h400v54H0z" fill="#A99ACF"/><path d="M96 176h208v74H96z" fill="#E8743B"/><path d="M88 160h224v24H88z" fill="#C65A26"/><path d="M176 204h48v22h-48z" fill="#fff"/><path d="M112 160V96q18 14 44 4 22 30 62 36 44 6 56 24z" fill="#4A90D9"/><path d="M108 150h168q6 6 2 14H108z" fill="#fff"/><path d="M160 112l14-10M174 124l14-10M190 132l12-12" stroke="#fff" stroke-width="6" stroke-linecap="round"/><path d="M266 60h36v58l-9-7-9 7-9-7-9 7z" fill="#fff"/><path d="M274 74h20M274 88h20" stroke="#9C93B8" stroke-width="5" stroke-linecap="round"/>',
  },
  'farmers-market': {
    back: ['#CBE8F2', '#F2F7E4'],
    shapes:
      '<path d="M84 90h232v160H84z" fill="#F4E3C3"/><path d="M76 56h248l14 50H62z" fill="#fff"/><path d="M76 56h42l-10 50H62zM159 56h41v50h-46zM241 56h41l10 50h-46z" fill="#4F8F5C"/><path d="M62 106a23 23 0 0 0 46 0M154 106a23 23 0 0 0 46 0M246 106a23 23 0 0 0 46 0" fill="#4F8F5C"/><path d="M108 106a23 23 0 0 0 46 0M200 106a23 23 0 0 0 46 0M292 106a23 23 0 0 0 46 0" fill="#fff"/><g fill="#D64545"><circle cx="128" cy="192" r="20"/><circle cx="166" cy="186" r="20"/><circle cx="148" cy="168" r="20"/></g><g fill="#9CBF4B"><circle cx="234" cy="190" r="20"/><circle cx="272" cy="192" r="20"/><circle cx="254" cy="168" r="20"/></g><path d="M148 150q2-12 12-12M254 150q2-12 12-12" fill="none" stroke="#7A5236" stroke-width="5" stroke-linecap="round"/><path d="M96 204h98v50H96zM206 204h98v50h-98z" fill="#A9764A"/><path d="M96 228h98M206 228h98" stroke="#8A5F3C" stroke-width="6"/><path d="M0 254h400v46H0z" fill="#C9B08A"/>',
  },
  'job-interview': {
    back: ['#C7D9EC', '#EEF3F8'],
    shapes:
      '<rect x="126" y="40" width="148" height="196" rx="10" fill="#fff"/><rect x="144" y="60" width="52" height="60" rx="6" fill="#BFD4E8"/><circle cx="170" cy="82" r="12" fill="#F2C4A0"/><path d="M150 120q0-20 20-20t20 20z" fill="#2F6FB0"/><path d="M160 78q2-12 12-10 10 2 10 10-10-4-22 0z" fill="#3B2A22"/><path d="M210 72h46M210 90h34M210 108h40M146 140h108M146 158h92M146 176h104M146 194h60" stroke="#B9C7D0" stroke-width="7" stroke-linecap="round"/><path d="M0 236h400v64H0z" fill="#8A6A4F"/><path d="M232 216l62-78 16 12-62 78-22 8z" fill="#F4C95D"/><path d="M232 216l16 12-22 8z" fill="#3B3634"/><path d="M294 138l8-10q10-4 16 8l-8 14z" fill="#D64545"/>',
  },
  'late-project': {
    back: ['#F3D9B1', '#FBF1DF'],
    shapes:
      '<rect x="88" y="76" width="176" height="166" rx="12" fill="#fff"/><path d="M88 88q0-12 12-12h152q12 0 12 12v28H88z" fill="#D64545"/><path d="M128 62v28M224 62v28" stroke="#5A4632" stroke-width="9" stroke-linecap="round"/><g fill="#D5DCE2"><rect x="106" y="132" width="24" height="22" rx="4"/><rect x="144" y="132" width="24" height="22" rx="4"/><rect x="182" y="132" width="24" height="22" rx="4"/><rect x="220" y="132" width="24" height="22" rx="4"/><rect x="106" y="168" width="24" height="22" rx="4"/><rect x="144" y="168" width="24" height="22" rx="4"/><rect x="106" y="204" width="24" height="22" rx="4"/></g><path d="M110 170l16 16M126 170l-16 16" stroke="#D64545" stroke-width="6" stroke-linecap="round"/><circle cx="248" cy="200" r="56" fill="#2F6FB0"/><circle cx="248" cy="200" r="44" fill="#fff"/><path d="M248 168v32l22 14" fill="none" stroke="#2B3A4A" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>',
  },
  'small-talk-at-work': {
    back: ['#E3D5C5', '#F6EFE6'],
    shapes:
      '<path d="M0 238h400v62H0z" fill="#8A5F3C"/><path d="M92 70q0-12 12-12h96q12 0 12 12v46H92z" fill="#4A4F57"/><path d="M92 112h34v126H92z" fill="#5C626B"/><path d="M92 218h120v20H92z" fill="#4A4F57"/><circle cx="112" cy="84" r="8" fill="#4FB36A"/><path d="M134 84h56" stroke="#8C949E" stroke-width="8" stroke-linecap="round"/><path d="M162 116h16v16h-16z" fill="#33373D"/><path d="M170 134v26" stroke="#6B4226" stroke-width="5"/><path d="M148 172h44l-5 46h-34z" fill="#fff"/><path d="M236 180h54l-6 58h-42z" fill="#E8743B"/><path d="M288 192q20 0 16 18t-20 14" fill="none" stroke="#E8743B" stroke-width="8"/><path d="M252 168q-8-12 0-22M274 168q-8-12 0-22" fill="none" stroke="#B79A82" stroke-width="6" stroke-linecap="round"/><path d="M234 62h70q12 0 12 12v28q0 12-12 12h-40l-18 18v-18h-12q-12 0-12-12V74q0-12 12-12z" fill="#fff"/><g fill="#B79A82"><circle cx="250" cy="88" r="6"/><circle cx="270" cy="88" r="6"/><circle cx="290" cy="88" r="6"/></g>',
  },
  'seeing-a-doctor': {
    back: ['#BFE6E1', '#EAF7F5'],
    shapes:
      '<path d="M104 300q0-92 56-104h80q56 12 56 104z" fill="#fff"/><path d="M164 196l36 50 36-50z" fill="#7CC4BC"/><path d="M180 166h40v32q-20 18-40 0z" fill="#EDBE9A"/><ellipse cx="200" cy="126" rx="44" ry="50" fill="#F2C9A6"/><path d="M154 122q-4-58 46-58t46 58q-10-28-30-34-30 10-48 4-10 10-14 30z" fill="#5A3A2A"/><circle cx="184" cy="126" r="5"/><circle cx="216" cy="126" r="5"/><path d="M186 148q14 12 28 0" fill="none" stroke="#A8442F" stroke-width="5" stroke-linecap="round"/><path d="M158 204q-6 44 26 52M242 204q8 30-6 44" fill="none" stroke="#3B4A55" stroke-width="7" stroke-linecap="round"/><circle cx="234" cy="258" r="13" fill="#8C99A3" stroke="#3B4A55" stroke-width="6"/>',
  },
  'at-the-pharmacy': {
    back: ['#D3EBD0', '#F0F8EC'],
    shapes:
      '<path d="M0 244h400v56H0z" fill="#8FBF92"/><path d="M124 112h72q14 10 14 30v92q0 12-12 12h-76q-12 0-12-12v-92q0-20 14-30z" fill="#9A5A2E"/><path d="M126 84h68v30h-68z" fill="#fff"/><path d="M110 152h100v62H110z" fill="#fff"/><path d="M152 162h16v14h14v14h-14v14h-16v-14h-14v-14h14z" fill="#3FA45B"/><rect x="226" y="186" width="84" height="58" rx="8" fill="#4A90D9"/><g fill="#EAF4FB"><circle cx="246" cy="204" r="8"/><circle cx="268" cy="204" r="8"/><circle cx="290" cy="204" r="8"/><circle cx="246" cy="226" r="8"/><circle cx="268" cy="226" r="8"/><circle cx="290" cy="226" r="8"/></g><g transform="rotate(-28 266 130)"><rect x="230" y="116" width="72" height="30" rx="15" fill="#fff"/><path d="M266 116h21a15 15 0 0 1 0 30h-21z" fill="#D64545"/></g>',
  },
  'joining-a-gym': {
    back: ['#FBD9A5', '#FDF1DC'],
    shapes:
      '<path d="M0 240h400v60H0z" fill="#5E6B78"/><path d="M124 116h152v14H124z" fill="#8C99A3"/><rect x="96" y="80" width="20" height="86" rx="7" fill="#2B3A4A"/><rect x="118" y="66" width="22" height="114" rx="7" fill="#D64545"/><rect x="260" y="66" width="22" height="114" rx="7" fill="#D64545"/><rect x="284" y="80" width="20" height="86" rx="7" fill="#2B3A4A"/><path d="M126 204q-2-22 20-22t20 22" fill="none" stroke="#2B3A4A" stroke-width="11"/><circle cx="146" cy="222" r="28" fill="#2B3A4A"/><circle cx="146" cy="222" r="10" fill="#F4C95D"/><path d="M236 196h40v52q0 6-6 6h-28q-6 0-6-6z" fill="#4FB3E8"/><path d="M246 180h20v16h-20z" fill="#2F6FB0"/><path d="M236 214h40" stroke="#fff" stroke-width="7"/>',
  },
  'meeting-at-a-party': {
    back: ['#5B4B9A', '#A77BC7'],
    shapes:
      '<path d="M60 46q140 60 280 0" fill="none" stroke="#fff" stroke-width="4"/><path d="M92 58l30 8-18 24zM144 72l32 4-18 26zM198 76l34-2-14 28zM254 70l30-10-8 30z" fill="#F4C95D"/><ellipse cx="126" cy="146" rx="26" ry="32" fill="#E8743B"/><ellipse cx="278" cy="140" rx="26" ry="32" fill="#4FB3E8"/><path d="M126 178q-8 26 4 50M278 172q10 26-2 56" fill="none" stroke="#fff" stroke-width="3"/><path d="M0 244h400v56H0z" fill="#3F3470"/><path d="M146 190h108v54H146z" fill="#F9D9E2"/><path d="M146 190h108v14q-9 14-18 0t-18 0-18 0-18 0-18 0-18 0z" fill="#D6527A"/><path d="M172 162h8v28h-8zM196 162h8v28h-8zM220 162h8v28h-8z" fill="#fff"/><g fill="#FFD24A"><path d="M176 144q10 12 0 18-10-6 0-18zM200 144q10 12 0 18-10-6 0-18zM224 144q10 12 0 18-10-6 0-18z"/></g>',
  },
  'planning-a-trip': {
    back: ['#9AD3EA', '#E3F4FA'],
    shapes:
      '<path d="M84 92l58-22v156l-58 22z" fill="#F6EBC8"/><path d="M142 70l58 22v156l-58-22z" fill="#EBDCB0"/><path d="M200 92l58-22v156l-58 22z" fill="#F6EBC8"/><path d="M258 70l58 22v156l-58-22z" fill="#EBDCB0"/><path d="M84 188q30-20 58-4 30 20 58 6t58-8q30 0 58 20v46l-58-22-58 22-58-22-58 22z" fill="#6BB7DB"/><path d="M112 150q30-40 66-16t62-12" fill="none" stroke="#D64545" stroke-width="6" stroke-linecap="round" stroke-dasharray="2 14"/><path d="M252 132q-26-32-26-50a26 26 0 0 1 52 0q0 18-26 50z" fill="#D64545"/><circle cx="252" cy="82" r="10" fill="#fff"/><circle cx="110" cy="152" r="9" fill="#4F8F5C"/>',
  },
  'talking-about-films': {
    back: ['#2B3A67', '#5A6CA8'],
    shapes:
      '<path d="M92 126h152v104q0 8-8 8H100q-8 0-8-8z" fill="#1E2540"/><path d="M92 126h152v26H92z" fill="#fff"/><path d="M92 126h20l-14 26h-6zM136 126h24l-14 26h-24zM184 126h24l-14 26h-24zM232 126h12v10l-8 16h-18z" fill="#1E2540"/><path d="M90 116l146-40 6 24L96 140z" fill="#fff"/><path d="M112 110l24-7-8 28-24 7zM160 97l24-7-8 28-24 7zM208 84l24-7-8 28-24 7z" fill="#1E2540"/><path d="M118 178h74M118 200h50" stroke="#8C9AC9" stroke-width="7" stroke-linecap="round"/><path d="M222 174h88l-12 74h-64z" fill="#fff"/><path d="M230 174h16l4 74h-12zM262 174h14v74h-14zM292 174h12l-10 74h-10z" fill="#D64545"/><g fill="#FFE9A8"><circle cx="236" cy="166" r="14"/><circle cx="258" cy="156" r="15"/><circle cx="282" cy="158" r="15"/><circle cx="300" cy="168" r="13"/><circle cx="268" cy="170" r="14"/></g>',
  },
};
