namespace Brondelix.Content;

/// The boss's life: a tube held by a bramble, at the foot of the screen.
public static class BossBar
{
    const float Width = 640, TubeStart = 86, Length = Width - TubeStart - 62;   // units; the tube starts behind the portrait
    const float PortraitEnd = 122;                                              // units from the left that the portrait covers
    const float SmallestFill = (PortraitEnd + 28 - TubeStart) / Length;         // share of the tube that stays filled as long as the boss lives: just enough to show beside the portrait

    public static void AddTo(PlayerUI ui)
    {
        var bar = ui.interfaceGO.Part("Boss").Put(-Width / 2 - 6, 42, 0, 0, level: 0).With<BossBarPlace>(p => (p.width, p.overhang) = (Width + 100, 16)).Off();
        var rising = bar.PartFromTopLeft("Rising").PlaysInGameTime(MenuMotions.Slide(0, -130));
        rising.FadesNearHeroes(-20, -100, Width + 20, 140);
        rising.StretchedPicture("hud/boss-tube", 40, -38, Width - 40, 72);
        var inside = rising.PartFromTopLeft("Inside", TubeStart, -10, Length, 20);
        Image lost = inside.AddLostLife(lastDrop: SmallestFill), life = inside.AddJuice("hud/juice-boss", lastDrop: SmallestFill);
        var title = rising.PartFromTopLeft("Name", 118, -60, Width - 180, 44).LightWords("", 32, TextAlignment.Left).Get<Text>();

        var head = rising.PartFromTopLeft("Portrait", 50, -24);
        head.Pin("hud/boss-ring", size: 1.04f);
        var face = head.Pin("hud/faces/centipede", size: 1.04f);
        head.Pin("hud/boss-front", size: 1.04f);
        var portrait = head.Add<BossPortrait>(p => (p.face, p.title, p.unknownFace) = (face, title, Drawings.Art("hud/faces/beetle")));
        Image[] toCome = [.. Enumerable.Range(0, 2).Select(i => rising.PartFromTopLeft("To come", Width + 30 + 34 * i, 0).Pin("hud/boss-pot", size: 0.8f).Get<Image>())];
        Image[] notches = [.. Enumerable.Range(0, 2).Select(_ => Notch(inside.PartFromTopLeft("Notch")))];
        foreach (var each in toCome.Concat(notches)) each.Object.Off();
        ui.bossLifeBarInfo =
            new() { barsToCome = toCome, notches = notches, handler = bar, lifeTransform = inside.Transform, colorChange = life, hitGauge = lost, portrait = portrait, renderers = [.. bar.GetAllBelow<Image>(true)] };
    }

    static Image Notch(SceneObject o) => o.Tuned<CanvasRect>(r => r.AnchorAt(0.5f, 0.5f).Size = new(5, 26))
        .Add<Image>(i => (i.color, i.takesPointer) = (Color.Hex("#ffe9c4"), false));

    /// Sets the face and the name that the bar shows for this boss.
    public static SceneObject ShowsOnBossBar(this SceneObject boss, string face, string nameTerm, string lineTerm = null) =>
        boss.With<BossFace>(f =>
            (f.calm, f.hurt, f.nameTerm, f.secondLineTerm) = (HeroPanels.Face(face), HeroPanels.Face(face, "-hurt"), nameTerm, lineTerm ?? nameTerm + "Text"));
}
