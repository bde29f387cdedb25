/**
 * The ids of words that stay in the dictionary and the libraries but are nothing to meet by chance, as a wrong answer
 * about some other word: learners include children.
 */
export const DELICATE_WORDS: readonly string[] = `
  sex sexual sexuality sexually sexist sexism homosexual homosexuality heterosexual hetero gay lesbian
  transsexual bisexual homophobe homophobia homophobic seduce seduction lust masochism masochist
  abortion abort miscarriage contraception contraceptive aids syphilis venereal menses menstruate
  menstrual menstruation premenstrual semen sperm testis testosterone circumcision mammary
  mammogram mammography mastectomy castration
  breast bosom bra buttocks buttock nude nudity naked nakedness undress
  rape rapist harass harassment molest abuse abuser abusive maltreat mistreat mistreatment
  suicide suicidal murder murderer murderous kill killer killing slay homicide manslaughter
  massacre slaughter carnage genocide genocidal holocaust assassin assassinate assassination
  torture sadistic strangle behead decapitate dismember execution corpse cadaver carcass autopsy
  mortuary morgue coroner
  terrorist terrorism racist racism
  jesus christ christian christianity catholic protestant pagan jew jewish muslim islam islamic
  buddhism buddhist
  cocaine heroin marijuana narcotic morphine opium opiate druggie addict
  feces faecal fecal excrement urine urinate urinary defecate psychopath psycho damn`
  .trim()
  .split(/\s+/);
