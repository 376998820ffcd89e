/// Dresses a figure of a hero, in a menu or a cutscene, in the skin that the players have chosen for him.
public class SkinChanger : Behaviour
{
    public int playerprefabIndex;               // the hero
    public SkinData[] allSkinData = SkinData.CreateDefaultSkins();
    public MeshRenderer meshRend;
    public CustomAnimator customAnimator;
    public bool autoAssignColorWhenEnable, forceToDefault;
    public bool autoUpdateOnPauseLeave;         // a skin chosen in the pause shows as soon as the pause ends

    [NotStored] public int lastSkin;
    [NotStored] public Texture lastColorIdTexture;
    bool inPause;

    public override void OnWake()
    {
        if (meshRend == null) meshRend = Get<MeshRenderer>();
        if (customAnimator == null) customAnimator = Get<CustomAnimator>();
    }

    public override void OnEnabled()
    {
        if (!autoAssignColorWhenEnable) return;
        if (SaveManager.InitDone) AutoAssignSkinAndColor();
        else TavikUtility.RunWhenTrue(this, AutoAssignSkinAndColor, static () => SaveManager.InitDone);
    }

    public override void OnFrame()
    {
        if (!autoUpdateOnPauseLeave || inPause == PauseManager.IsPaused) return;
        inPause = PauseManager.IsPaused;
        if (!inPause) AutoAssignSkinAndColor();
    }

    public void AutoAssignSkinAndColor() => ChangeSkin(SaveManager.GetSavedData().savedGameValues.GetSkinForCharacter(playerprefabIndex),
        PlayerNetSpawner.ActiveHardwareController.Find(slot => slot.playerprefabIndex == playerprefabIndex)?.index ?? -1);

    /// Changes the skin as soon as the figure's animator is ready.
    public void ChangeSkin(int id, int playerId)
    {
        if (customAnimator == null || (uint)id >= allSkinData.Length) return;
        Component host = GlobalGameplayManager.singleton.Is(out var manager) ? manager : this;
        TavikUtility.RunWhenTrue(host, () => Wear(id), () => customAnimator == null || customAnimator.initDone);
    }

    public void ChangeSkin(string newSkin, int playerId) => ChangeSkin(Array.FindIndex(allSkinData, skin => skin.Name == newSkin), -1);

    void Wear(int id)
    {
        if (customAnimator != null && LoadedSkins.GetSkin(allSkinData[id], false).Is(out var skin)) customAnimator.MeshRenderer.SharedMaterial = skin;
    }

    /// For games that mark their heroes by colour; this one doesn't.
    public void ApplyIDColor(int playerId) { }

    public void RemoveColorId()
    {
        if (customAnimator == null || !customAnimator.MeshRenderer.Is(out var mesh) || mesh.SharedMaterial == null || !mesh.SharedMaterial.GetTexture("_IdMask").Is(out var mask)) return;
        lastColorIdTexture = mask;
        mesh.Material.Set("_IdMask", (Texture)null);
    }
}
