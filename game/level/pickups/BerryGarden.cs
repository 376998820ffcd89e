/// Berries grow on both sides of a room. Heroes pick them by touch into their baskets, and empty the baskets into the cook's jar through a funnel.
/// Whenever up and down are swapped, the baskets spill, and the spilled berries grow again.
public class BerryGarden : Behaviour
{
    public SceneObject[] ripe = [], picked = [];        // both looks of each bush
    public Transform[] funnels = [];
    public SceneObject[] baskets = [];                  // one for each player, shown above the hero's head
    public Transform[] heaps = [];                      // parents of the berries in each basket
    public Transform jar;                               // parent of the berries in the jar
    public Text missingCount;
    public int wanted = 12, basketSize = 9;
    public float regrowTime = 3;                        // seconds
    public ToggleActivable upsideDownToggle, halfFullToggle, fullToggle;
    public ToggleActivable bareToggle;                  // on while the heroes' side has almost no berries left but the jar needs more
    public ToggleActivable notEmptyToggle;              // on while there are berries in the jar: players then know what to do, and need no hint
    public HoppingArrow next;                           // points to a ripe bush, from when a hero stands at the jar with an empty basket until that bush is picked
    public FruitBasketManager basketManager;            // tells computer-played heroes what each player carries
    [AudioEvent] public string pickSound = "", pourSound = "", spillSound = "";

    const float Reach = 4.5f, FunnelReach = 6;          // units from a hero's middle to a bush, and to a funnel
    const float WaistHeight = 3.5f, BasketHeight = 9;   // units above a hero's feet
    const float JarRange = 12, SignHeight = 8;          // units from a funnel: this near, a hero counts as being at the jar; units from a bush up to its sign
    const int OnBush = -1, InJar = -2;
    const int FewBushes = 2;                            // with this many berries left or fewer, the heroes' side of the room counts as bare, because players may have overlooked the last ones

    int[] holder;                                       // for each berry, the player who carries it, or `OnBush` or `InJar`
    float[] untilRipe;                                  // seconds until each spilled berry has grown again
    List<SceneObject>[] carried;                        // the berries of each player

    /// Number of berries in the jar.
    public int Count => holder is null ? 0 : CountOf(InJar);

    int shownBush = -1;                                 // the bush to which `next` points, or -1

    int CountOf(int place)
    {
        int count = 0;
        foreach (int each in holder)
            if (each == place) count++;
        return count;
    }

    public override void OnWake()
    {
        (holder, untilRipe) = ([.. ripe.Select(static _ => OnBush)], new float[ripe.Length]);
        carried = Array.ConvertAll(baskets, static _ => new List<SceneObject>());
        ShowJar();
        for (int player = 0; player < carried.Length; player++) basketManager.allPlayersFsm[player].Set("FruitBasket", carried[player]);
    }

    public override void OnEnabled() => upsideDownToggle.Changed += SpillAll;
    public override void OnDisabled() => upsideDownToggle.Changed -= SpillAll;

    void SpillAll()
    {
        for (int player = 0; player < baskets.Length; player++) Spill(player);
    }

    void Spill(int player)
    {
        if (Array.IndexOf(holder, player) < 0) return;
        for (int i = 0; i < holder.Length; i++)
            if (holder[i] == player) (holder[i], untilRipe[i]) = (OnBush, regrowTime);
        Audio.Fire(spillSound, Object);
    }

    public override void OnFrame()
    {
        for (int i = 0; i < ripe.Length; i++)
        {
            if (untilRipe[i] > 0) untilRipe[i] -= Clock.Delta;
            bool isRipe = IsRipe(i);
            if (isRipe) BonusManager.AddBonus(ripe[i]);
            if (ripe[i].Active == isRipe) continue;
            (ripe[i].Active, picked[i].Active) = (isRipe, !isRipe);
        }
        for (int player = 0; player < baskets.Length; player++)
        {
            var hero = FindHero(player);
            if (hero == null) Spill(player);
            else Gather(hero, player);
            ShowBasket(hero, player);
            UpdateBasketManager(hero, player);
        }
        bareToggle.activated = IsBare;
        notEmptyToggle.activated = Count > 0;
        ShowNextBush();
    }

