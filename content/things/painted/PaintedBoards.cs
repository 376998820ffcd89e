namespace Brondelix.Content;

/// Painted boards. Blue ones can be stood on while light falls on them, violet ones while none does. The origin of each is the middle of its top.
public static class PaintedBoards
{
    const float FadeTime = 0.3f, ShownTime = 3;         // seconds to appear or vanish; seconds until a board changes back

    public static SceneObject Plank() => Board("Plank", 8);
    public static SceneObject Step() => Board("Step", 8);
    public static SceneObject Shelf() => Board("Shelf", 10);

    /// A violet lid, which vanishes in light.
    public static SceneObject Lid() => Board("Lid", 10, isViolet: true);
    /// A violet loft for foes to stand on: in light, they fall.
    public static SceneObject Loft() => Board("Loft", 28, isViolet: true).With<DropsFoes>(d => d.width = 28);

    static SceneObject Board(string name, float width, bool isViolet = false)
    {
        string art = "painted/" + name.ToLowerInvariant();
        var board = Template("Painted" + name).Child("Paint", o => o.At(0, 0, 0.31f).Drawn(art + "-painted"))
            .Child("Sight", o => o.At(0, -0.6f).OnLayer(Layers.LevelDesign).Tagged("ScanPower")
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(width, 1.2f), true)));
        var real = new SceneObject("Real", board.Transform).At(0, 0, 0.3f).OnLayer(Layers.Ground)
            .With<BoxCollider>(c => (c.size, c.offset) = (new(width, 0.8f), new(0, -0.4f))).With<PlatformEffector>(p => p.arc = 150)
            .With<GroundFXInfo>(g => g.type = "Wood")
            .With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art(art + "-real"), new("Dissolve") { Name = art }));
        return board.With<Scannable>(s =>
        {
            s.otherSpriteRenderers = [real.Get<SpriteRenderer>()];
            s.toEnableOnShow = s.toDisableOnHide = [real.Get<BoxCollider>()];
            (s.showValue, s.hideValue, s.fadeShowTime, s.fadeHideTime) = (0, 1, FadeTime, FadeTime);
            (s.startHiden, s.hideWhenReceivingScan) = (!isViolet, isViolet);
            (s.autoHideAfterShow, s.autoHideAfterShowDelay) = (!isViolet, ShownTime);
            (s.autoShowAfterHide, s.autoShowAfterHideDelay) = (isViolet, ShownTime);
        });
    }
}
