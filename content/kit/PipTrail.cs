using static CoinCollectible;

namespace Brondelix.Content;

/// Lays the pips of a level along its way, and numbers them for saves. Places are level coordinates, as in `LevelPart`.
/// Saves store these numbers, so add new pips at the end. Even there, a new small pip changes the numbers of all large ones.
public sealed class PipTrail(LevelPickups level, int firstSmall = 0)
{
    const float HeroChestHeight = 3.5f;             // units over a hero's feet
    const float JumpHeight = 11, JumpLength = 21;

    int small = firstSmall, large = level.Small, nextWebPip = PickupCatalogue.FirstWebPip;

    /// A row of pips for a hero whose feet go from one place to the other. Halfway, his feet are `rise` units higher.
    public PipTrail Arc(int count, (float x, float y) from, (float x, float y) to, float rise = 0)
    {
        for (int i = 0; i < count; i++)
        {
            float share = count > 1 ? i / (count - 1f) : 0.5f;
            Put(Pickups.Pip(small++), Blend(from.x, to.x, share), Blend(from.y, to.y, share) + 4 * rise * share * (1 - share) + HeroChestHeight);
        }
        return this;
    }

    /// A row of pips along a running jump to the right that begins at this place.
    public PipTrail Jump(int count, float x, float y) =>
        Arc(count, (x + 0.12f * JumpLength, y + 0.42f * JumpHeight), (x + 0.88f * JumpLength, y + 0.42f * JumpHeight), 0.58f * JumpHeight);

    public PipTrail Large(float x, float y)
    {
        Put(Pickups.LargePip(large++), x, y);
        return this;
    }

    /// Five pips in a cobweb. Apples and other things that fly into it shake them all loose. Aimed pots, and shots of the heroes' lights in the Underworld, do so only with `shotsTake`.
    public PipTrail Web(float x, float y, bool shotsTake = false)
    {
        var threads = LevelPart.Put(Pickups.Web(11), x, y);
        Wiring.When(Wiring.TimerAfter(threads.Get<CollisionSwitchCondition>(), 0.4f).IsOn()).Then(threads.Get<ClipActivable>());
        if (shotsTake) Wiring.When(Wiring.TimerAfter(threads.Get<CollisionSwitchCondition>(), 0.4f).IsOn())
            .Then(LevelPart.Zone("Shaken", x, y, 3, 3).OnLayer(Layers.Projectile)
                .With<RigidBody>(b => b.Kind = BodyKind.Kinematic).SwitchedOn());       // needs a body: two things without one never touch, and the pips have none
        for (int i = 0; i < 5; i++)
        {
            var spoke = 2.6f * Angles.ToDirection(90 + 72 * i);
            Put(Pickups.WebPip(nextWebPip++).Tuned<CircleCollider>(c => (c.offset, c.radius) = (-spoke, 5.5f)), x + spoke.X, y + spoke.Y);
        }
        return this;
    }

    /// Pips that fall around x, one after the other, once the switch goes on. Large ones fall among the small.
    /// `floor` returns the height of the ground at an x.
    public PipTrail Rain(Switch when, int small, int large, float x, Func<float, float> floor, float apart = 2.2f, float after = 0)
    {
        int count = small + large;
        for (int i = 0; i < count; i++)
        {
            bool isLarge = ((i + 1) * large + count / 2) / count > (i * large + count / 2) / count;
            float at = x + apart * (i - (count - 1) / 2f);
            when.Then(LevelPart.Put(Fight.Falling(isLarge ? Pickups.LargePip(TakeLargePipNumber()) : Pickups.Pip(TakePipNumber())), at, floor(at) + HeroChestHeight)
                .SwitchedOn(), after: i == 0 ? after : 0.06f);
        }
        return this;
    }

    /// Takes the next number for a small pip that other code places, such as the pips in a piggy pot.
    public int TakePipNumber() => small++;

    public int TakeLargePipNumber() => large++;

    /// Checks that the level and the saves list the same finds. Otherwise players could find one that is never saved, or look for one that isn't there.
    public static void CheckPickupNumbers(string level)
    {
        var placed = Scenes.FindAll<CoinCollectible>(true);
        var listed = PickupCatalogue.AllPickups;
        foreach (var find in placed)
            if (listed.GetCollectible(level, find.index, find.RecordType) is not { } record || find.IsCoin && record.size != find.Size)
                throw new ContentException($"\"{find.Name}\" at {find.Transform.Position.X:0} in the level \"{level}\" has the number {find.index}, " +
                    "but the level's card doesn't count that many of its kind and size: place fewer, or count more on the card");

        var card = PickupCatalogue.In(level);
        int[] pips = [.. NumbersOf(CollectibleType.Coin).Where(number => number < PickupCatalogue.FirstWebPip), .. Scenes.FindAll<SpawnCoinsOnDestruction>(true).Select(pot => pot.coinIndex)];
        // `UnlockScroll` always gives the key with the number 0
        var keysOfScripts = Scenes.FindAll<ScriptMachine>(true).SelectMany(script => script.states).SelectMany(state => state.actions).OfType<UnlockScroll>().Select(_ => 0);
        CheckNoneIsMissing("pips", card.Small + card.Large, pips, "a PipTrail");
        CheckNoneIsMissing("playbills", card.Playbills, NumbersOf(CollectibleType.Scroll), "Pickups.Playbill");
        CheckNoneIsMissing("keys", card.Keys, NumbersOf(CollectibleType.Key).Concat(keysOfScripts), "Pickups.Key");
        if (pips.CountBy(number => number).FirstOrDefault(each => each.Value > 1) is { Value: > 1 } twice)
            throw new ContentException($"In the level \"{level}\" {twice.Value} pips have the number {twice.Key}, so taking one would take them all: give each its own number");

        IEnumerable<int> NumbersOf(CollectibleType type) => placed.Where(find => find.type == type).Select(find => find.index);

        void CheckNoneIsMissing(string kind, int counted, IEnumerable<int> there, string maker)
        {
            if (Enumerable.Range(0, counted).Except(there).ToArray() is { Length: > 0 } missing)
                throw new ContentException($"The level \"{level}\" lacks {kind} that its card counts (missing numbers: {string.Join(", ", missing)}): place them with {maker}, or count fewer on the card");
        }
    }

    static void Put(SceneObject template, float x, float y) => LevelPart.Put(template, x, y);
}
