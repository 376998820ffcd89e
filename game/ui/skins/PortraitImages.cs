/// A hero's face in each of his skins.
public class PortraitImages
{
    public Sprite[] imageList = [];         // one for each skin

    public Sprite WornBy(int hero) => imageList[Math.Clamp(SaveManager.GetSavedData().savedGameValues.GetSkinForCharacter(hero), 0, imageList.Length - 1)];
}
