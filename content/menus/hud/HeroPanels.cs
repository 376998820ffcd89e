using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// The heroes' panels on the HUD: paper lanterns on a string along the top of the screen.
public static class HeroPanels
{
    const float FirstHookX = 70, Spacing = 234, LanternStringY = 4;
    const int LanternStringPieces = 11;         // enough for the widest screen
    public const float GlassY = 74;             // units from the hook of a hero's panel down to the middle of the paper lantern that hangs on it
    const float EmptyFill = 0.5f;               // the fill at which a gauge looks empty

    public static Sprite Face(string hero, string mood = "") => Drawings.Art(FaceArt(hero) + mood);

    /// A hero's face in each of his skins. A skin without a face of its own shows his usual one.
    public static PortraitImages Faces(string hero, string mood = "") => new()
    {
        imageList =
            [.. Skins.Of(hero).Select(skin => $"{hero}-{skin.Name}")
                .Select(worn => Face(File.Exists(Drawings.FullPathOf(FaceArt(worn) + mood + ".svg")) ? worn : hero, mood))],
    };

    static string FaceArt(string hero) => "hud/faces/" + hero.ToLowerInvariant();

    public static void AddTo(PlayerUI ui)
    {
        ui.mobileDeathArtSetting = ui.interfaceGO.Part("Dusk").Inset(-20, -20, -20, -20).With<CanvasGroup>(g => g.alpha = 0).PlaysInGameTime(GaugeMotions.Nightfall)
            .With<Image>(i => (i.sprite, i.takesPointer) = (Drawings.Art("hud/dusk"), false)).Off();
        Sign(ui.interfaceGO.PartFromTopLeft("Sign"));
        ui.charactTutobackground = ui.interfaceGO.Part("Free hero").Inset(-20, -20, -20, -20).With<CanvasGroup>(g => g.alpha = 0)
            .With<Image>(i => (i.sprite, i.color, i.takesPointer) = (Drawings.Art("hud/dusk"), Color.White.WithAlpha(0.6f), false)).Off().Get<CanvasGroup>();
        ui.playerInfo = ui.interfaceGO.Part("Heroes").With<CanvasGroup>(g => g.alpha = 0)
            .With<ClipPlayer>(p => (p.clip, p.clips, p.unscaled) = (GaugeMotions.Drop, [GaugeMotions.Pull], true));
        var row = ui.playerInfo.PartFromTopLeft("String", FirstHookX, LanternStringY);
        for (int i = -1; i < LanternStringPieces; i++) row.Pin("hud/string", i * Spacing - 3);
        // The panels are made from right to left, or the light of a hero at full power would cover the button of the hero to his left.
        ui.playerUIData = new PlayerUIData[Cast.Heroes.Length];
        for (int i = Cast.Heroes.Length - 1; i >= 0; i--) ui.playerUIData[i] = Panel(row.PartFromTopLeft(Cast.Heroes[i], i * Spacing), Cast.Heroes[i], i);
        row.With<LanternRow>(s => (s.hooks, s.lanterns) =
            ([.. ui.playerUIData.Select(panel => panel.gameObjectHandler.Get<CanvasRect>())],
                [.. ui.playerUIData.Select(panel => panel.gameObjectHandler.GetBelow<HeroLantern>(true))]));
        ui.controllerUIData = [new(), new(), new(), new()];
        ui.playerUIFxToSpawn = new() { lifeFx = Gain("Life gained", "icons/heart"), powerUpFx = Gain("Power gained", "icons/power") };
    }

    static void Sign(SceneObject tip)
    {
        var floating = tip.PartFromTopLeft("Floating").PlaysInGameTime(GaugeMotions.Float);
        tip.With<WideViewSign>(s => (s.group, s.sign, s.number) =
            (tip.Add<CanvasGroup>(g => g.alpha = 0), floating.Pin("hud/marker"), floating.PartFromTopLeft("Number", -15, -49, 30, 30)
                .Words(null, 25, Palette.Plum).Get<Text>()));
    }

