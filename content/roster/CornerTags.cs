namespace Brondelix.Content;

/// The purse and the oil, in the upper right corner of the HUD.
public static class CornerTags
{
    public static void Hang(PlayerUI ui)
    {
        var purse = Tag(ui, "Purse", y: -44, "hud/tag-hung", height: 88, iconAt: -14, Pickups.LargePipArt, showTime: 4);
        ui.coinCollectibleText = purse.Transform.Find("Paper").Object.Part("Count").Inset(58, 8, 12, 32).Words(null, 36).Get<Text>();
        ui.collectibleInfo = purse;

        var oil = Tag(ui, "Oil", y: -130, "hud/hint", height: 60, iconAt: 0, "finds/oil", showTime: 5);
        var juice = oil.Transform.Find("Paper").Object.Part("Tube").Put(22, 0, 120, 24).Stretched("hud/tube")
            .Part("Inside").Inset(5, 3.8f, 4, 3.8f).Part("Juice").Stretched("hud/juice-power").Tuned<Image>(i => i.Enabled = false);
        ui.checkpointInfo = new() { handler = oil, checkpointBonusGauge = juice.Get<Image>(), anim = oil.Put<Animator>(a => a.graph = Shaking()), toPlayOnNotUsable = "No" };
    }

    static SceneObject Tag(PlayerUI ui, string name, float y, string paperArt, float height, float iconAt, string iconArt, float showTime)
    {
        var tag = ui.Object.Part(name).Put(-112, y, 196, height, from: 1, level: 1).With<CanvasGroup>(g => g.alpha = 0);
        var icon = tag.Part("Paper").Stretched(paperArt).Part("Icon").Put(26, iconAt, 58, 58, from: 0).Picture(iconArt).Tuned<Image>(i => i.keepsAspect = true);
        return tag.With<HungTag>(t => (t.group, t.icon, t.inLevel, t.showTime) = (t.Get<CanvasGroup>(), icon.Transform, new SceneObject("In the level", tag.Transform).Transform, showTime));
    }

    static AnimatorGraph Shaking()
    {
        var graph = new AnimatorGraph { Name = "Oil" };
        var layer = graph.Layer("Base");
        layer.State("Still", new ObjectClip("Still", 1));
        layer.State("No", new ObjectClip("No", 0.5f).Turn("Paper", (0, 0), (0.07f, 7), (0.19f, -6), (0.31f, 4), (0.5f, 0))).To("Still").AtEnd();
        return graph;
    }
}
