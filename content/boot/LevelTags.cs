namespace Brondelix.Content;

/// The list of levels: paper tags on a string.
static class LevelTags
{
    public static void Hang(SceneObject hud)
    {
        SceneObject tag = null, panel = null, shade = null;
        var list = new SceneObject("Levels", hud.Transform).With<CanvasRect>(r => r.Fill());
        list.Child("Shade", o => shade = o.With<CanvasRect>(r => r.Fill()).With<Image>(i => i.color = Color.Hex("#1d1238").WithAlpha(0.55f)));
        list.Child("Panel", o => panel = o.With<CanvasRect>(r => r.HangAt(0, 0, new(64, 40)).Size = new(360, 300))
            .Child("Tag", t => tag = t.With<CanvasRect>(r => r.HangAt(0, 1).Size = new(330, 58))
                .With<Image>(image => (image.sprite, image.kind) = (Drawings.Art("hud/tag"), ImageKind.Sliced))
                .Child("Name", name => name.With<CanvasRect>(r => (r.Fill().OffsetMin, r.OffsetMax) = (new(58, 4), new(-14, -4)))
                    .With<Text>(label => (label.size, label.smallestSize, label.outline, label.side) = (25, 14, 0, TextSide.Left)))));
        list.With<LevelList>(l => (l.tag, l.panel, l.shade) = (tag, panel, shade));
    }
}
