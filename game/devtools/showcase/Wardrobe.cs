/// A figure in one of a hero's skins. Whoever walks up to it makes that hero wear the skin.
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
