using Brondelix.Content;
using Brondelix.Desktop;

/// Whether hints, speech and names hide what players need to see while beginners go through each level. Prints the share of frames in which a board covers a hero,
/// an awake foe, a button shown over a thing, the thing that a hint is about, or another part of the HUD. Faded boards cover nothing.
/// `BRONDELIX_LEVELS="Kiln MFBoss"` picks levels.
/// `BRONDELIX_PICTURES="/tmp/boards 1280 800"` saves a picture of each board in that folder, in a window of that size.
public static class HudBoards
{
    const float TimeLimit = 700;                    // seconds for a level
    const int CheckInterval = 6;                    // frames from one check to the next
    const float FadedShare = 0.7f;                  // share of a board's full strength; below it, the board counts as faded
    const float NearDistance = 22;                  // units from a hero; a hint without a target may be about things this near
    const int ListedCount = 6;
    const int ChecksBeforePicture = 4;              // checks from a board's appearance until the screen is saved as a picture

    enum BoardKind { Hint, Speech, Name }
    enum CoveredThing { Hero, Foe, Button, Subject, Gauge }

    public static void Alone() => CheckLevels(players: 1);
    public static void TwoPlayers() => CheckLevels(players: 2);

    /// With the stick and the buttons for fingers on the screen. They count as gauges.
    public static void ByTouch() => CheckLevels(players: 1, byTouch: true);

    static void CheckLevels(int players, bool byTouch = false)
    {
        Console.WriteLine($"  {"level",-10} {"min:s",5}  {"board",-6} {"seconds",7} {"pale",6} {string.Join(" ", Enum.GetNames<CoveredThing>().Select(each => $"{each,8}"))}  {"any",6}");
        string[] asked = Playthrough.ReadSetting();
        var all = new BoardCounts();
        string[] pictures = Playthrough.ReadSetting("PICTURES");
        if (pictures is not null) Directory.CreateDirectory(pictures[0]);
        foreach (string level in Garden.Stages.Select(stage => stage.Scene).Where(scene => asked is null || asked.Contains(scene)))
        {
            Playthrough.StartFresh();
            GameOption.TouchControls = byTouch;
            using var window = pictures is [_, var width, var height] ? DrawingCosts.Open(int.Parse(width), int.Parse(height)) : null;
            var team = StartLevel(level, players);
            var (tally, began, frame, end) = (new BoardCounts(), Clock.Now, 0, "");
            var painter = Painter.Current;
            Painter.Current = new();                // frames are drawn only when a picture is saved
            if (window is not null) tally.SavePicture = name =>
            {
                Painter.Current = painter;
                GameLoop.RunFrame(Bot.Frame);
                Screen.SavePicture(Path.Combine(pictures[0], $"{level}-{players}-{Clock.Now - began:000}-{name}.png"));
                window.Show();
                Painter.Current = new();
            };
            try
            {
                Bot.Play(team, bot => new Beginner(bot, seed: bot.Player + 1).AddHesitation(Routes.Through(level, bot, leader: team[0])), TimeLimit, () =>
                {
                    if (frame++ % CheckInterval == 0) tally.CheckBoards(Clock.Now - began, team[0].Place);
                });
            }
            catch (TimeoutException error) { end = error.Message; }
            tally.Print($"{level,-10} {TimeSpan.FromSeconds(Clock.Now - began):m\\:ss}");
            if (end != "") Console.WriteLine($"      {end}");
            all.Add(tally);
        }
        all.Print($"{"all",-15}");
    }

    // Two players get a pad each. If there were only one pad, the first player might take either the pad or the keyboard.
    static Bot[] StartLevel(string level, int players)
    {
        Bot[] team = [.. Enumerable.Range(0, players).Select(i => new Bot(i, new(players == 1 ? null : new Pad($"Pad{i + 1}"))))];
        foreach (var bot in team)
        {
            if (bot.Thumbs.Pad is { } pad) Input.Plug(pad);
            PlayerNetSpawner.hardwareController[bot.Player].SetActive(true);
            PlayerNetSpawner.hardwareController[bot.Player].playerprefabIndex = bot.Player;
        }
        Scenes.Load(level);
        GameLoop.RunFor(1, Bot.Frame);
        return team;
    }

    sealed class BoardCounts
    {
        readonly int[] shownCount = new int[3], fadedCount = new int[3], coverCount = new int[3];
        readonly int[,] coverCountByThing = new int[3, 5];
        readonly Dictionary<string, int> overlapCounts = [];

