namespace Brondelix.Content;

/// The HUD of a scene that is opened without the rest of the game. It has everything but the loading screen and the windows about saves.
public sealed class PlainHud : ContentPart
{
    public override void Add(Pack pack) => pack.AddResource(StandaloneStart.HudName, Hud.Build(Template(StandaloneStart.HudName)).Object);
}
