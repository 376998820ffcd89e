using Tavik.Visual;

/// Effects for heroes who appear, die or are revived, each in the colour of their player.
public static class RosterEffects
{
    static readonly GlobalFxReferences none = new();

    public static GlobalFxReferences EffectNames => GlobalParam.FxList.Is(out var effects) ? effects.fxReferences : none;

    /// Shows the effect at this place. The part of the effect that is tagged "ColorChange" gets the colour.
    public static void Show(string effect, Vector2 place, Color color)
    {
        if (!string.IsNullOrEmpty(effect)) FxSpawner.SpawnFx(effect, place.WithZ(0), shown => TintMarked(shown, color));
    }

    public static void TintMarked(SceneObject thing, Color color)
    {
        if (thing.Transform.FindChildWithTagRecursive("ColorChange").Is(out var part)) IColorHelper.ApplyColorToGameObject(color, part.Object, true, true, false);
    }

    /// Sends a light from the portrait of a hero to the place where he appears.
    public static void SendLightFromPortrait(int hero, HardwareControllerAndInfo slot, Vector2 target)
    {
        if (PlayerUI.GetPlayerPortraitWorldPos(hero).Is(out var portrait)) SendPlayerLight(portrait.Position, target, slot.index);
    }

    public static void SendPlayerLight(Vector3 from, Vector2 target, int slot) => SendLight(from, target.WithZ(0), PlayerUI.GetColorOfPlayer(slot));

    /// The light keeps its own colour unless one is given.
    public static void SendLight(Vector3 from, Vector3 target, Color? color = null) => FxSpawner.SpawnFx(EffectNames.uiRespawnPlayerFx, from, shown =>
    {
        if (shown == null || !shown.Get<MoveToGame>().Is(out var flight)) return;
        flight.SetTarget(target);
        if (color is { } given) flight.ChangeColor(given);
    });

    public static void SendEffectToPortrait(string effect, Vector3 from, int panel, Color color) => FxSpawner.SpawnFx(effect, from, shown =>
    {
        if (!shown.Get<MoveToUI>().Is(out var flight)) return;
        flight.playerId = panel;
        flight.ChangeColor(color);
    });
}
