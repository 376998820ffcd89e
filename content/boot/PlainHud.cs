namespace Brondelix.Content;

/// The HUD of a scene that is opened by itself: all of it but the loading screen and the windows about saves.
public sealed class PlainHud : ContentPart
{
    public override void Add(Pack pack) => pack.AddResource(StandaloneStart.HudName, Hud.Build(Template(StandaloneStart.HudName)).Object);
}
