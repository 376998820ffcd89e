using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The heroes' way over the black water, behind the scenery, and over the lake to the great lantern.
public sealed partial class LightsBelow
{
    static readonly (float x, float y)[] rail =
        [(700, -20), (740, -20), (800, 16), (816, 18), (870, -16), (930, -18), (970, 10), (1020, -14), (1050, 0), (1064, -4), (1092, 26), (1112, 26)];

    SceneObject hook;
    SwitchCondition isHookOverLake;

    // Webs that travel like boats. Each comes close enough to the next one for heroes to change over.
    void PodBoats()
    {
        Waters.Clear(432, StoneX, 36, 24, (418, 72), (418, 72));      // a carp in this water throws back heroes who miss the first boat, so that they can try again
        Waters.AddBlackWater(StoneX + 6, 566, 36, 24, seenFromBelow: true);
        Webs.Boat(437, 84, 16, 30);
        Webs.Boat(509, 76, 16, -28);
        Webs.Boat(523, 68, 16, 35);
        CameraMarks.Shift(474, 60, 84, new(4, 4, -10), height: 60).speedType = DistanceInterpolate_CameraTrigger.SpeedType.Fast_ONLY_SPECIAL_CASES;        // shows the next boat too
        var rides = Place("Somebody rides, and doesn't just fall past").Add<ToggleActivable>();
        When(AnybodyIn(Zone("On a boat", 483, 64, 62, 24))).Then(rides, after: 0.8f);
        // The hint stays while a hero falls past the boat, and for a moment after he gets on. Otherwise, he would have only a second to read it.
        Hints.Until(Reached(Zone("On the boats", 490, 70, 10, 70)), Hints.Boat, Zone("Before the boats", 438, 70, 84, 70), patience: 2).Unless(rides.IsOn());
        Hints.Until(Reached(Zone("On the last boat", 530, 60, 10, 50)), Hints.NextBoat, rides.IsOn(), patience: 4);
        pips.Arc(3, (440, 66), (464, 66)).Arc(3, (484, 58), (506, 58)).Arc(3, (528, 50), (554, 50)).Large(474, 70).Large(516, 62)
            .Web(474, 108, shotsTake: true);
    }

    // A hook draws all heroes through the dark behind the houses once somebody shoots it. Struck lanterns show the finds in there.
    void BehindTheScenery()
    {
        streetFight.SkippedFrom(Heroes.Lantern(2, 574, FloorAt(574)));
        Put(Refills.Heart(), 580, FloorAt(580) + 10);
        Put(Hoards.PiggyPot(pips.TakePipNumber()), 584, FloorAt(584)).BehindLeaves();
        Put(Pickups.Playbill(0), 606, FloorAt(606) + 5);
        EndOfBank(609.5f);
        (hook, var rings, isHookOverLake) = CoatHooks.At(593, 66, 30, (593, 8), (440, 8), (440, -24), (rail[0].x, rail[0].y + 3));
        Hatch(593, 10, rings);

        var rooms = new Plane("Back rooms", 0.315f, true, "lights");
        // lanterns, hung where a shot straight ahead hits them
        var isAnyLit = Place("One of them burns").Add<ToggleActivable>();
        foreach (var (i, (x, y, way)) in new[] { (548f, 10.5f, -1), (500, 10.5f, -1), (480, -21, 1), (550, -19, 1) }.Index())
        {
            var lamp = DarkLantern.OnRope(x, y, rope: 16);
            When(lamp.IsLit).Then(isAnyLit, stays: true);
            var room = rooms.Put(i % 2 == 0 ? "back-room-wave" : "back-room-bath", X(x + 14 * way), Y(i < 2 ? -10 : -44));
            When(lamp.IsLit).Then(room.SwitchedOn(), stays: true);
            for (int pip = 0; pip < 2; pip++)
                When(lamp.IsLit).Then(Put(Pickups.Pip(pips.TakePipNumber()), x + way * (16 + 4 * pip), i < 2 ? -3 : -35).SwitchedOn(), stays: true);
        }
        Hints.Until(isAnyLit.IsOn(), Hints.DarkLanterns, AnybodyIn(Zone("Behind the scenery", 516, -20, 180, 60)), patience: 0);
        pips.Large(440, -20);
        CameraMarks.Shift(512, -6, 170, new(-16, 0, -10), height: 26);          // shows more of what lies ahead, because the hook pulls heroes along quickly
        CameraMarks.Shift(530, -38, 200, new(16, 0, -10), height: 26);
        RoofJug(524, 19);
        RoofJug(574, -16);

        var lamps = new Plane("Small lights", 0.3f, true, ThirdWorld.World);
        foreach (var (x, y) in new[] { (572f, 2f), (536, 6), (474, 5), (452, 2), (462, -26), (508, -27), (548, -28), (600, -26) })
        {
            things.Put("things/glow", X(x), Y(y - 4), 0.5f, own: FarScenery.Shine(0.3f));
            lamps.Put("things/seed-lantern-1", X(x), Y(y), 0.3f).With<Sway>();
        }
    }

