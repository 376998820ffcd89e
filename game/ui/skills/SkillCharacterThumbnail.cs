/// On the row of heroes: a mark for each skill that one has learned.
public class SkillCharacterThumbnail : Behaviour
{
    public SceneObject[] skillUnlockItem = [];

    public void SetUnlockState(int skillIndex, bool unlock) => skillUnlockItem[skillIndex].Active = unlock;
}
