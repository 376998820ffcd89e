namespace Brondelix.Content;

/// Two bud gates that shut when a hero reaches the middle between them, and open when the last wave is beaten:
/// `new Fight(344, 404, FloorAt).Wave("Beetle", "Beetle").Wave("Wasp", "Fry").Rains(pips, small: 6, large: 1)`.
/// The first wave comes at once. Places are level coordinates, as in `LevelPart`. Call `Heroes.Start` first: one of its safe places must be between the gates.
public sealed class Fight
{
    const float BurrowInset = 11, SkyHeight = 44, HoverHeight = 12; // units: from a gate to its burrow; heights where flyers appear, and where they hover
    const float WavePause = 0.7f, Warning = 0.8f;                   // seconds before a wave; seconds from its puffs of dust until it comes
    const float ZoneHeight = 400;                                   // units: so tall that nobody gets past the middle unnoticed
    const float HalfGateWidth = 2;

    readonly float left, right;
    readonly float? ceiling;
    readonly Func<float, float> floorAt;
    readonly SceneObject tripWire, ring;
    readonly SwitchCondition isEntered;
    readonly FightEndSwitchCondition end;
    readonly List<SceneObject> prizes = new();
    readonly SceneObject jingle;
    readonly Switch wayOnSwitch;
    readonly List<EnemySpawnerActivable> perchedSpawners = new();
    readonly List<SwitchCondition> waveStarts = new();
    Switch previousWaveBeaten;

    /// Activated as the gates shut, and deactivated as they open.
    public Switch DuringFight { get; } = When();

    /// Activated when the last foe is beaten.
    public Switch Won { get; }

    /// Foes that join each wave of walkers, for every player after the first.
    public string[] ExtraFoes { get; init; } = ["Beetle", "Fry"];

    /// The pickups that fall from the sky when the fight is won.
    public IReadOnlyList<SceneObject> Prizes => prizes;

    /// On while the only foes left are behind shields that no blow gets through.
    public SwitchCondition OnlyShieldsLeft => Place("Only shields are left").Add<OnlyShieldsLeftSwitchCondition>(c => c.fight = end);

    float Middle => (left + right) / 2;

    /// Heroes who were left outside are put this many units inside the gate. Use it if they can't stand near the gate, or would be hurt there.
    public Fight BringsFriendsIn(float inset)
    {
        ring.Tuned<KeepHeroesInside>(k => k.inset = inset);
        return this;
    }

    public enum Gates { RollerBlinds, Buds, BudPairs }

    /// `floor` returns the height of the ground at an x. A `ceiling`, in units above the ground, keeps the fight on its own storey.
    /// Without a ceiling, the gates are always `Buds`.
    public Fight(float left, float right, Func<float, float> floor, float? ceiling = null, Gates gates = Gates.RollerBlinds)
    {
        (this.left, this.right, this.floorAt, this.ceiling) = (left, right, floor, ceiling);
        tripWire = ceiling is { } high ? LevelPart.Zone("Fight", Middle, floor(Middle) + high / 2, 6, high)
            : LevelPart.Zone("Fight", Middle, floor(Middle), 6, ZoneHeight);
        end = Place("End of the fight").Add<FightEndSwitchCondition>();
        isEntered = Reached(tripWire);
        When(isEntered).Then(DuringFight);
        previousWaveBeaten = When(isEntered);

        foreach (float x in new[] { left, right })
            foreach (var gate in GatesAt(x, ceiling is null ? Gates.Buds : gates)) DuringFight.ThenOff(gate);
        ring = FightRing.Around(left, right, floor(Middle), 2 * HalfGateWidth, ceiling);
        DuringFight.Then(ring.SwitchedOn()).Then(CameraMarks.ArenaFrame(Middle, floor(Middle)))
            .Then(FightRing.RespawnInside(left, right, floor(Middle)));
        DuringFight.Then(end.Object.Add<FightMusicActivable>());
        DuringFight.Then(Place("Idlers").Add<PointsAtIdlers>(p => (p.fight, p.signs) = (end, [Arrows.Hopping(), Arrows.Hopping()])).Object.SwitchedOn());
        Won = When(end).ThenOff(DuringFight, after: WavePause).Then(end.Object.Add<DropHeartsActivable>(h => h.heartFx = PickupEffects.DroppedHeart));
        wayOnSwitch = When(end).Then(LevelPart.At("Way on", Middle, floor(Middle)).Add<ContinueArrowActivable>(a => a.blockedHalfWidth = (right - left) / 2), after: WavePause);
        DuringFight.Then(Sound(Sounding.Music.FightBegins).SwitchedOn());
        jingle = Sound(Sounding.Music.FightWon);
        Won.Then(jingle.SwitchedOn());
    }

