/// Turns the leaves in front of a secret to glass while the first player plays Rasko. Players must have learned the skill `scenaryMask`.
public class SceneryMaskSkillActivator : Behaviour
{
    public AnimateColorByTrigger animateColorByTrigger;

    public override void OnFrame()
    {
        if (animateColorByTrigger != null) animateColorByTrigger.ForceTrigger = SkillList.GetSkillIsUnlock(SkillType.scenaryMask, 0) && FirstPlayerIsRasko();
    }

    static bool FirstPlayerIsRasko()
    {
        foreach (var slot in PlayerNetSpawner.hardwareController)
            if (slot.activated) return slot.spawnedPlayer.Is(out var hero) && hero.IsHero(PlayerPrefabType.Rasko);
        return false;
    }
}
