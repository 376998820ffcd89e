using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

// From Howl Hill to the mill.
public sealed partial class Meadow
{
    void HowlHill()
    {
        Heroes.Lantern(2, 474, Floor(474));
        Put(Riding.Post(), 482, Floor(482));
        var bells = BudGate.At(502, Floor(502));
        When(AnybodyHowls("On Howl Hill"), AnybodyIn(Zone("Before the bells", 490, 20, 36, 60))).Then(bells, stays: true);
        pips.Arc(3, (486, 8), (496, 10)).Arc(3, (508, 11), (520, 12)).Large(514, 22);
        Put(Pickups.Playbill(1), 486, Floor(486) + 3.5f);
        ThistleHedge(532);
    }

    static SwitchCondition AnybodyHowls(string name) => Place(name).With<PlayersReference>().Put<StateMachineSwitchCondition>(c => c.neededState = StateNames.Howl);

    void ThistleHedge(float x)
    {
    }

    // Walls that fall only to a charge: stand before one, and jump.
    void ChargerField()
    {
        foreach (float x in new[] { 598f, 642, 686 })
        {
            var wall = Put(Riding.HazelWall(), x, Floor(x));
            When(AnybodyIn(Zone("Before the wall", x - 22, 20, 40, 60))).Then(ChargersAt(x - 16, wall));
        }
        pips.Arc(3, (570, 4), (584, 4)).Arc(3, (612, 4), (628, 4)).Arc(3, (656, 4), (672, 4)).Large(604, 16).Large(648, 16).Web(620, 20);
        Put(Pickups.Key(2), 652, 8);
    }

    // One at a time, until the wall is gone.
    static EnemySpawnerActivable ChargersAt(float x, SceneObject wall) => Fight.Spawner((x, 4), (x, 4), _ => ["Charger"]);

    void Ditch()
    {
        Put(Riding.Post(), 700, Floor(700));
        pips.Arc(6, (762, 6), (790, 6), rise: 10).Large(776, -3).Web(768, 14);
        Put(Hoards.PiggyPot(pips.TakeNumber()), 742, Floor(742));
        Put(Pickups.Key(3), 776, 40);
    }

    void LongBrambles()
    {
        Put(Riding.Post(), 796, Floor(796));
        foreach (var (from, to) in new[] { (802f, 838f), (854, 896), (912, 958) }) Put(Riding.Brambles(to - from), (from + to) / 2, Floor((from + to) / 2) - 0.2f);
        foreach (float x in new[] { 846f, 904 })
        {
            Put(Riding.Island(), x, Floor(x) - 1);
            Put(Riding.Post(), x - 4, Floor(x) + 2);
        }
        foreach (float x in new[] { 812f, 830, 866, 884, 924, 942 }) Put(Riding.Hurdle(), x, Floor(x));
        pips.Arc(4, (806, 4), (836, 4), rise: 5).Arc(5, (858, 4), (892, 4), rise: 5).Arc(5, (916, 5), (952, 5), rise: 5).Large(821, 15).Large(875, 15).Large(933, 15).Large(900, 18);
        Put(Riding.Rope(), 964, Floor(964));
        Put(Pickups.Key(5), 875, 12);
    }

    void TheCaller()
    {
        Heroes.Lantern(3, 1017, Floor(1017));
        var fight = new Fight(1030, 1090, Floor).Wave("Caller", "Fry", "FryStriped", "Hound").Wave("Hound", "Fry", "FryDotted").Wave("Hound", "Fry", "FryStriped").Rains(pips, small: 6, large: 1).WinsKey();
        Put(Template("Leaf").Child("Top", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(18, 0.8f), new(0, -0.4f))).With<PlatformEffector>(p => p.arc = 150))
            .Child("Art", o => o.At(0, 0, 0.5f).Drawn("meadow/mill/perch")), 1060, 36);
        Mill();
        Heroes.Exit(End, Floor(End));
    }

    // Whoever jumps from its leaf or roof takes what rides on its sails.
    void Mill()
    {
        const float x = 1104, hub = 21.3f;          // units over its foot
        float foot = Floor(x);
        Put(Template("Mill").Child("Tower", o => o.At(0, -0.3f, 1.2f).Drawn("meadow/mill/mill")).Child("Door", o => o.At(0, -0.2f, 1.1f).Drawn("meadow/mill/mill-door"))
            .Child("Miller", o => o.At(-4.2f, 8, 1.1f).Scaled(0.6f, 0.6f).Drawn("meadow/mill/miller").Rocks(degrees: 3, seconds: 2.4f)), x, foot);
        var sails = Put(Template("Sails").Child("Art", o => o.At(0, 0, 0.9f).Drawn("meadow/mill/mill-sails")).With<ClipPlayer>(p => p.clip = Turning), x, foot + hub);
        foreach (float side in new[] { -9.5f, 9.5f }) sails.Child(Pickups.LargePip(pips.TakeLargeNumber()), o => o.At(side, 0));
        Put(Pickups.Playbill(0), x, foot + 3.5f);
    }
}