    // Heroes who run past the hook are stopped by roots before they reach the lake.
    void EndOfBank(float x)
    {
        var curtain = new Plane("End of the bank", 0.2f, true, "lights");
        for (int i = 0; i < 2; i++)
            curtain.Put("root-curtain", X(x + 0.5f + 2 * i), Y(FloorAt(x) + 42 + 3 * i), 1.4f, flip: i == 1).With<Sway>(s => (s.degrees, s.seconds) = (1, 5));
        Solid("End of the bank", x + 1, FloorAt(x) + 100, 2, 200).Tagged(GroundTags.NotWall);
    }

    // A hatch in the ground, like the trapdoor of a theatre. It opens when a hero's shot makes the coat hook above it ring.
    void Hatch(float x, float halfWidth, SwitchCondition rings)
    {
        var hatch = Template("Hatch").Child("Left", o => o.At(-halfWidth, 0, 0.28f).Drawn("lights/hatch"))
            .Child("Right", o => o.At(halfWidth, 0, 0.27f).Child("Leaf", leaf => leaf.Scaled(-1, 1).Drawn("lights/hatch")));
        var opens = new ObjectClip("On", 0.8f).Turn("Left", (0, 0), (0.3f, -104), (0.5f, -84), (0.8f, -92)).Turn("Right", (0, 0), (0.34f, 104), (0.55f, 84), (0.8f, 92));
        When(rings)
            .Then(Put(hatch, x, FloorAt(x) + 0.3f).WithOnOffClips(opens, "Drawer_Stop", new ObjectClip("Off", 0.1f).Turn("Left", (0, 0)).Turn("Right", (0, 0)), ""), after: 0.7f, stays: true);
    }