    // Shows a ripe bush to heroes who stand at the jar without berries. Otherwise they may think that the jar needs something else.
    void ShowNextBush()
    {
        if (shownBush >= 0 && (!IsRipe(shownBush) || !GrowsOnHeroesSide(shownBush))) shownBush = -1;
        for (int player = 0; player < baskets.Length && shownBush < 0; player++)
            if (Count < wanted && CountOf(player) == 0 && FindHero(player).Is(out var hero) && IsAtJar(hero.GetRigidPosition())) shownBush = NearestRipe(hero.GetRigidPosition());
        if (shownBush >= 0 && Count < wanted && !bareToggle.activated) next.ShowTheWayTo(ripe[shownBush].Transform.Position.Flat() + Footing.Up * SignHeight);
        else next.Hide();
    }

    bool IsRipe(int bush) => holder[bush] == OnBush && untilRipe[bush] <= 0;

    bool GrowsOnHeroesSide(int bush) => Vector2.Dot(ripe[bush].Transform.Up.Flat(), Footing.Up) > 0;

    bool IsAtJar(Vector2 place)
    {
        foreach (var funnel in funnels)
            if (Vector2.Distance(place, funnel.Position.Flat()) < JarRange) return true;
        return false;
    }

    int NearestRipe(Vector2 place)
    {
        int nearest = -1;
        for (int i = 0; i < ripe.Length; i++)
            if (IsRipe(i) && GrowsOnHeroesSide(i) && (nearest < 0 || Away(i) < Away(nearest))) nearest = i;
        return nearest;

        float Away(int bush) => Vector2.Distance(place, ripe[bush].Transform.Position.Flat());
    }

    bool IsBare
    {
        get
        {
            int left = 0;
            for (int i = 0; i < holder.Length; i++)
            {
                if (holder[i] >= 0) return false;
                if (holder[i] == OnBush && GrowsOnHeroesSide(i)) left++;
            }
            return left <= FewBushes && left < wanted - Count;
        }
    }

    void UpdateBasketManager(Custom2DController hero, int player)
    {
        basketManager.allPlayersFsm[player].Set("Player", hero != null ? hero.Object : null);
        carried[player].Clear();
        for (int i = 0; i < holder.Length; i++)
            if (holder[i] == player) carried[player].Add(ripe[i]);
    }

    static Custom2DController FindHero(int player)
    {
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < heroes.Count; i++)
            if (heroes[i] != null && !heroes[i].IsDead && heroes[i].playerIdInputs == player) return heroes[i];
        return null;
    }

    void Gather(Custom2DController hero, int player)
    {
        var middle = hero.GetRigidPosition() + Footing.Up * WaistHeight;
        for (int i = 0; i < holder.Length; i++)
        {
            if (holder[i] != OnBush || untilRipe[i] > 0 || Vector2.Distance(middle, ripe[i].Transform.Position.Flat()) > Reach || CountOf(player) >= basketSize) continue;
            holder[i] = player;
            Audio.Fire(pickSound, ripe[i]);
        }
        if (Array.IndexOf(holder, player) < 0) return;
        foreach (var funnel in funnels)
            if (Vector2.Distance(middle, funnel.Position.Flat()) < FunnelReach) Pour(player);
    }

    void Pour(int player)
    {
        for (int i = 0; i < holder.Length; i++)
            if (holder[i] == player) holder[i] = InJar;
        Audio.Fire(pourSound, Object);
        ShowJar();
        int count = Count;
        if (2 * count >= wanted) halfFullToggle.Activate();
        if (count >= wanted) fullToggle.Activate();
    }

    void ShowJar()
    {
        Fill(jar, Count);
        missingCount.text = Math.Max(0, wanted - Count).ToString();
    }

    static void Fill(Transform heap, int count)
    {
        for (int i = 0; i < heap.ChildCount; i++) heap.Child(i).Object.Active = i < count;
    }

    void ShowBasket(Custom2DController hero, int player)
    {
        int count = hero == null ? 0 : CountOf(player);
        baskets[player].Active = count > 0;
        if (count == 0) return;
        Fill(heaps[player], count);
        baskets[player].Transform.Position = (hero.GetRigidPosition() + Footing.Up * BasketHeight).WithZ(baskets[player].Transform.Position.Z);
    }
}
