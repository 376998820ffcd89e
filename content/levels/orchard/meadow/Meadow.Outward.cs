using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// From the gate over the first brambles and the three hills to the race.
public sealed partial class Meadow
{
    void Gate()
    {
        pips.Arc(4, (-4, 0), (14, 0)).Jump(4, 26, 0);
        var pack = Put(Template("Pack").Child("Runs", runs =>
        {
            runs.At(-90, 0, 5);
            for (int i = 0; i < 3; i++) runs.Child("Hound", o => o.At(-11 * i, 0.3f * i, 0.1f * i).Shows("Hound", "Run"));
        }).Child("Forgot", back => back.At(90, 0, 4.5f).Scaled(-1, 1).Child("Hound", o => o.Shows("Hound", "Run"))
            .Child("Stick", o => o.At(3, 5, -0.05f).Drawn("meadow/things/stick"))),
            10, -0.4f);
        // One hound comes back for his stick.
        pack.With<ClipPlayer>(p => p.clip = new ObjectClip("Race by", 9)
            .Place("Runs", (0, -90, 0, Ease.Linear), (1.2f, -90, 0, Ease.Linear), (4.6f, 110, 0)).Switch("Runs", (0, true), (4.6f, false))
            .Place("Forgot", (0, 100, 0, Ease.Linear), (5.6f, 100, 0, Ease.Linear), (9, -110, 0)).Switch("Forgot", (0, false), (5.6f, true), (9, false)));
    }

    // A tired hound. It is the first one that heroes can ride. Once beaten, it wags its tail.
    void TheYard()
    {
        Put(Template("House").Child("Art", o => o.At(0, -0.3f, 1).Drawn("meadow/things/kennel")), 70, FloorAt(70));
        Sleepers.At("Hound", 88, FloorAt(88), wakesWithin: 16);
        Hints.At(Hints.Ride, 74, FloorAt(74));
        pips.Arc(5, (94, 0), (108, 0));
    }

    // Brambles, 58 units long. Heroes who lose their hound in them turn back for another.
    // They end well before the post shows its button, or riders would get off among the thorns, or be pushed back into them by friends.
    void FirstBrambles()
    {
        const float from = 114, to = 172;
        Put(Riding.Stable(), 104, FloorAt(104)).Get<Kennel>().firstOffset = 1;  // so that a second player's hound doesn't wait among the thorns
        Thorns(from, to, FloorAt(150));
        pips.Arc(5, (122, 1), (146, 1)).Arc(5, (154, 1), (178, 1), rise: 6).Large(166, 15);
        Ribbon(197);
        Heroes.Lantern(1, 203, FloorAt(203));
    }

    // Only hounds get through unhurt. Heroes who come here on foot, or stay in the brambles, see a hint.
    void Thorns(float from, float to, float y)
    {
        Put(Riding.Brambles(to - from), (from + to) / 2, y - 0.2f);
        Hints.Whenever(AnybodyOnFootIn(Zone("On foot at the brambles", (from + to) / 2 - 6, y + 25, to - from + 12, 60)), Hints.RideThrough, patience: 1);
    }

    // Hounds go no farther than this ribbon. Every rider who comes to it sees the hint, even if he has passed here on foot before.
    void Ribbon(float x)
    {
        Put(Riding.PostWithBeasts(), x - 6, FloorAt(x - 6)).Get<Kennel>().firstOffset = -2; // so that no hound waits past the ribbon
        Put(Riding.Rope(), x, FloorAt(x));
        Hints.Whenever(AnybodyRidingIn(Zone("Before the ribbon", x - 6, FloorAt(x) + 25, 14, 60)), Hints.GetOff, patience: 2);
    }

    // A stretch on foot, to compare with riding.
    void ThreeHills()
    {
        Sleepers.At("Thistle", 220, FloorAt(220));
        Sleepers.At("Beetle", 246, FloorAt(246));
        Sleepers.At("Thistle", 270, FloorAt(270));
        Perch(236, 20, 12);
        pips.Arc(3, (208, 5), (216, 7)).Arc(4, (250, 6), (264, 3), rise: 3).Large(236, 24);
        Put(Pickups.Key(1), 288, 6.5f);
    }

    Transform juryVotes;                        // the votes that the jury past the gate holds up: hints mustn't cover them

