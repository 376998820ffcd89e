/// A figure that wears one of its hero's skins. Whoever walks up to it chooses that skin for him.
public class Wardrobe : Behaviour
{
    public SkinChanger figure;
    public int skin;

    public override void OnStart() => figure.ChangeSkin(skin, -1);

    public override void OnTriggerEnter(Contact contact)
    {
        var chosen = SaveManager.GetSavedData().savedGameValues.selectedSkin;
        if (contact.Other.Layer != Layers.Player || chosen[figure.playerprefabIndex] == skin) return;
        chosen[figure.playerprefabIndex] = skin;
        PlayerNetSpawner.UpdateHardwareWithSavedSkin();
        Audio.Fire(PlayerUI.UI_PlayerInfo_Switch);
    }
}
