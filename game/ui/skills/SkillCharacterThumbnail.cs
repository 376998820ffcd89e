/// On the row of heroes: a mark for each thing that one has, and a sprout on what can be had now.
public class SkillCharacterThumbnail : Behaviour
{
    public SceneObject[] skillUnlockItem = [], skillWithinReach = [];

    public void SetUnlockState(int skillIndex, bool unlock, bool isWithinReach)
    {
        skillUnlockItem[skillIndex].Active = unlock;
        skillWithinReach[skillIndex].Active = isWithinReach && !unlock;
    }
}
