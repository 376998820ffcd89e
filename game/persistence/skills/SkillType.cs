/// The skills that heroes learn. Saves contain these numbers.
public enum SkillType
{
    coinMagnet = 0, ghostMode = 1, powerUpRasko = 2, powerUpYestin = 3, powerUpBorrak = 4, powerUpPellwin = 5, regeneration = 6,
    scenaryMask = 7, soulMagnet = 8,
}
