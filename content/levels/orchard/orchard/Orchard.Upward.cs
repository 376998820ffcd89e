using static Brondelix.Content.CameraMarks;

namespace Brondelix.Content;

// From the end of the dark grove up to the foot of the Great Tree.
public sealed partial class Orchard
{
    readonly List<EnemySpawnerActivable> waspsOnTheWay = new();

    void Upward()
    {
        InOneBreath();
        Brambles();
        LampSwings();
        HighPorch();
        TheGreatTree();
    }

    // Three lanterns must burn at once. A gooseberry sleeps beside each: he wakes when it is lit, and blows it out again.
    void InOneBreath()
    {
        const float gate = 610, deftly = 5;                     // x; seconds within which all three must be lit to win the key
        GrowTree(540, 2.5f, twisted: true).Lantern(-12, 2);
        Perch(595, 12, width: 18);                              // a step up to the bank, where heroes run on to the gate
        (float x, float y)[] posts = [(513, 11), (560, 2), (594, 12)];
        var lanterns = Array.ConvertAll(posts, post => DarkLantern.OnPost(post.x, post.y, 9, 6, 4));
        foreach (var post in posts) KeepBare(post.x - 6, post.x + 11);
        KeepBare(604, 728);

        FriendHelp.StrikeRemainingTargets([.. lanterns.Zip(posts, (lantern, post) => (post.x, post.y, lantern.IsLit))]);
        var signs = Berries(new(598, 27), new(609, 26), 3, size: 1.5f);
        foreach (var (i, lantern) in lanterns.Index())
            When(lantern.IsLit).Then(PutActivable(Folk.Gooseberry(), posts[i].x + 5.6f, posts[i].y)).Then(signs[i]);
        ropes.Band("things/rope", $"M{X(598)} {Y(27)}L{X(592)} {Y(48)}", 0.14f);
        var overTheGate = Solid("Thick leaves", gate, 133, 4, 200).Tagged(GroundTags.NotWall);
        SwitchCondition[] allBurn = [.. lanterns.Select(each => each.IsLit)];
        var isOpen = Place("Leaves are open").Add<ToggleActivable>();
        var givesIn = new DoorApproach(from: 502, gate, 13, isOpen.IsOn()).ShowsHint(Hints.InOneBreath).IsStuck(after: 40);
        var patient = Place("Gooseberries are out of breath").Add<ToggleActivable>();           // then lanterns stay lit, so that one hero can manage alone while friends only look on
        When(givesIn).Then(patient, stays: true);
        foreach (var lantern in lanterns) When(patient.IsOn(), lantern.IsLit).Then(lantern.BurnForGood, stays: true);
        When(allBurn).Then(isOpen, stays: true).Then(BudGate.At(gate, 13), stays: true)
            .ThenOff(Place("Leaves part").Add<EnableActivable>(e => (e.references, e.startActive) = ([overTheGate], true)), stays: true);

        GrowTree(612, 13, twisted: true, flip: true).RootedAt(-9);
        var won = KeyInDew(4, new(617, 21.5f), ropeTo: 46, [.. lanterns.Select(each => TimerAfter(each.Struck, deftly, deftly, 4))],
            Hints.AllThree, When(allBurn), When(AnybodyIn(Zone("At the dewdrop", 617, 24, 6, 5))));
        foreach (var lantern in lanterns) won.Then(lantern.BurnForGood, stays: true);
        pips.Arc(3, (526, 9), (550, 2), rise: 1).Arc(3, (570, 2), (586, 12), rise: 3).Large(588, 32);
    }