        readonly (string Name, bool IsHigh, int Looks)[] lastBoards = new (string, bool, int)[3];

        public Action<string> SavePicture { get; set; }

        Hint hint;
        List<Rect> subjects = [];                   // things that the current hint may be about

        public void CheckBoards(float time, Vector2 place)
        {
            if (PauseManager.IsPaused || CinematicManager.isInCinematic || !PlayerUI.Current.Is(out var hud)) return;
            if (hud.hintText is { HintInProgress: true } box)
            {
                if (hint != box.lastHint) (hint, subjects) = (box.lastHint, SubjectsNear());
                Judge(BoardKind.Hint, box.Get<Notice>().paper, box.lastHint.Name, time, place);
            }
            else hint = null;
            if (hud.storyText is { DialogInProgress: true } speech) Judge(BoardKind.Speech, speech.Get<Notice>().paper, speech.speakerLocalize.Get<Text>().text, time, place);
            if (hud.panelNameInstance.Is(out var card) && card.GetBelow<SeeThrough>().Is(out var board)) Judge(BoardKind.Name, board, card.Name, time, place);
        }

        void Judge(BoardKind kind, SeeThrough paper, string name, float time, Vector2 place)
        {
            float strength = CanvasGroup.AlphaOf(paper.Object);
            if (strength < 0.2f) return;
            shownCount[(int)kind]++;
            var area = OnScreen(paper.area);
            bool isHigh = area.Center.Y > Screen.Size.Y / 2;
            ref var last = ref lastBoards[(int)kind];
            last = (name, isHigh, last.Name == name && last.IsHigh == isHigh ? last.Looks + 1 : 0);
            if (last.Looks == ChecksBeforePicture) SavePicture?.Invoke($"{name}{(isHigh ? "-high" : "")}");
            if (strength < FadedShare)
            {
                fadedCount[(int)kind]++;
                return;
            }
            var covered = Enum.GetValues<CoveredThing>().Where(thing => Covers(thing, kind, area)).ToArray();
            foreach (var thing in covered) coverCountByThing[(int)kind, (int)thing]++;
            if (covered.Length == 0) return;
            coverCount[(int)kind]++;
            string what = $"{name} over {string.Join(" and ", covered)}";
            if (!overlapCounts.ContainsKey(what)) Console.WriteLine($"      {time,4:0} s at {place:0}: {what}");
            overlapCounts[what] = overlapCounts.GetValueOrDefault(what) + 1;
        }

        // Name cards hang behind the gauges, so a card never covers a gauge.
        bool Covers(CoveredThing thing, BoardKind kind, Rect board) => thing switch
        {
            CoveredThing.Hero => PlayerNetSpawner.SpawnedPlayers.Exists(hero => hero != null && !hero.IsDead && CoversMuchOf(board, ScreenAreaOf(hero))),
            CoveredThing.Foe => EnemiesManager.MyInstance.GetAllEnemies(false).Exists(foe => foe != null && foe.ActiveInHierarchy && foe.Get<AI2DController>() is { IsDead: false } body
                && !body.IsIn(StateNames.WaitForTrigger) && CoversMuchOf(board, ScreenAreaOf(body))),
            CoveredThing.Button => Scenes.FindAll<SpriteRenderer>().Any(glyph => IsPrompt(glyph) && CoversMuchOf(board, AreaAround(glyph.Transform.Position, 1.3f))),
            CoveredThing.Subject => kind == BoardKind.Hint && (PlayerUI.Current.hintText.Get<Notice>().subject is { } about && about != null ? CoversMuchOf(board, AreaAround(about.Position, 2.5f)) : subjects.Exists(each => CoversMuchOf(board, ToScreen(each)))),
            _ => kind != BoardKind.Name && Gauges(PlayerUI.Current).Any(gauge => gauge != null && gauge.Object.ActiveInHierarchy && CanvasGroup.AlphaOf(gauge.Object) > 0.3f && WithoutRim(OnScreen(gauge.Get<CanvasRect>())).Overlaps(board)),
        };

        static bool IsPrompt(SpriteRenderer glyph) => glyph.Enabled && glyph.color.A > 0.3f && glyph.Object.ActiveInHierarchy
            && (glyph.Name == InputVisual.INPUT_GLYPH_NAME || glyph.Transform.Parent is { } above && above.Object.Name == InputVisual.INPUT_GLYPH_NAME);

