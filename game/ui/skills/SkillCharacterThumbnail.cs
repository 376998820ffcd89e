/// In the row of heroes: a mark for each skill or skin that players own, and a sprout on those that they can buy now.
public class SkillCharacterThumbnail : Behaviour
{
    public SceneObject[] skillUnlockItem = [], skillWithinReach = [];

    public void SetUnlockState(int skillIndex, bool unlock, bool isWithinReach)
    {
        skillUnlockItem[skillIndex].Active = unlock;
        skillWithinReach[skillIndex].Active = isWithinReach && !unlock;
    }
}
