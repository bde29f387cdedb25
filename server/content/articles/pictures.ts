/** A scene of 400 × 300; the middle square is seen everywhere, the edges only sometimes. */
export interface ArticlePicture {
  /** From the upper edge to the lower one. */
  back: readonly [string, string];
  /**
   * SVG elements without an outer svg tag, so the drawing code has to supply one with a 400 by 300
   * coordinate space. Order matters: later elements paint over earlier ones, so the ground comes
   * before the figures, and the cat's two eyes must follow its body or they would be hidden. An
   * element with no fill, its own or from its group, is painted black, which is how those eyes get
   * their colour; a curve meant as a bare line therefore needs fill="none". With a centred square
   * crop, x from 50 to 350 stays visible, so the subject belongs there.
   */
  shapes: string;
}

/** Drawn for each article. */
export const ARTICLE_PICTURES: Record<string, ArticlePicture> = {
  'the-cat-at-the-station': {
    back: ['#BFE3F2', '#F7E8C9'],
    shapes:
      '<path d="M0 220h400v80H0z" fill="#8C7B6B"/><path d="M0 236h400v8H0z" fill="#F4D35E"/><rect x="60" y="60" width="120" height="160" fill="#A8442F"/><rect x="78" y="90" width="84" height="60" fill="#FFF3D6"/><path d="M232 220q-10-70 34-84l-6-26 20 14h16l20-14-6 26q44 14 34 84z" fill="#F08A3C"/><circle cx="276" cy="142" r="4"/><circle cx="300" cy="142" r="4"/><path d="M344 216q36-10 18-54" fill="none" stroke="#F08A3C" stroke-width="14" stroke-linecap="round"/>',
  },
  'why-bread-smells-good': {
    back: ['#FCE8C8', '#F3B97A'],
    shapes:
      '<path d="M80 190q0-70 120-70t120 70v30q0 14-14 14H94q-14 0-14-14z" fill="#B5702E"/><path d="M92 182q6-50 108-50t108 50q-20 18-108 18T92 182z" fill="#D9954A"/><path d="M140 140l18 40M188 132l18 46M236 136l18 42" stroke="#FCE8C8" stroke-width="8" stroke-linecap="round"/><path d="M150 104q-14-18 0-36t0-36M200 98q-14-18 0-36t0-36M250 104q-14-18 0-36t0-36" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".8"/>',
  },
  'a-walk-after-dinner': {
    back: ['#2B3A67', '#7A6C9D'],
    shapes:
      '<circle cx="290" cy="76" r="30" fill="#FFF1B8"/><path d="M0 240q200-40 400 0v60H0z" fill="#3F5B45"/><path d="M70 240v-60h12v60zM330 238v-50h12v50z" fill="#5A4632"/><circle cx="76" cy="160" r="40" fill="#4F7A57"/><circle cx="336" cy="168" r="34" fill="#4F7A57"/><g stroke-linecap="round" stroke-width="9"><path d="M180 180v34l-10 34M180 214l12 34" stroke="#20264A"/><path d="M222 200v24l-8 26M222 224l10 26" stroke="#A8442F"/><path d="M184 186l34 18" stroke="#E9B48A"/></g><rect x="166" y="150" width="28" height="56" rx="13" fill="#4A90D9"/><rect x="211" y="180" width="23" height="42" rx="11" fill="#F4C95D"/><circle cx="180" cy="138" r="13" fill="#E9B48A"/><circle cx="222" cy="168" r="12" fill="#E9B48A"/>',
  },
  'the-first-snow': {
    back: ['#BFD4E8', '#F3F8FC'],
    shapes:
      '<path d="M0 220q120-40 220-10t180-10v100H0z" fill="#fff"/><path d="M90 220l-40-0 22-34h-14l24-36h-12l20-34 20 34h-12l24 36h-14l22 34z" fill="#4F7A6B"/><path d="M78 150l12-20 12 20q-12 8-24 0z" fill="#fff"/><circle cx="250" cy="218" r="44" fill="#fff" stroke="#D5E2EE" stroke-width="3"/><circle cx="250" cy="150" r="30" fill="#fff" stroke="#D5E2EE" stroke-width="3"/><path d="M250 152l26 6-26 5z" fill="#F08A3C"/><path d="M222 174q28 14 56 0v12q-28 12-56 0z" fill="#D64545"/><g fill="#2B2523"><circle cx="241" cy="142" r="4"/><circle cx="259" cy="142" r="4"/></g><g fill="#fff"><circle cx="60" cy="50" r="6"/><circle cx="150" cy="80" r="5"/><circle cx="200" cy="40" r="6"/><circle cx="320" cy="70" r="6"/><circle cx="350" cy="130" r="5"/></g>',
  },
  'a-library-on-wheels': {
    back: ['#CFE8D5', '#F6EBC8'],
    shapes:
      '<path d="M0 220L110 110l90 80 90-100 110 130v80H0z" fill="#7FB08A"/><path d="M0 244h400v56H0z" fill="#9A8468"/><rect x="80" y="116" width="240" height="116" rx="18" fill="#2F6FB0"/><rect x="98" y="134" width="150" height="52" rx="6" fill="#EAF4FB"/><g><rect x="106" y="146" width="12" height="40" fill="#D64545"/><rect x="120" y="140" width="10" height="46" fill="#F4C95D"/><rect x="132" y="150" width="14" height="36" fill="#4F8F5C"/><rect x="148" y="144" width="10" height="42" fill="#7C5CFC"/><rect x="160" y="148" width="14" height="38" fill="#F08A3C"/><rect x="176" y="140" width="10" height="46" fill="#2B3A67"/><rect x="188" y="150" width="12" height="36" fill="#D64545"/><rect x="202" y="144" width="14" height="42" fill="#4F8F5C"/><rect x="218" y="148" width="12" height="38" fill="#F4C95D"/></g><rect x="262" y="134" width="42" height="42" rx="6" fill="#BFE3F2"/><circle cx="136" cy="234" r="22" fill="#2B2523"/><circle cx="266" cy="234" r="22" fill="#2B2523"/><circle cx="136" cy="234" r="9" fill="#ccc"/><circle cx="266" cy="234" r="9" fill="#ccc"/>',
  },
  'how-birds-find-home': {
    back: ['#F6B26B', '#8EC5E0'],
    shapes:
      '<circle cx="200" cy="200" r="54" fill="#FFE9A8"/><path d="M0 250q100-30 200 0t200 0v50H0z" fill="#3F7CA6"/><g fill="none" stroke="#2B3A4A" stroke-width="7" stroke-linecap="round"><path d="M200 84q16-22 34 0q18-22 34 0M150 112q14-18 28 0q14-18 28 0M250 128q14-18 28 0q14-18 28 0M104 142q12-16 24 0q12-16 24 0M296 168q12-16 24 0q12-16 24 0"/></g>',
  },
  'red-envelopes': {
    back: ['#F9D9A0', '#E8A24A'],
    shapes:
      '<g transform="rotate(-12 160 150)"><rect x="104" y="60" width="110" height="180" rx="10" fill="#B92B27"/></g><g transform="rotate(9 240 150)"><rect x="184" y="56" width="118" height="190" rx="10" fill="#D6362F"/><path d="M184 66q0-10 10-10h98q10 0 10 10v26q-59 46-118 0z" fill="#BF2A25"/><circle cx="243" cy="118" r="22" fill="#F4C95D"/><path d="M234 109h18v18h-18z" fill="#D6362F"/></g>',
  },
  'tea-or-coffee': {
    back: ['#E8DCC8', '#C9B08A'],
    shapes:
      '<path d="M0 226h400v74H0z" fill="#8A5F3C"/><path d="M64 140h110v44q0 40-40 40h-30q-40 0-40-40z" fill="#fff"/><path d="M174 152q34 0 30 26t-34 22" fill="none" stroke="#fff" stroke-width="10"/><ellipse cx="119" cy="142" rx="55" ry="11" fill="#5B3A24"/><path d="M232 140h100q0 84-50 84t-50-84z" fill="#CFE3D4"/><ellipse cx="282" cy="142" rx="50" ry="10" fill="#A9B64C"/><path d="M104 118q-10-14 0-28t0-28M134 118q-10-14 0-28t0-28M270 118q-10-14 0-28t0-28M296 118q-10-14 0-28t0-28" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>',
  },
  'the-umbrella-wall': {
    back: ['#8FA7B8', '#C9D6DD'],
    shapes:
      '<path d="M0 60h400v200H0z" fill="#B98A6A"/><path d="M0 110h400M0 160h400M0 210h400M80 60v50M240 60v50M160 110v50M320 110v50M80 160v50M240 160v50" stroke="#A37658" stroke-width="3"/><g><path d="M60 150q40-60 80 0z" fill="#D64545"/><path d="M160 150q40-60 80 0z" fill="#F4C95D"/><path d="M260 150q40-60 80 0z" fill="#3F7CA6"/><path d="M110 230q40-60 80 0z" fill="#4F8F5C"/><path d="M210 230q40-60 80 0z" fill="#7C5CFC"/></g><path d="M100 150v26q0 8 8 8M200 150v26q0 8 8 8M300 150v26q0 8 8 8M150 230v20M250 230v20" fill="none" stroke="#3B3634" stroke-width="5" stroke-linecap="round"/><path d="M40 10l-8 26M120 0l-8 26M210 14l-8 26M300 4l-8 26M370 16l-8 26" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  },
  'why-is-the-sea-salty': {
    back: ['#9AD3EA', '#E3F4FA'],
    shapes:
      '<circle cx="316" cy="66" r="30" fill="#FFE08A"/><path d="M0 190L70 70l60 80 40-40 50 80z" fill="#8C8F98"/><path d="M70 70l24 34-20 8-18-12z" fill="#fff"/><path d="M100 148q30 24 14 50t40 40" fill="none" stroke="#3F9AC9" stroke-width="14" stroke-linecap="round"/><path d="M0 224q50-20 100 0t100 0 100 0 100 0v76H0z" fill="#2F7FB0"/><path d="M0 250q50-16 100 0t100 0 100 0 100 0v50H0z" fill="#1F5F8C"/><g fill="#fff"><path d="M220 252h12v12h-12zM262 266h10v10h-10zM180 272h10v10h-10zM310 256h12v12h-12zM120 262h10v10h-10z"/></g>',
  },
  'people-laugh-together': {
    back: ['#FFE3A6', '#FFB59E'],
    shapes:
      '<circle cx="142" cy="150" r="72" fill="#F4C95D"/><circle cx="262" cy="158" r="64" fill="#F08A3C"/><g fill="none" stroke="#3B2A20" stroke-width="7" stroke-linecap="round"><path d="M106 132q12-16 24 0M154 132q12-16 24 0M230 142q10-14 20 0M274 142q10-14 20 0"/></g><path d="M102 156h80q-4 44-40 44t-40-44z" fill="#8C2F23"/><path d="M228 166h68q-4 36-34 36t-34-36z" fill="#8C2F23"/><path d="M118 186q24-14 48 0-10 14-24 14t-24-14zM242 190q20-12 40 0-8 12-20 12t-20-12z" fill="#F58A8A"/>',
  },
  'the-night-market': {
    back: ['#1F2547', '#5A3A6B'],
    shapes:
      '<path d="M40 130h140l14 36H26zM220 130h140l14 36H206z" fill="#D64545"/><path d="M40 130h28l-4 36H26zM96 130h28v36H92zM152 130h28l14 36h-36zM248 130h28l-2 36h-36zM304 130h28l8 36h-36z" fill="#FFF3D6"/><path d="M36 166h148v90H36zM216 166h148v90H216z" fill="#6B4630"/><path d="M48 176h124v34H48zM228 176h124v34H228z" fill="#FFD98A"/><g fill="#FFB84D"><circle cx="60" cy="86" r="15"/><circle cx="130" cy="98" r="15"/><circle cx="200" cy="102" r="17"/><circle cx="270" cy="98" r="15"/><circle cx="340" cy="86" r="15"/></g><path d="M0 62q200 60 400 0" fill="none" stroke="#FFE9B8" stroke-width="3"/><path d="M0 256h400v44H0z" fill="#2B2A3A"/>',
  },
  'the-new-teacher': {
    back: ['#F3E3C3', '#DCC59A'],
    shapes:
      '<rect x="44" y="44" width="312" height="190" rx="6" fill="#8A5F3C"/><rect x="56" y="56" width="288" height="166" fill="#2F5A47"/><g fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"><path d="M138 124h110v44H138zM146 168v36M172 168v30M216 168v38M240 168v30M248 130l28-28 26 10-6 16-26-2M138 132q-26 4-22 36"/><path d="M276 100l2-14M268 106l-6-12"/></g><circle cx="284" cy="112" r="3" fill="#fff"/><rect x="150" y="234" width="40" height="9" rx="3" fill="#fff"/>',
  },
  'three-kinds-of-chopsticks': {
    back: ['#DCE6DA', '#B7C9B2'],
    shapes:
      '<ellipse cx="200" cy="196" rx="130" ry="26" fill="#9DB09A"/><path d="M90 150h220q-8 76-74 84h-72q-66-8-74-84z" fill="#2F5E8C"/><ellipse cx="200" cy="150" rx="110" ry="26" fill="#fff"/><path d="M112 148q20-34 88-34t88 34q-40 18-88 18t-88-18z" fill="#FBF6EA"/><g stroke-linecap="round"><path d="M70 58h260M70 70h260" stroke="#8A4B2A" stroke-width="7"/><path d="M100 262h190M100 272h190" stroke="#C0392B" stroke-width="5"/><path d="M90 92h220M90 102h220" stroke="#9AA3AB" stroke-width="6"/></g>',
  },
  'the-lost-glove': {
    back: ['#D7E1E8', '#F4F1E8'],
    shapes:
      '<path d="M0 236h400v64H0z" fill="#E9EEF2"/><g fill="#8A5F3C"><path d="M40 260V150l20-20 20 20v110zM110 260V150l20-20 20 20v110zM250 260V150l20-20 20 20v110zM320 260V150l20-20 20 20v110z"/><path d="M20 176h360v16H20zM20 222h360v16H20z"/><path d="M180 260V150l20-20 20 20v110z"/></g><path d="M164 164V92q0-36 34-36t34 36v24l14-14q12-8 20 2t0 22l-34 40z" fill="#D64545"/><path d="M198 84l8 8-8 10-8-10z" fill="#fff"/><rect x="158" y="160" width="80" height="24" rx="10" fill="#B92B27"/>',
  },
  'the-town-that-turned-off-its-lights': {
    back: ['#0D1533', '#34477D'],
    shapes:
      '<g fill="#fff"><circle cx="60" cy="50" r="3"/><circle cx="110" cy="90" r="2"/><circle cx="150" cy="40" r="4"/><circle cx="190" cy="110" r="2"/><circle cx="230" cy="64" r="3"/><circle cx="280" cy="36" r="2"/><circle cx="310" cy="100" r="4"/><circle cx="350" cy="60" r="3"/><circle cx="90" cy="140" r="3"/><circle cx="260" cy="130" r="2"/></g><path d="M60 0l260 170" stroke="#fff" stroke-width="34" opacity=".1"/><path d="M0 300V210L110 130l80 70 70-50 140 90v60z" fill="#141C3D"/><g fill="#0A1028"><path d="M96 240l24-20 24 20v40H96zM160 230l28-24 28 24v50h-56zM236 244l22-18 22 18v36h-44z"/></g><path d="M180 244h14v14h-14z" fill="#FFD98A"/>',
  },
  'a-second-language-for-grandma': {
    back: ['#FBE4D8', '#F3C7B0'],
    shapes:
      '<rect x="70" y="70" width="90" height="180" rx="10" fill="#E8F0F2"/><path d="M70 130h90" stroke="#C3D0D5" stroke-width="4"/><path d="M200 172h110v52q0 26-26 26h-58q-26 0-26-26z" fill="#D64545"/><path d="M310 184l34-22v14l-34 36zM222 172q0-34 33-34t33 34" fill="none" stroke="#D64545" stroke-width="10"/><g fill="#FFE680"><path d="M92 90h46v28H92zM232 192h46v30h-46z"/></g><path d="M98 100h32M98 108h22M238 203h32M238 212h20" stroke="#5A4632" stroke-width="3"/>',
  },
  'the-slow-train': {
    back: ['#CBE6F0', '#F2EBC4'],
    shapes:
      '<path d="M0 200q80-70 170-20t230-30v150H0z" fill="#9CC28A"/><path d="M0 246h400v54H0z" fill="#7A9A6A"/><path d="M0 250h400" stroke="#5A4632" stroke-width="7"/><rect x="40" y="160" width="130" height="72" rx="8" fill="#3F7C5A"/><rect x="184" y="160" width="130" height="72" rx="8" fill="#3F7C5A"/><path d="M328 232v-60h34q22 20 22 60z" fill="#2F5E44"/><g fill="#FFF3D6"><path d="M54 174h26v24H54zM92 174h26v24H92zM130 174h26v24h-26zM198 174h26v24h-26zM236 174h26v24h-26zM274 174h26v24h-26z"/></g><g fill="#2B2523"><circle cx="70" cy="238" r="11"/><circle cx="140" cy="238" r="11"/><circle cx="214" cy="238" r="11"/><circle cx="284" cy="238" r="11"/><circle cx="350" cy="238" r="11"/></g><path d="M246 196q-8-16 2-20t4-10q10 2 6 14t-2 16z" fill="#C9B037"/>',
  },
  'the-secret-of-sleep': {
    back: ['#2D2A5A', '#7F6BB0'],
    shapes:
      '<path d="M300 50a36 36 0 1 0 30 60 44 44 0 0 1-30-60z" fill="#FFF1B8"/><rect x="50" y="190" width="300" height="56" rx="12" fill="#EDE6F7"/><rect x="40" y="150" width="16" height="110" rx="6" fill="#5A4632"/><rect x="344" y="180" width="16" height="80" rx="6" fill="#5A4632"/><rect x="64" y="160" width="86" height="40" rx="18" fill="#fff"/><path d="M140 196q10-46 110-40t98 44v30H140z" fill="#7C9CE6"/><circle cx="118" cy="162" r="24" fill="#EDBE9A"/><path d="M94 160q4-30 30-26 20 4 20 20-24-8-50 6z" fill="#3B2A26"/><path d="M108 168q6 5 11 0" stroke="#3B2A26" stroke-width="3" fill="none"/><g fill="none" stroke="#fff" stroke-width="5"><path d="M160 110h16l-16 20h16M190 76h22l-22 26h22"/></g>',
  },
  'noodles-for-one': {
    back: ['#F7D9B8', '#DD8E5C'],
    shapes:
      '<path d="M30 40h26v200H30zM344 40h26v200h-26z" fill="#8A5F3C"/><path d="M0 236h400v64H0z" fill="#6B4630"/><path d="M96 146h208q-6 84-72 90h-64q-66-6-72-90z" fill="#B92B27"/><ellipse cx="200" cy="146" rx="104" ry="22" fill="#F6E0A8"/><path d="M124 146q18-14 36 0t36 0 36 0 36 0M140 154q16-10 32 0t32 0 32 0" fill="none" stroke="#D9A441" stroke-width="5"/><circle cx="238" cy="140" r="15" fill="#fff"/><circle cx="238" cy="140" r="7" fill="#F4A93C"/><path d="M150 40l36 96M168 36l26 98" stroke="#5A3A24" stroke-width="7" stroke-linecap="round"/>',
  },
  'paper-cuts': {
    back: ['#FFF7EA', '#F6E3C5'],
    shapes:
      '<circle cx="200" cy="150" r="108" fill="none" stroke="#C62828" stroke-width="10"/><path d="M130 190q-10-60 44-70 10-30 34-30l-6 14 20-6-8 16 16 4-14 8q14 4 18 18 34-4 44-40 24 60-20 96-30 24-70 16-40 0-58-26z" fill="#C62828"/><circle cx="214" cy="112" r="4" fill="#FFF7EA"/><path d="M232 118l18 4-16 8z" fill="#C62828"/><path d="M160 166q20 18 48 6M166 182q22 14 50 2M264 120q4 26-14 44" fill="none" stroke="#FFF7EA" stroke-width="5" stroke-linecap="round"/><path d="M186 214v26M212 214v26" stroke="#C62828" stroke-width="7"/>',
  },
  'the-repair-cafe': {
    back: ['#DDEBE6', '#B8D2C8'],
    shapes:
      '<path d="M0 236h400v64H0z" fill="#8A6A4A"/><rect x="96" y="130" width="170" height="106" rx="24" fill="#C9D1D6"/><path d="M124 130v-30q0-12 14-12h30q14 0 14 12v30zM190 130v-24q0-10 12-10h26q12 0 12 10v24z" fill="#D9954A"/><rect x="120" y="156" width="20" height="50" rx="8" fill="#8B969C"/><circle cx="236" cy="206" r="10" fill="#D64545"/><g transform="rotate(28 310 160)"><rect x="300" y="90" width="22" height="66" rx="9" fill="#F4A93C"/><path d="M307 156h8v70l-4 8-4-8z" fill="#6E777C"/></g><path d="M60 236q-30-30-10-60t36 6" fill="none" stroke="#3B3634" stroke-width="6" stroke-linecap="round"/>',
  },
  'the-island-without-cars': {
    back: ['#A9DDF0', '#E6F7F3'],
    shapes:
      '<circle cx="70" cy="64" r="28" fill="#FFE08A"/><path d="M0 210q50-14 100 0t100 0 100 0 100 0v90H0z" fill="#3FA0C4"/><path d="M60 232q20-70 140-70t140 70q-140 40-280 0z" fill="#E9D5A0"/><path d="M84 214q30-40 116-40t116 40q-116 26-232 0z" fill="#7FB08A"/><path d="M150 186v-34l24-20 24 20v34z" fill="#fff"/><path d="M142 154l32-28 32 28z" fill="#D6704A"/><g fill="none" stroke="#2B3A4A" stroke-width="5"><circle cx="236" cy="196" r="16"/><circle cx="286" cy="196" r="16"/><path d="M236 196l18-28h24l8 28M254 168l12 28h-30M274 160h12M248 162h12"/></g>',
  },
  'learning-from-mistakes': {
    back: ['#E5E0F5', '#C6BCE8'],
    shapes:
      '<g transform="rotate(-5 200 150)"><rect x="96" y="50" width="208" height="200" rx="8" fill="#fff"/><path d="M120 50v200" stroke="#F58A8A" stroke-width="3"/><path d="M96 84h208M96 112h208M96 140h208M96 168h208M96 196h208M96 224h208" stroke="#D5DCE8" stroke-width="2"/><path d="M134 106h60M134 134h110M134 162h44M134 190h90" stroke="#3B4A6B" stroke-width="6" stroke-linecap="round"/><path d="M196 150q18 16 40 0M130 200q50 14 100 0" fill="none" stroke="#D64545" stroke-width="5" stroke-linecap="round"/></g><path d="M286 210V120l40-10v88" fill="none" stroke="#2B2A4A" stroke-width="8"/><ellipse cx="274" cy="212" rx="15" ry="11" fill="#2B2A4A"/><ellipse cx="314" cy="200" rx="15" ry="11" fill="#2B2A4A"/>',
  },
  'the-octopus-who-went-home': {
    back: ['#0F4C75', '#1B7A9C'],
    shapes:
      '<circle cx="318" cy="150" r="62" fill="#6E8790"/><circle cx="318" cy="150" r="46" fill="#0A2E46"/><path d="M128 150q0-66 58-66t58 66q0 30-16 42h-84q-16-12-16-42z" fill="#E8705A"/><g fill="none" stroke="#E8705A" stroke-width="17" stroke-linecap="round"><path d="M148 186q-10 50-60 44M168 194q0 50-40 62M190 196q6 46-14 66M212 194q14 40 4 64M228 184q30 36 70-14"/></g><circle cx="168" cy="142" r="11" fill="#fff"/><circle cx="206" cy="142" r="11" fill="#fff"/><circle cx="171" cy="142" r="5"/><circle cx="209" cy="142" r="5"/><g fill="#fff" opacity=".5"><circle cx="80" cy="90" r="8"/><circle cx="96" cy="60" r="5"/><circle cx="70" cy="50" r="4"/></g>',
  },
  'the-tea-bag-by-mistake': {
    back: ['#F1E7D0', '#D8C197'],
    shapes:
      '<ellipse cx="190" cy="246" rx="130" ry="16" fill="#C2A877"/><path d="M84 120h200v60q0 60-60 60h-80q-60 0-60-60z" fill="#fff"/><path d="M284 138q50 0 44 36t-52 34" fill="none" stroke="#fff" stroke-width="14"/><ellipse cx="184" cy="122" rx="100" ry="20" fill="#B5651D"/><path d="M214 116q20-70 66-66" fill="none" stroke="#8A7A5A" stroke-width="3"/><path d="M272 38h34v34h-34z" fill="#4F8F5C"/><path d="M150 112l14-12h24l14 12v8h-52z" fill="#E9D5A0"/>',
  },
  'the-walking-bus': {
    back: ['#C9E7F5', '#F8F1D0'],
    shapes:
      '<path d="M0 230h400v70H0z" fill="#A9AEB3"/><path d="M20 262h40M100 262h40M180 262h40M260 262h40M340 262h40" stroke="#fff" stroke-width="6"/><g stroke="#3B4A6B" stroke-width="8" stroke-linecap="round"><path d="M66 200l-8 40M72 200l10 40M126 210l-8 30M130 210l10 30M180 210l-8 30M184 210l10 30M234 210l-8 30M238 210l10 30M288 210l-8 30M292 210l10 30M344 200l-8 40M350 200l10 40"/></g><g fill="#F4C430"><rect x="52" y="138" width="34" height="66" rx="12"/><rect x="114" y="168" width="28" height="46" rx="11"/><rect x="168" y="168" width="28" height="46" rx="11"/><rect x="222" y="168" width="28" height="46" rx="11"/><rect x="276" y="168" width="28" height="46" rx="11"/><rect x="330" y="138" width="34" height="66" rx="12"/></g><g fill="#E9B48A"><circle cx="69" cy="122" r="15"/><circle cx="128" cy="154" r="14"/><circle cx="182" cy="154" r="14"/><circle cx="236" cy="154" r="14"/><circle cx="290" cy="154" r="14"/><circle cx="347" cy="122" r="15"/></g><path d="M364 150l16-50" stroke="#5A4632" stroke-width="5"/><circle cx="380" cy="92" r="15" fill="#D64545"/>',
  },
  'bridges-that-grow': {
    back: ['#BFE0C4', '#E9F3D8'],
    shapes:
      '<path d="M0 256h400v44H0z" fill="#4FA3B8"/><path d="M0 300V120q60-10 70 60t20 120zM400 300V120q-60-10-70 60t-20 120z" fill="#5A7A4A"/><g fill="none" stroke="#6B4A30" stroke-linecap="round"><path d="M50 176q150 60 300 0" stroke-width="16"/><path d="M46 140q154 70 308 0M46 150q154 50 308 6" stroke-width="6"/><path d="M100 160l6 34M150 172l4 36M200 176v36M250 172l-4 36M300 160l-6 34" stroke-width="5"/><path d="M56 176q-10 60 14 110M344 176q10 60-14 110" stroke-width="9"/></g><circle cx="40" cy="90" r="56" fill="#3F7A4A"/><circle cx="362" cy="90" r="56" fill="#3F7A4A"/><g stroke="#9FC6D6" stroke-width="3"><path d="M150 30l-8 24M200 16l-8 24M250 34l-8 24M176 80l-8 24M232 84l-8 24"/></g>',
  },
  'the-coffee-nap': {
    back: ['#F3DFC1', '#C99B6B'],
    shapes:
      '<path d="M0 232h400v68H0z" fill="#7A5236"/><circle cx="132" cy="150" r="62" fill="#fff"/><circle cx="132" cy="150" r="52" fill="#FBF4E6"/><path d="M132 150v-38M132 150l26 18" stroke="#3B2A20" stroke-width="7" stroke-linecap="round"/><path d="M86 92q-14-2-18 12M178 92q14-2 18 12" fill="none" stroke="#D64545" stroke-width="14" stroke-linecap="round"/><path d="M226 160h98v36q0 36-36 36h-26q-36 0-36-36z" fill="#D64545"/><path d="M324 170q28 0 24 22t-30 18" fill="none" stroke="#D64545" stroke-width="9"/><ellipse cx="275" cy="161" rx="49" ry="10" fill="#4A2E1C"/><g fill="none" stroke="#fff" stroke-width="6"><path d="M252 128h16l-16 20h16M278 88h22l-22 26h22"/></g>',
  },
  'the-bird-that-flew-one-day': {
    back: ['#8ECDF0', '#E8F6FB'],
    shapes:
      '<g fill="#fff" opacity=".9"><ellipse cx="80" cy="80" rx="46" ry="16"/><ellipse cx="330" cy="200" rx="50" ry="16"/></g><path d="M200 60l70 70-70 90-70-90z" fill="#D64545"/><path d="M200 60v160M130 130h140" stroke="#FFF3D6" stroke-width="5"/><path d="M200 60l70 70h-70z" fill="#F4C95D"/><path d="M200 220q-30 20 0 36t0 40" fill="none" stroke="#D64545" stroke-width="4"/><path d="M188 240l24-8v16zM188 272l24-8v16z" fill="#3F7CA6"/><g fill="none" stroke="#8A5F3C" stroke-width="7" stroke-linecap="round"><path d="M286 70q16-24 34 0q18-24 34 0"/></g>',
  },
  'the-colour-nobody-could-name': {
    back: ['#F5F2EA', '#E4DFD2'],
    shapes:
      '<path d="M60 60h40v180H60z" fill="#CFEAF8"/><path d="M100 60h40v180h-40z" fill="#9FD3F0"/><path d="M140 60h40v180h-40z" fill="#6BB6E6"/><path d="M180 60h40v180h-40z" fill="#3F93D6"/><path d="M220 60h40v180h-40z" fill="#2A6DB8"/><path d="M260 60h40v180h-40z" fill="#1D4C91"/><path d="M300 60h40v180h-40z" fill="#12306A"/><path d="M200 36v228" stroke="#D64545" stroke-width="6" stroke-dasharray="14 10"/>',
  },
  'the-economics-of-queues': {
    back: ['#DCE7EE', '#B9CBD8'],
    shapes:
      '<g fill="#2F5E8C"><rect x="60" y="40" width="70" height="46" rx="6"/><rect x="165" y="40" width="70" height="46" rx="6"/><rect x="270" y="40" width="70" height="46" rx="6"/></g><g fill="#F08A3C"><circle cx="95" cy="118" r="13"/><circle cx="95" cy="150" r="13"/><circle cx="95" cy="182" r="13"/><circle cx="95" cy="214" r="13"/><circle cx="95" cy="246" r="13"/></g><g fill="#4F8F5C"><circle cx="200" cy="118" r="13"/><circle cx="200" cy="150" r="13"/></g><g fill="#7C5CFC"><circle cx="305" cy="118" r="13"/><circle cx="305" cy="150" r="13"/><circle cx="305" cy="182" r="13"/></g><path d="M120 246q40-6 60-50M180 196l-14 8M180 196l2 16" stroke="#D64545" stroke-width="6" fill="none" stroke-linecap="round"/>',
  },
  'the-forgetting-curve': {
    back: ['#EFE7FA', '#CDBBEC'],
    shapes:
      '<rect x="60" y="50" width="280" height="196" rx="12" fill="#fff"/><path d="M90 74v146h226" fill="none" stroke="#8A80A8" stroke-width="5"/><path d="M94 84q16 96 70 112V96q20 70 66 84V104q24 44 82 52" fill="none" stroke="#7C5CFC" stroke-width="8" stroke-linejoin="round"/><g fill="#F4A93C"><circle cx="164" cy="96" r="9"/><circle cx="230" cy="104" r="9"/></g>',
  },
  'salt-roads': {
    back: ['#F6D7A0', '#E9A566'],
    shapes:
      '<circle cx="310" cy="70" r="32" fill="#FFF1C9"/><path d="M0 200q100-60 200-10t200-30v140H0z" fill="#D98B4A"/><path d="M0 250q140-50 400 0v50H0z" fill="#C4763A"/><g fill="#5A3A24"><path d="M90 200q4-34 26-36 4-24 18-22t14 24q24 0 26 30v44h-9v-34h-48v34h-9v-36zM92 196l-16-34-14-2 4-12 18 2 18 38z"/><path d="M226 204q4-30 24-32 4-22 16-20t12 22q22 0 24 28v40h-8v-32h-44v32h-8v-34zM228 200l-14-30-14-2 4-11 17 2 16 34z"/></g><g fill="#fff"><rect x="112" y="176" width="20" height="24" rx="4"/><rect x="144" y="178" width="20" height="24" rx="4"/><rect x="246" y="182" width="18" height="22" rx="4"/><rect x="276" y="184" width="18" height="22" rx="4"/></g>',
  },
  'the-case-for-boredom': {
    back: ['#CFE3E8', '#EAF1EC'],
    shapes:
      '<rect x="56" y="46" width="180" height="150" rx="6" fill="#fff"/><path d="M68 58h72v126H68zM152 58h72v126h-72z" fill="#A9D5E8"/><ellipse cx="110" cy="96" rx="26" ry="10" fill="#fff"/><ellipse cx="190" cy="128" rx="26" ry="10" fill="#fff"/><path d="M0 226h400v74H0z" fill="#A98A6A"/><path d="M260 226q0-64 40-64t40 64z" fill="#4F8F5C"/><circle cx="296" cy="142" r="26" fill="#EDBE9A"/><path d="M270 140q2-34 30-32 26 2 24 30-24-12-54 2z" fill="#3B2A26"/><path d="M262 214l20-48" stroke="#EDBE9A" stroke-width="13" stroke-linecap="round"/><circle cx="284" cy="146" r="3"/>',
  },
  'a-map-is-an-argument': {
    back: ['#BFD9E6', '#E7EFE6'],
    shapes:
      '<circle cx="134" cy="146" r="76" fill="#F08A3C"/><g fill="none" stroke="#FFD9A8" stroke-width="4"><ellipse cx="134" cy="146" rx="34" ry="76"/><path d="M58 146h152M70 106h128M70 186h128M134 70v152"/></g><path d="M230 90q16 56 0 112 20 0 30-18-4-40 0-76-10-18-30-18zM270 90q14 56 0 112 20 0 28-18-4-40 0-76-8-18-28-18zM308 90q14 56 0 112 20 0 28-18-4-40 0-76-8-18-28-18z" fill="#F4A93C"/>',
  },
  'the-last-handwritten-letter': {
    back: ['#F3E6D8', '#E0C7AE'],
    shapes:
      '<g transform="rotate(-7 200 150)"><rect x="84" y="84" width="220" height="146" rx="6" fill="#FFFDF6"/><path d="M84 90l110 80 110-80" fill="none" stroke="#D9C7AE" stroke-width="5"/><rect x="256" y="96" width="36" height="42" fill="#D64545"/><path d="M262 102h24v30h-24z" fill="#F8DCC8"/><path d="M190 190h80M190 206h56" stroke="#4A5A7A" stroke-width="5" stroke-linecap="round"/></g><path d="M300 240q-30-90 40-170 10 80-30 150z" fill="#3F7CA6"/><path d="M300 240l24-100" stroke="#fff" stroke-width="3"/>',
  },
  'the-carpenter-and-the-sea': {
    back: ['#1D3557', '#457B9D'],
    shapes:
      '<path d="M0 226q50-18 100 0t100 0 100 0 100 0v74H0z" fill="#16324F"/><circle cx="240" cy="140" r="82" fill="#D9A441"/><circle cx="240" cy="140" r="68" fill="#FFFBEF"/><path d="M240 84v10M240 186v10M184 140h10M286 140h10" stroke="#3B2A20" stroke-width="5"/><path d="M240 140V98M240 140l34 18" stroke="#3B2A20" stroke-width="6" stroke-linecap="round"/><rect x="230" y="40" width="20" height="20" rx="5" fill="#D9A441"/><path d="M48 222h96l-16 28H66z" fill="#8A5F3C"/><path d="M92 222V130M96 136q40 16 0 70zM88 146q-34 14 0 62z" stroke="#5A3A24" stroke-width="4" fill="#FFF3D6"/>',
  },
  'the-price-of-nothing': {
    back: ['#FBE3E8', '#EFB8C4'],
    shapes:
      '<path d="M0 236h400v64H0z" fill="#B5788A"/><circle cx="130" cy="186" r="48" fill="#4A2A1C"/><path d="M92 168q38-40 76 0" fill="none" stroke="#6B4230" stroke-width="10" stroke-linecap="round"/><path d="M246 230l14-70q16-28 32 0l14 70z" fill="#C9D1D6"/><path d="M276 146l10-22" stroke="#C9D1D6" stroke-width="5"/><path d="M92 70h76v44H92zM240 56h76v54h-76z" fill="#fff"/><g font-family="sans-serif" font-weight="700" text-anchor="middle"><text x="130" y="103" font-size="30" fill="#3B2A26">14¢</text><text x="278" y="98" font-size="42" fill="#D64545">0¢</text></g>',
  },
  'the-chilli-comes-to-china': {
    back: ['#FFE2B8', '#F3A06B'],
    shapes:
      '<path d="M150 90q100-10 120 60t-60 110q30-60-10-94t-50-76z" fill="#D6281F"/><path d="M110 110q-20 70 30 110t90 30q-60-30-70-80t-50-60z" fill="#B91C16"/><path d="M150 92q-6-30 20-52M110 112q-16-24-2-52" fill="none" stroke="#3F7A3A" stroke-width="10" stroke-linecap="round"/><path d="M136 88q16-14 34 4-14 16-34-4zM96 108q12-16 32 0-12 16-32 0z" fill="#4F8F4A"/><path d="M190 116q44 12 48 62" fill="none" stroke="#F58A7A" stroke-width="7" stroke-linecap="round"/><path d="M300 60l-8 130q-4 30 8 50 12-20 8-50z" fill="#8A5F3C"/><path d="M292 190q-4 30 8 50 12-20 8-50z" fill="#2B2523"/>',
  },
  'the-doctor-who-counted': {
    back: ['#DDEFF2', '#A9D0D8'],
    shapes:
      '<path d="M84 178h232q-10 76-76 76h-80q-66 0-76-76z" fill="#fff"/><ellipse cx="200" cy="178" rx="116" ry="22" fill="#8FCBE0"/><g fill="#EDBE9A"><path d="M104 90q40-8 70 30l26 40q8 16-8 20t-24-12l-44-28-40-6z"/><path d="M296 90q-40-8-70 30l-26 40q-8 16 8 20t24-12l44-28 40-6z"/></g><path d="M80 78h34v62H80zM286 78h34v62h-34z" fill="#2F4A5E"/><g fill="#fff" opacity=".9"><circle cx="170" cy="176" r="10"/><circle cx="192" cy="186" r="13"/><circle cx="222" cy="178" r="11"/><circle cx="246" cy="186" r="7"/></g><path d="M200 30q14 20 0 30-14-10 0-30z" fill="#3F9AC9"/>',
  },
  'the-song-only-you-can-hear': {
    back: ['#FDE9C9', '#F2C078'],
    shapes:
      '<path d="M0 226h400v74H0z" fill="#8A5F3C"/><path d="M70 190q30-20 60-6l60 18q12 6 4 14l-60 0-70 12z" fill="#EDBE9A"/><g fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"><path d="M206 206q10 8 0 18M220 198q16 14 0 34"/></g><path d="M60 40h150q16 0 16 16v68q0 16-16 16h-70l-26 26v-26H60q-16 0-16-16V56q0-16 16-16z" fill="#fff"/><path d="M104 112V70l44-10v42" fill="none" stroke="#7C5CFC" stroke-width="7"/><ellipse cx="94" cy="113" rx="12" ry="9" fill="#7C5CFC"/><ellipse cx="138" cy="103" rx="12" ry="9" fill="#7C5CFC"/><path d="M262 60h80q14 0 14 14v48q0 14-14 14h-20l-16 18v-18h-44q-14 0-14-14V74q0-14 14-14z" fill="#fff" opacity=".8"/><path d="M288 86q4-14 16-12t10 16-12 16M302 120v2" fill="none" stroke="#8A5F3C" stroke-width="7" stroke-linecap="round"/>',
  },
  'the-church-that-took-a-walk': {
    back: ['#CFE0EC', '#F4EFE4'],
    shapes:
      '<path d="M0 236h400v64H0z" fill="#8FA39A"/><path d="M200 36l110 170H90z" fill="#A8442F"/><path d="M200 78l66 128H134z" fill="#C0583C"/><path d="M186 206v-44q14-16 28 0v44z" fill="#4A2A1C"/><path d="M200 100v30M190 110h20" stroke="#FFF3D6" stroke-width="5"/><rect x="76" y="206" width="248" height="14" fill="#4A555C"/><g fill="#2B2523"><circle cx="96" cy="232" r="12"/><circle cx="126" cy="232" r="12"/><circle cx="156" cy="232" r="12"/><circle cx="186" cy="232" r="12"/><circle cx="216" cy="232" r="12"/><circle cx="246" cy="232" r="12"/><circle cx="276" cy="232" r="12"/><circle cx="306" cy="232" r="12"/></g><path d="M336 130h40M336 150h28M336 170h36" stroke="#fff" stroke-width="6" stroke-linecap="round"/>',
  },
  'a-language-comes-back': {
    back: ['#FFD59A', '#FF9E7A'],
    shapes:
      '<circle cx="200" cy="190" r="70" fill="#FFF1C9"/><path d="M0 214q50-16 100 0t100 0 100 0 100 0v86H0z" fill="#2F8F9D"/><path d="M60 60h130q16 0 16 16v56q0 16-16 16h-78l-26 24v-24H60q-16 0-16-16V76q0-16 16-16z" fill="#fff"/><path d="M70 92h106M70 116h70" stroke="#2F8F9D" stroke-width="8" stroke-linecap="round"/><path d="M300 250q-6-90 10-140" fill="none" stroke="#6B4A30" stroke-width="10"/><g fill="#3F7A4A"><path d="M310 110q-50-30-80 6 44-14 80-6zM310 110q40-40 78-8-46-4-78 8zM310 110q-30-50-64-44 40 10 64 44zM310 110q20-54 56-54-38 14-56 54zM310 110q-40 10-50 46 20-34 50-46zM310 110q36 8 44 40-16-30-44-40z"/></g>',
  },
  'the-art-of-getting-lost': {
    back: ['#F8E0B0', '#E8B27A'],
    shapes:
      '<path d="M40 300V110h80v190zM150 300V70h90v230zM270 300V130h84v170z" fill="#F3EAD8"/><path d="M34 112l46-34 46 34zM144 72l51-38 51 38zM264 132l48-34 48 34z" fill="#C0583C"/><g fill="#3F7CA6"><path d="M58 134h18v26H58zM88 134h18v26H88zM168 96h20v30h-20zM204 96h20v30h-20zM168 150h20v30h-20zM204 150h20v30h-20zM288 154h18v26h-18zM320 154h18v26h-18z"/></g><path d="M120 190q16 12 30 0M240 160q14 10 30 0" fill="none" stroke="#5A4632" stroke-width="3"/><path d="M246 162h10v16h-10z" fill="#D64545"/><path d="M60 290q60-50 120-20t60-40 60 10" fill="none" stroke="#D64545" stroke-width="7" stroke-dasharray="3 15" stroke-linecap="round"/><path d="M330 250l-14-24a17 17 0 1 1 28 0z" fill="#D64545"/><circle cx="330" cy="216" r="6" fill="#fff"/>',
  },
};