    // A lantern opens the gate for four seconds: only riders are fast enough. After two misses it opens for six seconds, and after the third for good.
    void Race()
    {
        const float lamp = 350, gate = 462;
        foreach (float x in new[] { 294f, 303 }) Sleepers.At("Hound", x, FloorAt(x), wakesWithin: 12);
        Put(Riding.Border(letsRidersPass: true), 311, FloorAt(311));            // stops hounds that chase heroes, or they would all crowd around the lantern at the start
        Put(Riding.Stable(), 336, FloorAt(336)).Get<Kennel>().firstOffset = -6;
        foreach (float x in new[] { 372f, 394, 416, 438 }) Put(Riding.Hurdle(), x, FloorAt(x));
        var start = DarkLantern.OnPost(lamp, FloorAt(lamp), 4.5f).LitByRiders();
        var jury = Put(Folk.Peas(), 448, FloorAt(448) + 4.6f).Get<ClipActivable>();
        Put(Template("Box").Child("Art", o => o.At(0, -0.2f, 0.35f).Scaled(0.9f, 0.9f).Drawn("meadow/things/box")), 448, FloorAt(448) + 4.4f);
        Put(Template("Finish").Child("Art", o => o.At(0, -0.2f, 0.5f).Drawn("meadow/things/finish")), gate - 4, FloorAt(gate));
        // a racing snail that started last year
        Put(Template("Racer").Child("Art", o => o.At(0, -0.2f, 0.3f).Drawn("meadow/things/snail-racer").Sways(degrees: 1.5f, seconds: 1.6f)), 405,
            FloorAt(405));
        var isRunning = AnybodyIn(Zone("On the track", (362 + gate) / 2, 20, gate - 362, 60));       // if nobody is on the track, the lantern was lit in a fight: no race is lost when it burns down
        var gaveUp = Place("Gave up").Add<ToggleActivable>();
        WhenAny(BurntDown(start, 3, isRunning), BurntDown(start, 6)).Then(gaveUp, stays: true);
        var staysLonger = Place("Six seconds").Add<ToggleActivable>();
        When(BurntDown(start, 2, isRunning), TimerAfter(start.Struck, 6).IsOn()).Then(staysLonger);
        var isOpen = Place("The gate is open").Add<ToggleActivable>();
        WhenAny(start.IsLit, staysLonger.IsOn(), gaveUp.IsOn(), HeroPassed(gate + 5)).Then(BudGate.At(gate, FloorAt(gate))).Then(isOpen);
        var isThrough = Reached(Zone("Through the finish", gate + 5, 10, 4, 40));
        var others = Put(Folk.Peas(), 487, FloorAt(487) + 20);          // the second jury, which the winner sees
        foreach (float end in new[] { -3.6f, 3.6f }) others.Child("Cord", o => o.At(end, 1, 0.3f).Scaled(0.4f, 1).Rope(40));
        others.Child("Votes", o => o.At(3, 4));
        juryVotes = others.Transform.Find("Votes");
        When(isThrough).Then(jury, stays: true).Then(others.Get<ClipActivable>(), stays: true);
        Put(Riding.Stable(), gate - 12, FloorAt(gate));       // hounds for heroes who come on foot
        Hints.Until(isThrough, Hints.Race, Zone("At the race's lantern", lamp + 2, 20, 24, 60)).Unless(isOpen.IsOn());
        _ = new DoorApproach(from: lamp - 10, gate, FloorAt(gate), isThrough);
        Hints.Until(isThrough, Hints.RaceStart, Zone("Before the shut gate", gate - 13, 20, 24, 60))
            .Unless(isOpen.IsOn());                 // or players would think that the hint means the lantern just past the gate
        pips.Arc(2, (366, 6), (378, 6), rise: 3).Arc(2, (388, 6), (400, 6), rise: 3).Arc(2, (410, 6), (422, 6), rise: 3)
            .Arc(2, (432, 6), (444, 6), rise: 3).Large(405, 14);
        When(TimerAfter(start.Struck, 3.5f).IsOn()).Then(Put(Pickups.Key(4), gate + 6, 9).SwitchedOn());
    }

    /// Is on for good once the lantern has burnt down this many times, each time while all of `meanwhile` were on.
    static SwitchCondition BurntDown(DarkLantern lantern, int times, params SwitchCondition[] meanwhile)
    {
        SwitchCondition[] before = [];
        for (int i = 0; i < times; i++)
        {
            ToggleActivable burns = Place("Burns").Add<ToggleActivable>(), isOut = Place("Burnt down").Add<ToggleActivable>();
            When([lantern.IsLit, .. meanwhile, .. before]).Then(burns, stays: true);
            When(burns.IsOn()).Unless(lantern.IsLit).Then(isOut, stays: true);
            before = [isOut.IsOn()];
        }
        return before[0];
    }

    static void Perch(float x, float y, float width) => Put(Boughs.Perch(width), x, y);
}
