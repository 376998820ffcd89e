// The heroes themselves, in the skins that the players have chosen.
public abstract partial class HeroPagesUI
{
    const float FigureDepth = -0.5f;        // units; figures stand this much nearer than their slots

    /// Whether the heroes are still small, and so shown as seedlings.
    protected virtual bool ShowsChildForms => PlayerNetSpawner.AreHeroesInChildForm;

    public void SpawnPrevisualizationCharacters()
    {
        for (int hero = 0; hero < characterData.Length; hero++) characterData[hero].characterPrefab = SpawnPrevisualisationPlayer(hero);
    }

    /// Makes the hero's figure, or an empty object if there is none.
    SceneObject SpawnPrevisualisationPlayer(int playerIndex)
    {
        var place = characterData[playerIndex];
        if (!PlayerNetSpawner.GetPlayerPrefabOfType(playerIndex, 0, ShowsChildForms ? PlayerSubType.Child : PlayerSubType.Normal, ForceModeGetPlayerPrefab.Prefab).Is(out var template) || !template.Get<Custom2DController>().Is(out var hero)
            || hero.onlyGraphicPrefab == null) return new("Nobody", place.slotPosition);

        var figure = Copy(hero.onlyGraphicPrefab, place.slotPosition);
        figure.Layer = Layers.Art;
        figure.Transform.LocalPosition = (ShowsChildForms ? place.cartoonBaseOffset : default).WithZ(FigureDepth);
        figure.Transform.LocalScale = new(ShowsChildForms ? place.cartoonScaleFactor : place.normalScaleFactor);
        return figure;
    }

    /// Changes the figure in this menu only. In play, heroes wear what the save says.
    protected void ChangeSkin(int id, int characterIndex)
    {
        TavikDebug.LogSkin($"Call to ChangeSkin {id} {characterIndex}");
        if (characterData[characterIndex].characterPrefab.Get<SkinChanger>().Is(out var wardrobe)) wardrobe.ChangeSkin(id, -1);
    }

    /// The hero cheers for a moment about something new.
    protected void Cheer(int hero)
    {
        if (characterData[hero].characterPrefab.Get<Animator>().Is(out var animator)) Run(PlayCheer(animator));
    }

    static IEnumerator<Wait> PlayCheer(Animator animator)
    {
        const float Joy = 2;                // real seconds
        animator.Play("Victory");
        yield return Wait.RealSeconds(Joy);
        if (animator != null) animator.Play("Pleased");
    }
}
