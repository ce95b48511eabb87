/** What people can sit at while they speak, by the name that a scene gives it. */
export const tables = {
  /** At home: a pot for both, two steaming bowls, soy milk and eggs, two mugs, or the last slice of a cake. */
  supper: 'pack/table/supper.png',
  bowls: 'pack/table/bowls.png',
  breakfast: 'pack/table/breakfast.png',
  tea: 'pack/table/tea.png',
  cake: 'pack/table/cake.png',
  /** Where one eats hot pot: half red, half white. */
  hotPot: 'pack/table/hotPot.png',
  /** By the window of a cafe: a coffee, and a cocoa with salt. */
  cocoa: 'pack/table/cocoa.png',
  /** With somebody's keyboard: in the game cafe, and in a club. */
  cafe: 'pack/table/cafe.png',
  training: 'pack/table/training.png',
  /** The bottle still stands on the right. */
  rightHanded: 'pack/table/rightHanded.png',
  /** With microphones, before reporters. */
  press: 'pack/table/press.png',
  /** With papers: anybody's, a doctor's, and the bureau's before and after the tea. */
  desk: 'pack/table/desk.png',
  bureau: 'pack/table/bureau.png',
  emptied: 'pack/table/emptied.png',
  doctor: 'pack/table/doctor.png',
  /** Where everybody gets a tray, and hers with noodles. */
  canteen: 'pack/table/canteen.png',
  noodles: 'pack/table/noodles.png',
  /** In a car: the back of our own seat. */
  seat: 'pack/table/seat.png',
  /** Whoever sells something, or takes it in, stands behind it. */
  counter: 'pack/table/counter.png',
  /** They sit up in bed: at home, in the dormitory, and in hospital. */
  bed: 'pack/table/bed.png',
  bunk: 'pack/table/bunk.png',
  sickbed: 'pack/table/sickbed.png',
} as const;