    // Heroes who miss a bough are stung, and thrown up to the next.
    void Brambles()
    {
        const float floor = -9;
        Hints.At(Hints.Dash, 620, 13);
        foreach (var (x, y) in new[] { (640, 13), (666, 17), (692, 13) }) Perch(x, y, width: 12);
        Put(Hazards.Thorns(84), 662, floor);
        Thicket(624, 700, floor);
        Put(Folk.Chestnut(), 679, floor + 4.5f);
        Shift(666, 10, 130, new(0, -11, -18));

        Put(Props.Apple(), 668, 17 + Props.Radius);
        pips.Web(680, 25).Arc(2, (625, 21), (632, 23)).Arc(2, (651, 21), (657, 23.5f)).Arc(2, (703, 21), (709, 23.5f)).Large(708, floor + 3);
        Thickets.Grow(708, floor);
        foreach (string end in new[] { $"{X(672)} {Y(17)}", $"{X(687)} {Y(13)}", $"{X(700)} {Y(48)}" })
            ropes.Band("things/rope", $"M{X(680)} {Y(25)}L{end}", 0.09f);
        foreach (float x in new[] { 653f, 692 }) WaspOnTheWay(x, 27, watch: x - 24);

        Ledge(712, 2, -1, width: 5.7f);
        Put(Hoards.Nutshell(Pickups.Key(3)), 718, 13);
        var atTheShell = Zone("At the nutshell", 716, 16, 8, 6);
        var isPellwin = atTheShell.Add<CollisionSwitchCondition>(c =>
        {
            c.options = CollisionOptions.Heroes;
            (c.options.checkPlayerPrefab, c.options.playerPrefabType) = (true, PlayerPrefabType.Pellwin);
        });
        var areAllPlayed = atTheShell.With<PlayersReference>()
            .Add<PlayerCountSwitchCondition>(c => (c.valueNeeded, c.conditionType, c.friendsToo) = (4, TavikMath.FloatConditionType.Equals, true));
        // This hint comes late, so that players who only run past the shell don't see it.
        Hints.Remind(isPellwin, Hints.CallPellwin, atTheShell, after: 6).Unless(areAllPlayed);
        When(AnybodyIn(atTheShell), areAllPlayed).Unless(isPellwin).Then(Hints.Show(Hints.Knock), stays: true);
    }

    // Tall brambles behind the low ones, and a red glow, so that the pit looks dangerous from above.
    static void Thicket(float from, float to, float floor)
    {
        var thicket = new Plane("Thicket", 1.4f, true);
        thicket.AddMist("#5a1c48", Y(floor + 9), Y(floor), 0.25f, 0.7f);
        for (var (x, i) = (from + 5, 0); x < to - 4; x += 11, i++)
            thicket.Put("things/thorns", X(x), Y(floor - 0.5f), 0.55f + 0.13f * (i * 2 % 3), flip: i % 2 == 0);
    }

    // Each lantern lets a swing down. The far wall is too smooth to climb. Heroes who fall are stung, and thrown back toward the near wall.
    void LampSwings()
    {
        const float wall = 776, top = 34, floor = -7;
        GrowTree(718, 13, storeys: 5).RootedAt(-9).Lantern(-14, 2);
        var hung = DarkLantern.OnRope(752, 27, rope: 105);
        SwitchCondition near = DarkLantern.OnPost(725, 13).IsLit, far = hung.IsLit;
        When(near).Then(LoweredSwing(741, 17).lowering).Then(Fight.DefeatAllFrom(waspsOnTheWay)); // beats the wasps that came along from the brambles, because another one waits over the swings
        var (lowering, deck) = LoweredSwing(763, 25);
        When(far).Then(lowering);
        Hints.Until(near, Hints.Swings, AnybodyIn(Zone("Before the swings", 741, 20, 70, 64)), about: hung.Object.Transform).Unless(far);
        deck.Child(Folk.Radish(), radish => radish.At(4.4f, 0));

        Solid("Glaze", wall, (floor + top - 0.5f) / 2, 2, top - floor - 0.5f).Tagged(GroundTags.NotWall);
        var glaze = new Plane("Glaze", 0.45f, true, "boughs");
        glaze.Band("glaze", $"M{X(wall - 1)} {Y(floor)}V{Y(top - 1)}");
        Ledge(728, 3, 1);
        Put(Hazards.Thorns(36, lean: 12), 757, floor);
        Thicket(738, 778, floor);
        Shift(748, 20, 100, new(0, -9, -20));
        foreach (float x in new[] { 711, 731 }) Put(Riding.Border(), x, 6);     // so that no wasp follows heroes onto the trunk, where they strike the first lantern
        WaspOnTheWay(756, 36, watch: 741);
        pips.Arc(3, (731, 18), (741, 19), rise: 2).Arc(3, (765, 29), (777, 36), rise: 3).Large(747, 38);
    }