    IEnumerable<Activable> GatesAt(float x, Gates gates) => gates switch
    {
        Gates.Buds => [BudGate.At(x, floorAt(x), startsOpen: true)],
        Gates.BudPairs => BudGate.PairAt(x, floorAt(x), floorAt(x) + ceiling.Value, startsOpen: true),
        _ => [RollerBlindGate.At(x, floorAt(x), startsOpen: true)],
    };

    /// Adds a creature that appears at this place with the next wave.
    public Fight AddToNextWave(string creature, float x, float y)
    {
        previousWaveBeaten.Then(LevelPart.At("Puff", x, y).Add<SpawnFxActivable>(f => f.toSpawn = FightEffects.Burrow), after: WavePause);
        perchedSpawners.Add(Spawner((x, y), (x, y), _ => [creature]));
        return this;
    }

    /// Adds a wave. Name the foes for one player: each further player adds the foes in `ExtraFoes`, or one more flyer if only flyers come.
    /// Walkers come out of two burrows.
    public Fight Wave(params string[] creatures)
    {
        string[] flyers = [.. creatures.Where(Flies)], walkers = [.. creatures.Where(each => !Flies(each))];
        waveStarts.Add(previousWaveBeaten.conditions[0].trigger);
        List<EnemySpawnerActivable> spawners = [.. perchedSpawners];
        perchedSpawners.Clear();
        int burrows = Math.Min(2, walkers.Length);
        for (int side = 0; side < burrows; side++)
        {
            var burrow = OnGround(side == 0 ? right - BurrowInset : left + BurrowInset);
            previousWaveBeaten.Then(LevelPart.At("Puff", burrow.x, burrow.y).Add<SpawnFxActivable>(f => f.toSpawn = FightEffects.Burrow),
                after: side == 0 ? WavePause : 0);
            spawners.Add(Spawner(burrow, burrow,
                players => SplitBySide([.. walkers, .. Enumerable.Repeat(ExtraFoes, players - 1).SelectMany(each => each)], side, burrows)));
        }
        if (flyers.Length > 0)
            spawners.Add(Spawner(OnGround(Middle + 10, MathF.Min(SkyHeight, (ceiling ?? ZoneHeight) - 6)), OnGround(Middle + 16, HoverHeight),
                players => [.. flyers, .. Enumerable.Repeat(flyers[0], burrows == 0 ? players - 1 : 0)]));

        foreach (var (index, spawner) in spawners.Index()) previousWaveBeaten.Then(spawner, after: index == 0 ? Warning : 0);
        end.spawners = [.. end.spawners, .. spawners];
        previousWaveBeaten = When(Place("End of a wave").Add<FightEndSwitchCondition>(c => c.spawners = [.. spawners]));
        return this;
    }

    /// Brings a guest this many seconds after the beginning of each wave added so far, and sends it away again.
    public Fight VisitedBy(Activable guest, float after, float stays)
    {
        foreach (var begins in waveStarts) When(begins).Then(guest, after, stays: true).ThenOff(guest, stays, stays: true);
        return this;
    }

    /// Waits for this condition before players are shown the way on.
    public Fight ShowsWayOnAfter(SwitchCondition mayGo)
    {
        wayOnSwitch.conditions = [.. wayOnSwitch.conditions, new() { trigger = mayGo }];
        return this;
    }

    /// Plays this dialogue when the first foe comes out, but only if another dialogue is still running: that one is cut short.
    public Fight InterruptsWith(string dialog)
    {
        When(isEntered).Then(Dialogs.Play(dialog).Tuned(d => d.onlyInterrupts = true), after: WavePause + Warning + 0.3f, stays: true);
        return this;
    }

    /// When the fight is won, this many pips fall around the middle.
    public Fight Rains(PipTrail pips, int small, int large)
    {
        List<SceneObject> drops = [.. Enumerable.Range(0, small).Select(_ => Pickups.Pip(pips.TakePipNumber()))];
        for (int i = 0; i < large; i++) drops.Insert(drops.Count / 2, Pickups.LargePip(pips.TakeLargePipNumber()));
        foreach (var (index, drop) in drops.Index()) Drops(drop, Middle + 4.2f * (index - drops.Count / 2f) + 4);
        return this;
    }

