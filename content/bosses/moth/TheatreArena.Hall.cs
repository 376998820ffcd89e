using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Tomatoes and applause from the hall, and the intervals.
public sealed partial class TheatreArena
{
    const float CurtainHeight = 62, CurtainFallTime = 0.9f; // units that the curtain rises; seconds that it takes to fall or rise
    const float ClapDelay = 14.2f;                          // seconds from the start of his last scene until players can clap
    const float RowWakeDelay = 1.6f;                        // seconds until another row of the audience wakes up, even if no player claps
    const float ClapInterval = 0.4f;                        // seconds from one clap to the next
    const int RowCount = 8;

    static void ThrowTomatoes() => At("Hall", 0, -14, -7).With<Tomatoes>(t =>
        (t.fight, t.tomato, t.splashFx, t.heartFx) =
            (Scenes.FindAll<BossFight>(true).Last(), At("Tomato", 0).Drawn(ArtWorld + "/tomato").Off(), FoeEffects.Tomato, PickupEffects.DroppedHeart));

    static Intermission Interval()
    {
        var stage = At("Interval", 0, 0.2f);
        var lamps = At("Hungry lamps", 0, 13);
        var drawn = Place("Draws in lights").With<SpecialRuleHolder>(h => (h.rule, h.target) = (SpecialRules.RuleType.AspireDeadSoulSpecialRule, lamps));
        return stage.Add<Intermission>(i =>
        {
            (i.fight, i.duration, i.activeDuring) = (Scenes.FindAll<BossFight>(true).Last(), Moth.RestTime, [HouseCurtain(), drawn.SwitchedOn()]);
            (i.restState, i.resumeState, i.clip, i.vanishFx, i.light) = (StateNames.Interval, StateNames.AfterAttack, "Rest", FoeEffects.MothDust, FoeEffects.TorchRing);
        });
    }

    static ClipActivable HouseCurtain()
    {
        const float wide = 160, size = 1.1f;
        var cloth = new Plane("Cloth", 8, world: ArtWorld);
        for (int i = -1; i < 13; i++) cloth.Put("pleat", 960 + (i - 6) * wide * size, -190, size);
        var rail = At("House curtain", 0);
        cloth.Root.Transform.SetParent(rail.Transform);
        cloth.Root.At(0, CurtainHeight).Off();
        return rail.WithOnOffClips(
            new ObjectClip("Falls", CurtainFallTime + 0.3f).Switch("Cloth", (0, true))
            .Place("Cloth", (0, 0, CurtainHeight), (CurtainFallTime, 0, -1), (CurtainFallTime + 0.15f, 0, 0.8f), (CurtainFallTime + 0.3f, 0, 0)), "Theatre_Curtain",
            new ObjectClip("Rises", CurtainFallTime + 0.1f).Place("Cloth", (0, 0, 0), (CurtainFallTime, 0, CurtainHeight)).Switch("Cloth", (CurtainFallTime, false)), "Theatre_Curtain");
    }

    /// Activated once the whole hall has clapped.
    public Switch Applauded { get; private set; }

    // Each press is a clap, and wakes up another row of the hall. Nobody can do it wrong.
    Activable Applause(Activable asks)
    {
        var house = Zone("Hall that may clap", 0, 20, 2 * Half, 60).Child("Glyph", o => o.At(0, 8, -1));
        var claps = house.Add<InputSwitchCondition>(c =>
        {
            (c.actionNeeded, c.collisionOptions, c.onlyActivateFirstTime, c.globalCooldown) = (ActionId.Grab, CollisionOptions.Heroes, false, ClapInterval);
            (c.UIButtonHolder, c.glyphSize) = (c.Transform.Find("Glyph"), 3.4f);
        });
        var (listens, everybody) =
            (house.SwitchedOn(), At("Everybody", 0).WithOnOffClips(new ObjectClip("Claps", 0.1f), "Theatre_Applause", new ObjectClip("Rests", 0.1f), ""));
        var wakes = Place("Shy guests").Add<TimedSwitchCondition>(t => t.timer = new(RowWakeDelay, RowWakeDelay));
        wakes.Transform.SetParent(house.Transform);
        Applauded = When().ThenOff(asks, stays: true);
        WhenAny(claps, wakes)
            .Then(Place("Rows")
                .Add<OneEachTimeActivable>(o =>
                    (o.activables, o.activatedAtEnd) = ([.. Enumerable.Range(0, RowCount).Select(AudienceRow)], [everybody, When().ThenOff(listens), Applauded])));
        return listens;
    }

    ClipActivable AudienceRow(int which)
    {
        const float down = 11;
        float nearer = which / 2f;
        var row = new Plane("Guests", -8.6f - 0.7f * nearer, world: ArtWorld);
        row.Put("audience", -170 * (which + 1) % 400, 1060 + 40 * nearer, 1.12f + 0.08f * nearer, flip: which % 2 == 1);
        var seats = At("Row", 0);
        seats.Transform.SetParent(hall.Transform);
        row.Root.Transform.SetParent(seats.Transform);
        var (x, y) = (row.Root.Transform.LocalPosition.X, row.Root.Transform.LocalPosition.Y);         // the row's place in the painting
        row.Root.At(x, y - down);
        return seats.WithOnOffClips(new ObjectClip("Rises", 0.7f)
            .Place("Guests", (0, x, y - down), (0.18f, x, y + 1.6f), (0.32f, x, y), (0.45f, x, y + 0.9f), (0.7f, x, y)), "Theatre_Clap",
            new ObjectClip("Sits", 0.1f), "");
    }
}
