import truck18 from '@edition/images/animation/truck18.png';
import truck17 from '@edition/images/animation/truck17.png';
import truck16 from '@edition/images/animation/truck16.png';
import truck15 from '@edition/images/animation/truck15.png';
import truck14 from '@edition/images/animation/truck14.png';
import truck13 from '@edition/images/animation/truck13.png';
import truck12 from '@edition/images/animation/truck12.png';
import truck11 from '@edition/images/animation/truck11.png';
import truck10 from '@edition/images/animation/truck10.png';
import truck9 from '@edition/images/animation/truck9.png';
import truck8 from '@edition/images/animation/truck8.png';
import truck7 from '@edition/images/animation/truck7.png';
import truck6 from '@edition/images/animation/truck6.png';
import truck5 from '@edition/images/animation/truck5.png';
import truck4 from '@edition/images/animation/truck4.png';
import truck3 from '@edition/images/animation/truck3.png';
import truck2 from '@edition/images/animation/truck2.png';
import truck1 from '@edition/images/animation/truck1.png';

/** The chest from full of light to empty and closed. */
export const chestFrames = {
  truck18,
  truck17,
  truck16,
  truck15,
  truck14,
  truck13,
  truck12,
  truck11,
  truck10,
  truck9,
  truck8,
  truck7,
  truck6,
  truck5,
  truck4,
  truck3,
  truck2,
  truck1,
};
