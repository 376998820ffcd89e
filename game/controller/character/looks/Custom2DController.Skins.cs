// The skins that a character can wear.
public partial class Custom2DController
{
    public SkinData[] allSkinData = SkinData.CreateDefaultSkins();

    int currentSkinID;
    Texture lastColorIdTexture;                                 // taken off by `RemoveColorId`

    public int CurrentSkinID => currentSkinID;

    bool HasSkin(int id) => id >= 0 && id < allSkinData.Length && customAnimator != null;

    /// With `checkInitDone`, it waits until the character is ready for a skin; with `force`, it changes the skin without any check.
    public void ChangeSkin(int id, bool checkInitDone, bool force)
    {
        if (!HasSkin(id)) return;
        if (force) EffectiveChangeSkin(id);
        else if (checkInitDone) WillRunChangeSkinWhenInitDone(id);
        else if (IsInitDone() && id != currentSkinID) EffectiveChangeSkin(id);
    }

    public void ChangeSkin(string newSkin) => ChangeSkin(GetSkinID(newSkin), true, false);

    /// Puts the current skin on again.
    public void ReinitSkin() => ChangeSkin(currentSkinID, true, false);

    public void ChangeSkinToNextOne()
    {
        if (GetCurrentSkinID() is var id && id != -1) ChangeSkin((id + 1) % allSkinData.Length, true, false);
    }

    /// Returns -1 if the skeleton isn't baked into frames and wears a skin that isn't listed.
    public int GetCurrentSkinID()
    {
        if (GlobalGameParam.singleton.newAnimSystem) return currentSkinID;
        return Skeleton != null && Skeleton.Pose is { } pose ? GetSkinID(pose.Skin) : -1;
    }

    public string GetCurrentSkinName() => GetCurrentSkinID() is >= 0 and var id ? allSkinData[id].Name : "";
    public int GetSkinID(string name) => Array.FindIndex(allSkinData, skin => skin.Name == name);

    public bool IsInitDone() => customAnimator != null && customAnimator.initDone;

    public void WillRunChangeSkinWhenInitDone(int id)
    {
        if (IsInitDone()) EffectiveChangeSkin(id);
        else TavikUtility.RunWhenTrue(LevelRoutineHost, () => { if (this != null) EffectiveChangeSkin(id); }, () => this == null || IsInitDone());
    }

    public void EffectiveChangeSkin(int id)
    {
        if (LoadedSkins.GetSkin(allSkinData[id], false).Is(out var skin))
        {
            var mesh = customAnimator.MeshRenderer;
            if (mesh.HasOwnMaterial && mesh.Material != customAnimator.defaultMat) DestroyNow(mesh.Material);
            mesh.SharedMaterial = skin;
        }
        currentSkinID = id;
        if (PlayerController.Is(out var hero)) hero.WearCape(allSkinData[id].cape);
    }

    public void LoadAllSkins()
    {
        foreach (var skin in allSkinData) LoadedSkins.GetSkin(skin, false);
    }

    public void UnloadAllSkins()
    {
        foreach (var skin in allSkinData) LoadedSkins.Unload(skin);
    }

    public void RemoveColorId()
    {
        if (customAnimator == null || customAnimator.MeshRenderer is not { } mesh || mesh.SharedMaterial == null) return;
        if (mesh.SharedMaterial.GetTexture("_IdMask") is not { } mask || mask == null) return;
        lastColorIdTexture = mask;
        mesh.Material.Set("_IdMask", (Texture)null);
    }

    /// For games that mark their heroes by colour; this one doesn't.
    public void ApplyIDColor(bool forceToDefault = false) { }

    public bool ghostingFromTrigger { get; set; }

    /// Shows or hides the trail of ghosts behind the character.
    public void SetGhosting(bool value, SkeletonGhostParameters newParams)
    {
        ghostingFromTrigger = value;
        if (AnimationEventHandler == null) return;
        if (value)
        {
            newParams.ApplyNewParam(AnimationEventHandler.skeletonGhost);
            AnimationEventHandler.EnableGhostingFromController();
        }
        else AnimationEventHandler.DisableGhosting();
    }

    public void EnableShadow() => ForEachShadow(static shadow => shadow.ShowShadow());
    public void DisableShadow() => ForEachShadow(static shadow => shadow.HideShadow());
    public void DisableShadowInstant() => ForEachShadow(static shadow => shadow.HideShadowInstant());

    public void ForceShadowHidden() => ForceShadowHidden(true);

    public void ForceShadowHidden(bool force)
    {
        if (force) ForEachShadow(static shadow => shadow.ForceHidden(true));
        else ForEachShadow(static shadow => shadow.ForceHidden(false));
    }

    void ForEachShadow(Action<Tavik.Visual.CastShadowModifier> what)
    {
        if (shadows is null) return;
        foreach (var shadow in shadows)
            if (shadow != null) what(shadow);
    }
}
