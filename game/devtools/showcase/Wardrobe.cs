/// A figure of a hero in one of his skins. When any hero walks up to it, the hero that it shows puts this skin on.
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