    // A jug that hangs from the roof, and hurts lights that pass its open mouth. One shot shuts it for a while.
    static void RoofJug(float x, float y)
    {
        const float size = 1.5f, shut = 5;      // scale; seconds that the jug stays shut
        var jug =
            Put(Template("RoofJug").OnLayer(Layers.EnemyDamageReceiver)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(7, 16), new(0, -7), true))
            .Child("Open", o => o.Scaled(size, -size).Shows("Lurker", "Idle")).Child("Shut", o => o.Scaled(size, -size).Shows("Lurker", "Hidden").Off())
            .Child("Mouth", o => o.At(0, -10).Stings(new(6, 5), default, damage: 10, force: default)), x, y);
        var struck = jug.Add<CollisionSwitchCondition>(c => (c.options.layers, c.onlyActivateFirstTime) = (Hoards.BlowLayers, false));
        When(TimerAfter(struck, shut).IsOn())
            .Then(jug.WithOnOffClips(new ObjectClip("On", 0.1f).Switch("Open", (0, false)).Switch("Mouth", (0, false)).Switch("Shut", (0, true)),
                "Thing_Struck",
            new ObjectClip("Off", 0.1f).Switch("Open", (0, true)).Switch("Mouth", (0, true)).Switch("Shut", (0, false)), ""));
    }

    // The heroes hang from their lights, which all ride in one pod. Any hero's jump lifts the pod. The faster the pod goes, the farther shots fly.
    void OnePodForAll()
    {
        Waters.AddBlackWater(612, 1100, LakeY, -70);
        var held = PodRails.Rail(rail).SwitchedOn();
        var (from, to) = (rail[0], rail[^1]);
        SceneObject pod = PodRails.Pod(from.x, from.y), waits = PodRails.EmptyPod(from.x, from.y), rests = PodRails.EmptyPod(to.x - 3, to.y);
        pod.With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.UWShootDependOnSpeedSpecialRule);
        var isAshore = Reached(Zone("Ashore", to.x + 5, 10, 14, 40));
        When(isHookOverLake).Unless(isAshore).Then(held).Then(pod.SwitchedOn())
            .ThenOff(Place("Pod waits").Add<EnableActivable>(e => (e.references, e.startActive) = ([waits, hook], true)), stays: true);
        When(isAshore).Then(rests.SwitchedOn(), stays: true)
            .Then(FightRing.RespawnInside(to.x - 10, to.x + 30, FloorAt(to.x)), stays: true);     // heroes who fall back into the lake return to this shore: no pod comes for them again
        CameraMarks.Shift(900, 0, 460, new(22, 3, -14));             // looks ahead, because the pod is fast and players need time to jump
        CameraMarks.FramePit(848, LakeY, 478);
        Hints.Until(Reached(Zone("First claws", 790, 0, 8, 80)), Hints.PodJump, AnybodyIn(Zone("In the pod", 726, -30, 40, 40)), about: pod.Transform);

        foreach (float x in new[] { 764f, 838, 944, 984, 1084 }) StingingPlant("roots/plants/claws", x, 5, 0.75f);
        foreach (float x in new[] { 890f, 1056 }) StingingPlant("lights/rail-thorns", x, 12, 1);
        // heroes who hang below the pod take these in passing
        pips.Arc(3, (720, -26), (740, -26)).Arc(3, (800, 10), (816, 12)).Arc(3, (900, -23), (924, -23)).Arc(3, (1010, -18), (1030, -19));

        var fry = new List<Destructible>();
        foreach (var (pair, x) in new[] { 786f, 818, 918, 1016 }.Index())
            foreach (int second in new[] { 0, 1 })
            {
                float at = x + 7 * second, y = RailAt(at);
                var rider = FryWithLoad.At(2 * pair + second, at, y + 0.6f, load: Pickups.LargePipArt);
                fry.Add(rider);
                When(Place("Lets go").Add<DestructionSwitchCondition>(d => (d.references, d.triggerOnlyOnce) = ([rider], true)))
                    .Then(Put(Pickups.LargePip(pips.TakeLargePipNumber()), at + 6, RailAt(at + 6) - 6).SwitchedOn(), stays: true);
            }
        Riddles.At(723, -2, 1, [Riddles.Fry], [Riddles.Fry]);
        var allLetGo = Place("All let go").Add<DestructionSwitchCondition>(d => (d.references, d.triggerOnlyOnce) = ([.. fry], true));
        When(allLetGo).Then(Put(Pickups.Key(4), 1124, FloorAt(1124) + 8).SwitchedOn(), stays: true);
    }

    // An obstacle on the rail that hurts lights. It costs health, but never ends the ride.
    static void StingingPlant(string art, float x, float width, float size)
    {
        float y = RailAt(x);
        Put(Template("On the rail")
            .Child("Art", o => o.At(0, -0.3f, 0.2f).Turned(MathF.Atan2(RailAt(x + 2) - RailAt(x - 2), 4) * Angles.ToDegrees).Scaled(size, size)
                .Drawn(art)),
            x, y);
        Zone("Stings", x, y + 2.6f, width, 4).OnLayer(Layers.DamageToPlayer)
            .With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), 12));
    }

    static float RailAt(float x)
    {
        int next = Math.Max(1, Array.FindIndex(rail, point => point.x >= x));
        var (from, to) = (rail[next - 1], rail[next]);
        return Blend(from.y, to.y, TavikGeometry.SmoothStep(0, 1, (x - from.x) / (to.x - from.x)));
    }
}