    static (Activable lowering, SceneObject deck) LoweredSwing(float x, float y)
    {
        const float drop = 20;
        var swing = Put(Planks.LoweredSwing(drop), x, y + drop);
        return (swing.Get<MovingObjectActivable>(), swing.Transform.Find("Deck").Object);
    }

    // The second fight. Three peas watch it, and hold up cards with marks when the heroes have won.
    void HighPorch()
    {
        Heroes.Lantern(3, 783, 34);
        When(Reached(Hints.At(Hints.HeldBlow, 780, 34))).Then(Fight.DefeatAllFrom(waspsOnTheWay)); // or the wasps would follow heroes here, and sting them while they read the hint
        var fight = new Fight(790, 850, FloorAt).Wave("Wasp", "Wasp", "Beetle").Wave("Snail", "Beetle", "Fry", "FryStriped")
            .Wave("Beetle", "Beetle", "FryDotted", "Fry");

        GrowTree(802, 34, twisted: true, flip: true, storeys: 2).Bough(16, 1).Lantern(-14, 2);
        fight.Won.Then(PutActivable(Folk.Peas(), 813, 50));
        GrowTree(847, FloorAt(847), twisted: true, storeys: 2);
        foreach (float x in new[] { 808f, 833 }) Put(Props.Apple(), x, FloorAt(x) + Props.Radius);
        FallingBunting.Hang(new(841, 57), new(823, 53), FloorAt(841));    // its bell hangs where heroes wait for the gate to open
        When(DarkLantern.OnRope(820, FloorAt(820) + 10, rope: 3).IsLit).Then(Put(Refills.Heart(), 820, FloorAt(820) + 5).SwitchedOn(), after: 0.3f);
        KeepBare(846, 862);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 857, FloorAt(857));
    }

    /// A wasp that comes to this place when a hero reaches x = `watch`.
    void WaspOnTheWay(float x, float y, float watch) => waspsOnTheWay.Add(Flyer("Wasp", x, y, Reached(Zone("Wasp's watch", watch, 20, 8, 200))));

    /// A flying foe that comes down to this place from above the screen.
    static EnemySpawnerActivable Flyer(string creature, float x, float y, SwitchCondition cue) =>
        Fight.Spawner((x + 10, y + 34), (x, y), _ => [creature]).Tuned(spawner => When(cue).Then(spawner));

    static void Perch(float x, float y, float width) => Put(Boughs.Perch(width), x, y);

    static Activable PutActivable(SceneObject template, float x, float y) => Put(template, x, y).Get<ClipActivable>();

    /// Berries on a string from one place to another.
    Activable[] Berries(Vector2 from, Vector2 to, int count, float size = 1)
    {
        ropes.Band("things/rope", $"M{X(from.X)} {Y(from.Y)}L{X(to.X)} {Y(to.Y)}", 0.14f);
        var places = Enumerable.Range(0, count).Select(i => Blend(from, to, (i + 0.5f) / count));
        return [.. places.Select(place => Put(Signals.Berry(), place.X, place.Y).Scaled(size, size).Get<ClipActivable>())];
    }

    /// The key is free once all toggles are on at the same time. Until then, any of the cues shows the riddle. Returns the switch that frees the key.
    Switch KeyInDew(int key, Vector2 at, float ropeTo, ToggleActivable[] toggles, string riddle, params Switch[] cues)
    {
        const float tip = 5.2f;                                 // units from the dewdrop's place up to the lower end of its rope
        ropes.Band("things/rope", $"M{X(at.X)} {Y(at.Y + tip)}V{Y(ropeTo)}", 0.12f);
        ToggleActivable isFree = Place("Key is free").Add<ToggleActivable>(), isDue = Place("Riddle is due").Add<ToggleActivable>();
        var told = Hints.Show(riddle);
        foreach (var cue in cues) cue.Then(isDue, after: 0.3f);     // the riddle comes late, because the same blow may free the key
        When(isDue.IsOn()).Unless(isFree.IsOn()).Then(told, stays: true);
        return When([.. toggles.Select(each => each.IsOn())])
            .Then(isFree, stays: true).ThenOff(told, stays: true).Then(PutActivable(Hoards.Dewdrop(Pickups.Key(key)), at.X, at.Y), stays: true);
    }
}
