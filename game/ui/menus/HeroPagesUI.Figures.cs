// The heroes themselves, in the skins that the players have chosen.
public abstract partial class HeroPagesUI
{
    const float Nearer = -0.5f;             // than their slots

    /// While the heroes are small.
    protected virtual bool ShowsSeedlings => PlayerNetSpawner.AreChildren;

    public void SpawnPrevisualizationCharacters()
    {
        for (int hero = 0; hero < characterData.Length; hero++) characterData[hero].characterPrefab = SpawnPrevisualisationPlayer(hero);
    }

    /// An empty object for a hero who has no figure.
    SceneObject SpawnPrevisualisationPlayer(int playerIndex)
    {
        var place = characterData[playerIndex];
        if (!PlayerNetSpawner.GetPlayerPrefabOfType(playerIndex, 0, ShowsSeedlings ? PlayerSubType.Child : PlayerSubType.Normal, ForceModeGetPlayerPrefab.Prefab).Is(out var template) || !template.Get<Custom2DController>().Is(out var hero)
            || hero.onlyGraphicPrefab == null) return new("Nobody", place.slotPosition);

        var figure = Copy(hero.onlyGraphicPrefab, place.slotPosition);
        figure.Layer = Layers.Art;          // the canvas draws him, and no camera besides
        figure.Transform.LocalPosition = (ShowsSeedlings ? place.cartoonBaseOffset : default).At(Nearer);
        figure.Transform.LocalScale = new(ShowsSeedlings ? place.cartoonScaleFactor : place.normalScaleFactor);
        return figure;
    }

    /// Only here: what he wears in play is what the save says.
    protected void ChangeSkin(int id, int characterIndex)
    {
        TavikDebug.LogSkin($"Call to ChangeSkin {id} {characterIndex}");
        if (characterData[characterIndex].characterPrefab.Get<SkinChanger>().Is(out var wardrobe)) wardrobe.ChangeSkin(id, -1);
    }

    /// For a moment, over something new.
    protected void Cheer(int hero)
    {
        if (characterData[hero].characterPrefab.Get<Animator>().Is(out var animator)) Run(CheerFor(animator));
    }

    static IEnumerator<Wait> CheerFor(Animator animator)
    {
        const float Joy = 2;                // real seconds
        animator.Play("Victory");
        yield return Wait.RealSeconds(Joy);
        if (animator != null) animator.Play("Pleased");
    }
}
