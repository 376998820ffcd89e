namespace Brondelix.Content;

/// The level's pips, the keys, the purse, the oil and the time, in the upper right corner of the HUD.
/// They are hidden whenever the heroes' panels are hidden.
public static class CornerTags
{
    public const float Height = 184;            // units from the upper edge to below the purse and the oil

    public static void AddTo(PlayerUI ui)
    {
        var corner = ui.playerInfo.Part("Corner").Put(0, 0, 0, 0, from: 1, level: 1).FadesNearHeroes(-440, -40, 440, 230);
        PipsAndKeys(ui, corner);
        Purse(ui, corner.PartFromTopLeft("Purse", -198, 112)); // at the very edge, where the purse covers little, because it also shows in fights
        Oil(ui, ui.playerInfo.Part("Oil").Put(-440, 0, 0, 0, from: 1, level: 1).FadesNearHeroes(0, 0, 232, 76));
        ui.inGameTimerUI = corner.PartFromTopLeft("Time", -176, Height).Off();
        ui.inGameTimerUI.StretchedPicture("hud/hint", 0, 0, 168, 68);
        ui.inGameTimerUI.Pin("icons/clock", 32, 32, 0.8f);
        ui.inGameTimerText = ui.inGameTimerUI.PartFromTopLeft("Count", 63, 10, 96, 44).Words(null, 32, side: TextAlignment.Left).Get<Text>();
    }

    static void PipsAndKeys(PlayerUI ui, SceneObject corner)
    {
        const float Pips = -308, Keys = -106;
        ui.collectibleInfo = corner.PartFromTopLeft("Finds").With<CanvasGroup>(g => g.alpha = 0).Off();
        (ui.coinCollectibleText, var pip) = Count(ui.collectibleInfo.PartFromTopLeft("Pips", Pips, 2), 196, Pickups.LargePipArt);
        (ui.keyCollectibleText, ui.keyIcon) = Count(ui.collectibleInfo.PartFromTopLeft("Keys", Keys, 2), 98, "icons/key");
        ui.coinTotalStyle = "<size=23><color=#8a4f3a>";
        ui.pipCountGoal = corner.PartFromTopLeft("Into the count", Pips + 27, 61).AsFlightGoal(pip); // where flying pips go: it stays in place even while the count of pips is hidden
    }

    static (Text count, ClipPlayer icon) Count(SceneObject tag, float width, string art)
    {
        tag.StretchedPicture("hud/tag-hung", 0, 0, width, 92);
        var icon = tag.PartFromTopLeft("Icon", 27, 59);
        icon.Pin(art).Object.Turned(6);
        return (tag.PartFromTopLeft("Count", 56, 36, width - 64, 46).Words(null, 36).Tuned<Text>(t => t.wraps = false).Get<Text>(), icon.WithClips(GaugeMotions.Hop));
    }

    static void Purse(PlayerUI ui, SceneObject place)
    {
        var paper = place.StretchedPicture("hud/hint", 0, 0, 190, 70);
        var icon = paper.PartFromTopLeft("Icon", 28, 32);
        icon.Pin("icons/purse", size: 0.9f).Object.Turned(6);
        paper.PartFromTopLeft("Words", 62, 8, 112, 26).Words("Results/Purse", 21, Palette.Brown, TextAlignment.Left);
        ui.purse = place.Add<PurseTag>(tag =>
        {
            tag.group = paper.Add<CanvasGroup>(g => g.alpha = 0);
            tag.total = Figure("Total", 62, Palette.Ink, TextAlignment.Left);
            tag.gain = Figure("Gain", 114, Palette.Gain, TextAlignment.Right);
            tag.goal = place.PartFromTopLeft("Into the purse", 28, 32).AsFlightGoal(icon.WithClips(GaugeMotions.Hop));
        });

        Text Figure(string name, float x, Color color, TextAlignment side) => paper.PartFromTopLeft(name, x, 28, 56, 34).Words(null, 28, color, side)
            .Tuned<Text>(t => t.wraps = false).Get<Text>();
    }

    static void Oil(PlayerUI ui, SceneObject place)
    {
        ui.playerInfo.GetBelow<LanternRow>(true).oil = place.Get<CanvasRect>();
        var block = place.PartFromTopLeft("Block").With<CanvasGroup>(g => g.alpha = 0);
        block.WithClips(MenuMotions.Slide(250, 0));
        var shaken = block.PartFromTopLeft("Shaken", 116, 38);
        var paper = shaken.Part("Paper").Put(0, 0, 232, 76).Stretched("hud/hint");
        var icon = paper.PartFromTopLeft("Icon", 34, 32);
        icon.Pin("icons/checkpoint", size: 1.15f).Object.Turned(-4);
        paper.PartFromTopLeft("Words", 68, 11, 146, 32).Words("Heroes/Checkpoint", 24);
        var juice = paper.StretchedPicture("hud/tube", 68, 43, 144, 20).Part("Inside").Inset(4, 3.5f, 4, 3.5f).AddJuice("hud/juice-power", lastDrop: 0.1f);
        ui.checkpointInfo =
            new() { handler = block, checkpointBonusGauge = juice, anim = shaken.Add<Animator>(a => a.graph = MakeGraph()), toPlayOnNotUsable = "No" };
        var goal = place.PartFromTopLeft("Into the gauge", 34, 32).AsFlightGoal(icon.WithClips(GaugeMotions.Hop));
        (ui.checkPointGaugeUI, ui.checkPointGaugeWorld) = (goal.Transform, goal.pointInLevel);
    }

    static AnimatorGraph MakeGraph()
    {
        var graph = new AnimatorGraph { Name = "Oil" };
        var layer = graph.Layer("Base");
        layer.State("Still", new ObjectClip("Still", 1));
        layer.State("No", new ObjectClip("No", 0.5f).Turn("Paper", (0, 0), (0.07f, 7), (0.19f, -6), (0.31f, 4), (0.5f, 0))).To("Still").AtEnd();
        return graph;
    }
}
