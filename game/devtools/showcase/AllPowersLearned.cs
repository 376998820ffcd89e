/// In this scene every hero knows his power, so that his gauge fills. Afterwards the players have what they had.
public class AllPowersLearned : Behaviour
{
    static readonly SkillType[] powers = [SkillType.powerUpRasko, SkillType.powerUpYestin, SkillType.powerUpBorrak, SkillType.powerUpPellwin];

    SavedData save;
    SkillSaveData own;

    public override void OnWake()
    {
        save = SaveManager.GetSavedData();
        (own, save.skills) = (save.skills, new());
        foreach (var power in powers) save.skills.AddSkillUnlocked(power, 0);
    }

    public override void OnDestroyed() => save.skills = own;
}
