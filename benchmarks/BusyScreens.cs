/// How much time busy screens take in a frame, without the graphics driver: the HUD, menus, the garden map and many effects.
public static class BusyScreens
{
    public static void Hud()
    {
        Font.Standard = Brondelix.Content.Fonts.Make();
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        for (int i = 0; i < 40; i++)
        {
            var panel = new SceneObject("Panel", canvas.Transform);
            panel.Add<Row>();
            for (int k = 0; k < 5; k++) new SceneObject("Image", panel.Transform).Add<Image>();
            new SceneObject("Text", panel.Transform).Add<Text>().text = "Fifty letters are about what a line of a HUD holds.";
        }
        Measure.Print("200 images, 40 texts, 40 rows", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)));
    }

    /// The game's own HUD, with four heroes at full power, their combos, a boss, the purse and the oil.
    public static void HudOfFour()
    {
        Font.Standard = Brondelix.Content.Fonts.Make();
        Scenes.Load("BossYard");
        GameLoop.RunFor(1);
        for (int slot = 1; slot < 4; slot++)
        {
            Input.Plug(new Pad("pad " + slot));
            PlayerNetSpawner.SpawnPlayer(slot, Vector3.Zero);
        }
        GameLoop.RunFor(1);
        var hud = PlayerUI.Current;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
        {
            hero.FightP.CurrentPowerUpRessource = hero.FightP.maxPowerUpRessource;
            hud.UpdateComboMeterValue(hero.GetIdPlayerUI_ID(), 17, false, true);
        }
        hud.ActivateBossLifeBar(true, BossLifeBarInfo.BossLifeBarColorType.Boss);
        hud.UpdateBossLifeBar(0.6f);
        var shown = Measure.TimeRounds(Frame);
        hud.interfaceGO.Active = false;
        Measure.Print($"the HUD of {PlayerNetSpawner.SpawnedPlayers.Count} heroes, above a frame without it", shown.Minus(Measure.TimeRounds(Frame)));

        void Frame()
        {
            hud.SetCollectibleInfoVisibility(true, false);
            PlayerUI.ShowOil();
            GameLoop.RunFrame(1 / 60.0);
        }
    }

    public static void Menu()
    {
        Font.Standard = Brondelix.Content.Fonts.Make();
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        for (int i = 0; i < 100; i++)
        {
            var button = new SceneObject("Button", canvas.Transform);
            button.Add<Image>();
            button.Add<Button>();
            for (int k = 0; k < 2; k++)
            {
                new SceneObject("Image", button.Transform).Add<Image>();
                new SceneObject("Text", button.Transform).Add<Text>().text = "Last checkpoint";
            }
        }
        Measure.Print("100 buttons with 300 images and 200 texts, at rest", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)));
    }

    /// The title with its menu open: heroes, leaves, the levels' camera and the HUD behind it.
    public static void Title()
    {
        Playthrough.Open();
        if (!GameLoop.RunUntil(() => Playthrough.IsAt(Playthrough.Title), 30)) throw new TimeoutException("No title has come");
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFrames(2);
        Input.Keyboard.Release(KeyCode.Space);
        GameLoop.RunFor(1);
        Measure.Print("a frame of the title", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)));
    }

    /// How long the garden map takes to open, and how long one of its frames takes once every place is open.
    public static void GardenMap()
    {
        Font.Standard = Brondelix.Content.Fonts.Make();
        Scenes.Load("GardenMap");
        double longest = 0, all = 0;
        for (int i = 0; i < 600 && PlayerUI.GetCurrentAdditionalMenu == null; i++)
        {
            double before = Measure.ThreadMilliseconds();
            GameLoop.RunFrame(1 / 60.0);
            double frame = Measure.ThreadMilliseconds() - before;
            (longest, all) = (Math.Max(longest, frame), all + frame);
        }
        Console.WriteLine($"  it comes with {all:0} ms of work, {longest:0} of them in one frame");
        GameLoop.RunFor(2);
        ((AdventureMapSelection)PlayerUI.GetCurrentAdditionalMenu).DebugUnlockAllMobileLevels(true);
        Measure.Print("a frame of the garden map", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)));
    }

    public static void Particles()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(0, 0, -100);
        for (int i = 0; i < 40; i++)
        {
            var system = new SceneObject("Effect").Add<ParticleSystem>();
            (system.rate, system.lifetime, system.prewarmed, system.wander) = (50, 1, true, Vector3.One);
            (system.sizeOverLife, system.colorOverLife) = (Curve.Line(0, 1, 1, 0), Gradient.Between(Color.White, Color.Clear));
        }
        Measure.Print("40 effects with 50 particles each", Measure.TimeRounds(() => GameLoop.RunFrame(1 / 60.0)));
    }
}