    /// The fight gives the level's first key, and all heroes cheer.
    public Fight WinsKey()
    {
        var prize = AddScript(Place("Prize")).State("It is won", new EndOfFight(), new UnlockScroll());
        Won.Then(prize.Object.SwitchedOn());
        jingle.Get<SoundOnEnable>().sound = "";             // the heroes' cheer already has this jingle
        return this;
    }

    /// A player who begins the level at this later lantern finds the fight won and its prizes lying there. During the fight, the lantern doesn't react:
    /// beaten foes fly out through the gates, and would light it.
    public Fight SkippedFrom(SceneObject lantern)
    {
        var onLoad = lantern.Get<CheckPoint>().savablesLoadActions;
        onLoad.Add(new() { toLoad = tripWire, onLoad = CheckPoint.LoadAction.Disable });
        onLoad.AddRange(prizes.Select(prize => new CheckPoint.SavableLoadAction { toLoad = prize, onLoad = CheckPoint.LoadAction.Enable }));
        DuringFight.ThenOff(Place("Lantern feels").Add<EnableActivable>(e => (e.references, e.startActive) = ([lantern.Get<Collider>()], true)));
        return this;
    }

    /// Makes a pickup fall from the sky as soon as it is switched on.
    public static SceneObject Falling(SceneObject find)
    {
        var falling = new ObjectClip("Fall", 1.15f)
            .Place("Falling", (0, 0, 40), (0.3f, 0, 28), (0.62f, 0, -1), (0.82f, 0, 2.6f), (1.02f, 0, -0.3f), (1.15f, 0, 0));
        return Template("Drop").Child("Falling", o => o.At(0, 40).Child(find)).With<ClipPlayer>(p => p.clip = falling);
    }

    Fight Drops(SceneObject find, float x)
    {
        prizes.Add(LevelPart.Put(Falling(find), x, floorAt(x) + 3.8f));
        Won.Then(prizes[^1].SwitchedOn(), after: 0.09f);
        return this;
    }

    SceneObject Sound(string name) => LevelPart.At(name, Middle, floorAt(Middle)).With<SoundOnEnable>(s => s.sound = name);

    (float x, float y) OnGround(float x, float above = 0) => (x, floorAt(x) + above);

    static bool Flies(string creature) => Creatures.Of(creature).Get<EnemyFlyingStateMachine>() != null;

    static string[] SplitBySide(string[] all, int side, int sides) => [.. all.Where((_, index) => index % sides == side)];

    /// Makes creatures come out at one place and go to another. `forPlayers` returns their names for a number of players.
    public static EnemySpawnerActivable Spawner((float x, float y) from, (float x, float y) to, Func<int, string[]> forPlayers) =>
        LevelPart.At("Wave", from.x, from.y)
        .Add<EnemySpawnerActivable>(s =>
    {
        (s.target, s.minDistance, s.spawningSpeed) =
            (LevelPart.At("Goal", to.x, to.y).Transform, MathF.Max(0, Vector2.Distance(new(from.x, from.y), new(to.x, to.y)) - 5), new(36, 42));
        (s.timeBetweenSpawn, s.differentWithMultiplayer) = (new(0.25f, 0.4f), true);
        (s.toSpawn, s.quantityToSpawn) = SpawnList(forPlayers(1));
        (s.toSpawnTwoPlayers, s.quantityToSpawnTwoPlayers) = SpawnList(forPlayers(2));
        (s.toSpawnThreePlayers, s.quantityToSpawnThreePlayers) = SpawnList(forPlayers(3));
        (s.toSpawnFourPlayers, s.quantityToSpawnFourPlayers) = SpawnList(forPlayers(4));
    });

    /// Beats all foes that these spawners have brought.
    public static Activable DefeatAllFrom(IEnumerable<EnemySpawnerActivable> nests) =>
        Place("Felling").Add<UnspawnActivable>(u => u.references = [.. nests.Select(nest => nest.Object.Add<SpawnerReference>())]);

    static (List<ObjectSpawnerActivable.ToSpawn>, int) SpawnList(string[] creatures) =>
        ([.. creatures.CountBy(name => name)
            .Select(kind =>
                new ObjectSpawnerActivable.ToSpawn { assetBundleName = Creatures.Reference(kind.Key).bundleName, quantity = kind.Value })],
            creatures.Length);
}
