/// In this scene every hero knows his power, so that his gauge fills. Afterwards the players get their own skills back.
public class AllPowersLearned : Behaviour
{
    static readonly SkillType[] powers = [SkillType.powerUpRasko, SkillType.powerUpYestin, SkillType.powerUpBorrak, SkillType.powerUpPellwin];

    public SkillType[] morePowers = [];

    SkillSaveData own;

    public override void OnWake()
    {
        own = SaveManager.GetCurrentSkillSaveData();
        SaveManager.SetSkillData(new());
        foreach (var power in powers.Concat(morePowers)) SaveManager.GetCurrentSkillSaveData().AddSkillUnlocked(power, 0);
    }

    public override void OnDestroyed() => SaveManager.SetSkillData(own);
}