    static PlayerUIData Panel(SceneObject root, string hero, int index)
    {
        var panel =
            new PlayerUIData { playerType = (PlayerType)index, gameObjectHandler = root, portraitPicture = Face(hero), PortraitAndGaugesHandler = root.PartFromTopLeft("Lantern and label") };
        var place = panel.PortraitAndGaugesHandler.PartFromTopLeft("Place").FadesNearHeroes(-56, -40, 250, 180);
        panel.calltoActionPortrait = place.PartFromTopLeft("Call", 0, GlassY).With<CanvasGroup>().PlaysInGameTime(GaugeMotions.Breathe).Off();
        panel.calltoActionPortrait.Pin("hud/light-full", size: 0.8f);
        var behind = place.PartFromTopLeft("Behind");
        panel.respawnFeedbackImage = place.Pin("hud/light-full", 0, GlassY);
        var label = Label(place, panel, index);
        var lantern = Lantern(place.PartFromTopLeft("Lantern"), panel, hero);
        var before = place.PartFromTopLeft("Before");
        FullPower(behind, before, panel, index);
        Combo(place.PartFromTopLeft("Combo", 96, 146).FadesNearHeroes(-64, -40, 128, 92).Tuned<SeeThrough>(s => s.revealsAll = true), panel, index, lantern.rims[0]);
        panel.callToActionFirstTimeAnim = place.PartFromTopLeft("Look here", 0, 156).Off();
        panel.callToActionFirstTimeAnim.PartFromTopLeft("Nods").PlaysInGameTime(GaugeMotions.Beckon).PartFromTopLeft("Points up").Turned(90).Pin("icons/play", size: 0.7f);

        var touch = place.PartFromTopLeft("Touch", -40, 30, 222, 100).PointerButton().With<SwitchCharacterButton>();
        panel.switchCharacterButton = touch.Calls(touch.Get<SwitchCharacterButton>(), nameof(SwitchCharacterButton.SwitchCharacter), index).Off().Get<Button>();
        (lantern.hero, lantern.lanternAndLabel, lantern.label, lantern.whilePlayed, lantern.touchButton) = (index, place.Transform, label, [behind, before], touch);
        return panel;
    }

    static HeroLabel Label(SceneObject place, PlayerUIData panel, int index)
    {
        var label = place.StretchedPicture("hud/label", 4, 42, 178, 72).Add<HeroLabel>();
        (label.hero, label.paper, label.gauges) = (index, label.Get<Image>(), place.PartFromTopLeft("Gauges"));
        Life(label.gauges.PartFromTopLeft("Life"), panel);
        panel.powerUpBarHandler = label.gauges.PartFromTopLeft("Power");
        panel.powerUpBar = panel.powerUpBarHandler.PartFromTopLeft("Learned").StretchedPicture("hud/tube", 32, 80, 112, 20);
        var glass = panel.powerUpBar.Inside();
        panel.powerBarImg = glass.AddJuice("hud/juice-power", EmptyFill, lastDrop: 0.09f);
        if (HeroPowers.NeedsHalfGauge(index)) glass.Part("Enough").Put(0, 0, 4, 13).With<Image>(i => (i.color, i.takesPointer) = (Palette.Cream, false));
        label.waitingGauge = label.gauges.StretchedPicture("hud/tube", -48, 134, 96, 26);
        panel.alternativeLifeBar = label.waitingGauge.Inside().AddJuice("hud/juice-life");

        label.words = place.PartFromTopLeft("Words", 52, 49, 112, 54).Words("Heroes/Join", 23).Off().Get<LocalizedText>();
        var pulsing = place.PartFromTopLeft("Button", 112, 124).PlaysInGameTime(GaugeMotions.Pulse); // below the words, because a key with a long name would cover them
        label.button = pulsing.Part("Glyph").Put(0, 0, 40, 40).Glyph(ActionId.Jump).Off().Get<ChangeImgDependingOnDevice>();
        label.countdown = place.PartFromTopLeft("Countdown").Off();
        label.countdown.PartFromTopLeft("Words", 52, 49, 82, 54).Words("Heroes/BackIn", 21);
        label.seconds = label.countdown.PartFromTopLeft("Seconds", 132, 48, 34, 54).Words(null, 42, Palette.Crimson).Get<Text>();
        return label;
    }

    static void Life(SceneObject holder, PlayerUIData panel)
    {
        (panel.lifeBarHandler, panel.lifeBar) = (holder, holder.StretchedPicture("hud/tube", 32, 48, 128, 30));
        var inside = panel.lifeBar.Inside();
        panel.hitBarImg = inside.AddLostLife(EmptyFill);
        (panel.lifeBarHit, panel.lifeBarImg) = (panel.hitBarImg.Box, inside.AddJuice("hud/juice-life", EmptyFill));
        panel.lifeBarDamageObject = inside.Part("Flash").Stretched("hud/juice-lost").Tuned<Image>(i => i.color.A = 0);
    }