        static IEnumerable<Component> Gauges(PlayerUI hud)
        {
            foreach (var panel in hud.playerUIData)
            {
                yield return panel.portrait;
                yield return panel.lifeBarImg;
                yield return panel.powerBarImg;
            }
            yield return hud.checkpointInfo.checkpointBonusGauge;
            yield return hud.purse.total;
            yield return hud.coinCollectibleText;
            yield return hud.keyCollectibleText;
            foreach (var control in Scenes.FindAll<TouchControl>()) yield return control;
            if (!hud.bossLifeBarActivated) yield break;
            yield return hud.bossLifeBarInfo.colorChange;
            yield return hud.bossLifeBarInfo.portrait.face;
        }

        // Things near the heroes that can be taken, struck or lit.
        static List<Rect> SubjectsNear()
        {
            var heroes = PlayerNetSpawner.SpawnedPlayers.Where(static hero => hero != null && !hero.IsDead).Select(static hero => hero.GetPosition().Flat()).ToList();
            return [.. Scenes.FindAll<Grabbable>().Cast<Component>().Concat(Scenes.FindAll<Destructible>()).Concat(Scenes.FindAll<CheckPoint>()).Concat(Scenes.FindAll<InputNeeded>())
                .Select(static each => each.Transform.Position.Flat()).Where(place => heroes.Exists(hero => Vector2.Distance(hero, place) < NearDistance)).Select(static place => Rect.Around(place + new Vector2(0, 1.5f), new(3, 3)))];
        }

        public void Add(BoardCounts other)
        {
            for (int kind = 0; kind < 3; kind++)
            {
                (shownCount[kind], fadedCount[kind], coverCount[kind]) = (shownCount[kind] + other.shownCount[kind], fadedCount[kind] + other.fadedCount[kind], coverCount[kind] + other.coverCount[kind]);
                for (int thing = 0; thing < 5; thing++) coverCountByThing[kind, thing] += other.coverCountByThing[kind, thing];
            }
            foreach (var (what, times) in other.overlapCounts) overlapCounts[what] = overlapCounts.GetValueOrDefault(what) + times;
        }

        public void Print(string title)
        {
            foreach (var kind in Enum.GetValues<BoardKind>())
            {
                int all = shownCount[(int)kind];
                if (all == 0) continue;
                string things = string.Join(" ", Enumerable.Range(0, 5).Select(thing => Share(coverCountByThing[(int)kind, thing])));
                Console.WriteLine($"  {title,-16}  {kind,-6} {all * CheckInterval * Bot.Frame,7:0} {Share(fadedCount[(int)kind])[2..]} {things} {Share(coverCount[(int)kind])}");

                string Share(int part) => $"{100.0 * part / all,6:0.0} %";
            }
            Console.WriteLine($"      longest: {string.Join(", ", overlapCounts.OrderByDescending(static each => each.Value).Take(ListedCount).Select(static each => $"{each.Key} {each.Value * CheckInterval * Bot.Frame:0.0} s"))}");
        }
    }

    // ---- places on the screen

    static Rect OnScreen(CanvasRect part) => part.WorldBounds is var bounds ? Rect.Around(bounds.Center.Flat(), bounds.Size.Flat()) : default;

    static Rect ScreenAreaOf(Custom2DController body)
    {
        Vector3 feet = body.GetPosition(), middle = body.GetCenterPosition();
        return AreaAround(middle, Vector3.Distance(feet, middle));
    }

    static Rect AreaAround(Vector3 place, float radius) => ToScreen(Rect.Around(place.Flat(), new(2 * radius)), place.Z);

    static Rect ToScreen(Rect place) => ToScreen(place, 0);

    static Rect ToScreen(Rect place, float depth) => Rect.Between(Camera.Main.WorldToScreen(place.Min.WithZ(depth)).Flat(), Camera.Main.WorldToScreen(place.Max.WithZ(depth)).Flat());

    // Leaves out the rim, which is only air and shadow.
    static Rect WithoutRim(Rect gauge) => gauge.Grown(-MathF.Max(10, 0.15f * gauge.Height));

    // Whether the board hides at least a third of the thing.
    static bool CoversMuchOf(Rect board, Rect thing)
    {
        var hidden = board.Intersect(thing);
        return hidden.Width > 0 && hidden.Height > 0 && hidden.Width * hidden.Height * 3 >= thing.Width * thing.Height;
    }
}