    static HeroLantern Lantern(SceneObject lamp, PlayerUIData panel, string hero)
    {
        var lantern = lamp.Add<HeroLantern>();
        lantern.glass = lamp.Pin("hud/lantern");
        var ring = lamp.Pin("hud/lantern-ring");
        var within = lamp.PartFromTopLeft("Within", 0, GlassY);
        within.PartFromTopLeft("Flash").With<CanvasGroup>(g => g.alpha = 0).Pin("hud/light-full", size: 1.1f);
        var face = within.PartFromTopLeft("Face");
        (panel.portrait, lantern.moodFace) = (face.Pin(FaceArt(hero)), face.Pin(FaceArt(hero)));
        panel.portraitWorldPos = panel.portrait.Object.AsFlightGoal().pointInLevel;
        panel.deadObject = within.PartFromTopLeft("Beaten").With<CanvasGroup>().PlaysInGameTime(GaugeMotions.Rise).Off();
        lantern.soulWisp = panel.deadObject.PartFromTopLeft("Floating").PlaysInGameTime(GaugeMotions.Float).Pin("hud/wisp", 0, 2, 0.8f);
        lantern.rims = [ring, lamp.Pin("hud/lantern-front")];
        lamp.Pin("hud/lantern-gloss");
        lantern.number = lamp.PartFromTopLeft("Number", -15, 102, 30, 30).Words(null, 23, Palette.Plum).Get<Text>();
        (lantern.lamp, lantern.flash, lantern.lit, lantern.unlit) =
            (lamp.Transform, within.WithClips(GaugeMotions.LightUp), lantern.glass.sprite, Drawings.Art("hud/lantern-out"));
        (lantern.calm, lantern.hurt, lantern.happy, lantern.asleep) = (Faces(hero), Faces(hero, "-hurt"), Faces(hero, "-happy"), Faces(hero, "-asleep"));
        return lantern;
    }

    static void FullPower(SceneObject behind, SceneObject before, PlayerUIData panel, int index)
    {
        var rays = behind.PartFromTopLeft("Rays", 0, GlassY).PlaysInGameTime(GaugeMotions.Pop).Off();
        rays.PartFromTopLeft("Turning").PlaysInGameTime(GaugeMotions.SlowTurn).Pin("hud/light-full", size: 0.96f);
        var brim = panel.powerUpBar.Part("Brim").Inset(-4, -7, -6.5f, -7).Stretched("hud/juice-full").With<CanvasGroup>().PlaysInGameTime(GaugeMotions.Breathe).Off();
        panel.toEnableOnFullMana = [rays.Transform, brim.Transform];
        panel.toDisableOnNotFullMana = [rays.Transform, brim.Transform];
        panel.fullManaInput = before.PartFromTopLeft("Spend", 162, 96).PlaysInGameTime(GaugeMotions.Pop).Off();
        panel.fullManaInput.Part("Glyph").Put(0, 0, 42, 42).Turned(-6).Glyph(ActionId.PowerUp)
            .Tuned<ChangeImgDependingOnDevice>(g => (g.lookForPlayersUIid, g.playerUIid) = (true, index));
    }

    static void Combo(SceneObject place, PlayerUIData panel, int index, Image rim)
    {
        var mover = place.PartFromTopLeft("Mover");
        var under = mover.PartFromTopLeft("Splash").With<CanvasGroup>(g => g.alpha = 0);
        var splash = under.Pin("hud/combo", size: 0.92f);
        splash.Object.Turned(4);
        var fuse = under.Pin("hud/fuse", -60, 40);
        fuse.kind = ImageKind.Filled;
        var spark = fuse.Object.Part("Spark").Put(-2, 2, 32, 32, from: 1).Picture("fight/spark").Get<CanvasRect>();
        panel.comboMeter = mover.Part("Number").Put(-1, 2, 120, 60).LightWords(null, 42).Tuned<Text>(t => t.color.A = 0).Get<Text>();
        panel.comboMeterAnimation = mover.WithClips(GaugeMotions.Combo(toGauge: 56));
        under.With<ComboSplash>(s =>
            (s.hero, s.number, s.group, s.splash, s.fuse, s.rim, s.spark) =
                (index, panel.comboMeter, s.Get<CanvasGroup>(), splash, fuse, rim, spark));
    }

    // Flashes over the bar of life or power when a hero gains some.
    static SceneObject Gain(string name, string icon)
    {
        var gain = Template(name).With<CanvasRect>(r => r.FillParent()).With<CanvasGroup>().PlaysInGameTime(GaugeMotions.Gain);
        gain.Part("Glow").Inset(-4, -7, -7, -7).Stretched("hud/juice-full").With<CanvasGroup>();
        gain.Part("End").Put(4, 0, 0, 0, from: 1).PartFromTopLeft("Sign").Pin(icon, size: 0.8f);
        return gain;
    }
}
