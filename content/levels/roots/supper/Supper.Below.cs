using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// The lower storey, from the doormat to the shaft.
public sealed partial class SupperUpsideDown
{
    const float HoleFrom = 200, HoleTo = 216, ChimneyFrom = 164, ChimneyTo = 180;

    void Doormat()
    {
        pips.Arc(5, (-8, LowerFloorY), (20, LowerFloorY));
        rooms.Put("door-mat", X(-8), Y(0.2f));
        // Soup drips upward through a crack. Mr Worm knocks: quiet up there! His neighbour knocks back.
        rooms.Put("soup-crack", X(4), Y(LowerCeilingY)).Transform.LocalScale *= new Vector3(1, -1, 1);
        var quarrel = Template("Quarrel").Child(MrWorm.In("nightcap"), worm => worm.At(12, 0, 0.02f))
            .Child("Broom", o => o.At(15, 5, 0.01f).Scaled(1.3f, 2.1f).Drawn("orchard/worm/broom"))
            .Child("Neighbour", o => o.At(18, LowerCeilingY, 0.02f).Scaled(1, -1).Drawn("supper/neighbour"));
        var knocks = new ObjectClip("On", 3.4f).Place("Worm", (0, 12, 0), (0.2f, 12, 3), (0.4f, 12, 0), (0.6f, 12, 3), (0.8f, 12, 0))
            .Place("Broom", (0, 15, 5), (0.2f, 15, 20), (0.4f, 15, 9), (0.6f, 15, 20), (0.8f, 15, 5))
            .Faces("Worm", (0, "cross"), (1.4f, "shocked"), (2.8f, "cross"))
            .Place("Neighbour", (1.2f, 18, LowerCeilingY), (1.4f, 18, LowerCeilingY - 3), (1.6f, 18, LowerCeilingY), (1.8f, 18, LowerCeilingY - 3), (2, 18, LowerCeilingY));
        MrWorm.PutScene(quarrel, 0, LowerFloorY, knocks, "Thing_Struck", Reached(Zone("Hears them", -6, 16, 6, 32)));
        When(AnybodyIn(Zone("Dialog", -10, LowerFloorY + HalfRoomHeight, 4, 2 * HalfRoomHeight))).Then(Dialogs.Play(Dialogs.Upstairs));
    }

    // The bells ring as soon as heroes come in. This turns gravity round, so the heroes fall up to the ceiling.
    void FirstRing()
    {
        Ruler(74, LowerFloorY);
        var first = bells.At(50, LowerFloorY, LowerCeilingY);
        // A key in the moss on top of the bell. Only a blow from the ceiling shakes it out.
        var moss =
            Put(Template("Moss").Child("Art", o => o.At(0, 0, 0.35f).Drawn("roots/plants/mushrooms-2"))
                .Child("Key", o => o.At(-1.4f, 2.6f, 0.36f).Scaled(1.7f, 1.7f).Drawn("icons/key").Sways(degrees: 4, seconds: 2.6f)), 50, 23);
        When(first, bells.IsGravityUp).Then(Put(Pickups.Key(2), 50, 9).SwitchedOn(), stays: true)
            .ThenOff(Place("Moss falls").Add<EnableActivable>(e => (e.references, e.startActive) = ([moss], true)), stays: true);
        bells.At(96, LowerFloorY, LowerCeilingY);
        When(Reached(Zone("Comes in", 42, 16, 6, 32))).Then(bells.RingAll, after: 0.3f);
        // Stops heroes who run past the bell along the ceiling. They must ring it to come down.
        Ruler(112, LowerCeilingY);
        CeilingPips(4, 56, 78, LowerCeilingY).Arc(2, (86, 25), (92, 19)).Large(96, 9);
    }

    void HolesOnBothSides()
    {
        Put(Boughs.SpringyCap(), 132, -14);
        bells.At(132, LowerFloorY, LowerCeilingY);
        Ruler(152, LowerFloorY);
        Ruler(192, LowerCeilingY);
        bells.At(184, LowerFloorY, LowerCeilingY);
        Waters.AddBlackWater(HoleFrom, HoleTo, -2, -24);
        bells.DeafenOverHole(HoleFrom, HoleTo, LowerFloorY, LowerCeilingY);
        bells.DeafenOverHole(ChimneyFrom, ChimneyTo, LowerFloorY, LowerCeilingY);
        // The first hole in a ceiling takes heroes by surprise, so somebody in there sneezes them back out.
        var sneezes = new ObjectClip("Sneeze", 0.7f).Switch("Soot", (0, true), (0.6f, false)).Scale("Soot", (0, 0.4f, 0.4f), (0.15f, 1.8f, 1.8f), (0.6f, 2.4f, 2.4f));
        var nose = At("Nose", ChimneyFrom, LowerCeilingY, -0.7f).Child("Soot", o => o.Drawn("quiet/sneeze").Off());
        nose.With<ClipPlayer>(p => (p.clips, p.autoplay) = ([sneezes], false));
        Zone("Black chimney", (ChimneyFrom + ChimneyTo) / 2, LowerCeilingY + 4.5f, ChimneyTo - ChimneyFrom, 4)
            .With<DamageTrigger>(d => (d.killInstantly, d.layers, d.cooldown) = (true, LayerMask.Of(Layers.Enemy), 0))
            .With<ThrowsBack>(t => (t.left, t.right, t.thrower, t.clip, t.sound) =
                (World(ChimneyFrom - 6, LowerCeilingY), World(ChimneyTo + 5, LowerCeilingY), nose.Get<ClipPlayer>(), sneezes.Name, "Charger_Sneeze"));
        pips.Arc(4, (160, 25), (182, 25), rise: -7).Arc(3, (184, LowerFloorY), (196, LowerFloorY)).Arc(3, (201, 6), (215, 6), rise: 5).Large(172, 25).Large(-46, 5);
        Thickets.Grow(-46, 0.6f);                   // hides a large pip, which heroes find if they look behind them at the start
    }

    void Pantry()
    {
        Heroes.Lantern(1, 242, LowerFloorY);
        Put(Refills.Heart(), 250, LowerFloorY + 5);
        var bell = bells.At(292, LowerFloorY, LowerCeilingY);
        pantryFight =
            new Fight(262, 322, _ =>
                LowerFloorY, LowerCeilingY - LowerFloorY, gates: Fight.Gates.BudPairs)
            { ExtraFoes = ["Diver"] }.Wave("Guard", "Guard", "Diver", "Diver")
            .Wave("Roller", "Guard", "Guard", "Diver", "WaspSergeant").Rains(pips, small: 6, large: 1);
        bells.AddFalling(pantryFight.Prizes, LowerFloorY, LowerCeilingY, over: 3.8f);
        bells.HintWhenForgotten(pantryFight, bell, 292, LowerFloorY, LowerCeilingY);
    }

    Fight pantryFight;

    // Heroes walk where no forks stand: floor, ceiling, floor, ceiling, floor.
    void Larders()
    {
        const float wide = 30, first = 340, apart = 5.5f;
        foreach (var (x, creature) in new[] { (385f, "Diver"), (415, "WaspSergeant"), (445, "Diver"), (475, "WaspSergeant") })
            When(Reached(Zone("Comes near", x - 12, LowerCeilingY / 2, 4, LowerCeilingY))).Then(Fight.Spawner((x + 10, 30), (x, 20), _ => [creature]));
        AcrossTheCeiling(first, first + 5 * wide);
        for (int room = 0; room < 5; room++)
        {
            float left = first + wide * room;
            bool stand = room % 2 == 1;
            for (int fork = -1; fork <= 1; fork++)
                if (stand || fork != 0) Fork(left + wide / 2 + apart * fork, stand ? LowerFloorY : LowerCeilingY, hangs: !stand);
            if (room > 0) bells.At(left, LowerFloorY, LowerCeilingY);
            if (stand) CeilingPips(2, left + 10, left + 20, LowerCeilingY).Large(left + wide / 2, LowerCeilingY - 10);
            else pips.Arc(2, (left + 10, LowerFloorY), (left + 20, LowerFloorY)).Large(left + wide / 2, 10);
        }
    }

    // Heroes who cross all five larders on the ceiling, and never touch the floor, win the key at their end.
    void AcrossTheCeiling(float from, float to)
    {
        var isCrossing = Place("Crosses the larders").Add<ToggleActivable>();
        Riddles.At(340, 28, 0.9f, [Riddles.Hero with { Angle = 180 }]);
        var begins = Zone("Ceiling of the first", from + 2, LowerCeilingY - 4, 5, 8)
            .Add<CollisionSwitchCondition>(c => (c.options, c.onlyActivateFirstTime) = (CollisionOptions.Heroes, false));
        When(begins).Then(isCrossing);
        When(AnybodyIn(Zone("Floor of the larders", (from + to) / 2, 3, to - from + 20, 6))).ThenOff(isCrossing);
        var jar = Put(Template("Key jar").Child("Art", o => o.At(0, -2.5f, 0.3f).Drawn("supper/key-jar").Sways(degrees: 4, seconds: 2)), 486, 31);
        When(isCrossing.IsOn(), AnybodyIn(Zone("End of the larders", 486, LowerCeilingY - 5, 12, 10)))
            .Then(Put(Pickups.Key(4), 486, 31).SwitchedOn(), stays: true)
            .ThenOff(Place("Jar opens").Add<EnableActivable>(e => (e.references, e.startActive) = ([jar], true)), stays: true);
    }

    void TheShaft()
    {
        // A web that throws heroes across the shaft.
        Put(Template("Shaft web").OnLayer(Layers.LevelDesign).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2, 10), true)).With<Bouncer>(b =>
        {
            (b.bounceStrength, b.bounceDuration, b.forceDirectionDependOnPosition) = (700, 0.4f, false);
            (b.useLayerMask, b.mask) = (true, LayerMask.Of(Layers.Player));
        }).Child("Art", o => o.At(0, 0, 0.3f).Scaled(0.8f, 0.8f).Drawn("finds/web")), 538.5f, 50).Turned(90);
        Put(Pickups.Key(1), 533, 50);
        bells.At(520, LowerFloorY, LowerCeilingY);
        // Shows whenever somebody is down here, even after a fall back down the shaft.
        Hints.Whenever(AnybodyIn(Zone("Under the shaft", 515, LowerFloorY + HalfRoomHeight, 50, 2 * HalfRoomHeight)), Hints.MushroomBell);
        pips.Arc(2, (508, LowerFloorY), (514, LowerFloorY));
        CeilingPips(2, 510, 522, LowerCeilingY).Large(533, 44);
        CeilingPips(2, 520, 534, 60).Large(508, 66);
        CeilingPips(2, 496, 508, UpperCeilingY).Large(490, 74);
    }

    // ---- for all stations

    /// A smooth wall, 24 units tall, that stands on a floor or hangs from a ceiling.
    void Ruler(float x, float from)
    {
        const float tall = 24;
        bool hangs = from is LowerCeilingY or UpperCeilingY;
        Solid("Ruler", x, hangs ? from - tall / 2 : from + tall / 2, 4, tall).Tagged(GroundTags.NotWall);
        At("Ruler", x, from, 0.4f).Turned(hangs ? 180 : 0).Drawn("supper/ruler");

        // A hint for heroes whom the wall has stopped.
        float floor = from < UpperFloorY ? LowerFloorY : UpperFloorY, onward = from < UpperFloorY ? 1 : -1;
        Hints.Until(Reached(Zone("Past a ruler", x + 6 * onward, floor + HalfRoomHeight, 3, 2 * HalfRoomHeight)), Hints.MushroomBell,
            Zone("Before a ruler", x - 8 * onward, hangs ? from - 5 : from + 5, 14, 10));
    }

    static void Fork(float x, float from, bool hangs) =>
        Put(Template("Fork").Stings(new(3, 6.5f), new(0, 3.6f), damage: 8, force: new(260, 0))
            .Child("Art", o => o.At(0, -0.2f, 0.3f).Drawn("supper/fork")), x, from)
            .Turned(hangs ? 180 : 0);

    /// Pips for heroes who walk on a ceiling.
    PipTrail CeilingPips(int count, float from, float to, float ceiling) => pips.Arc(count, (from, ceiling - 7), (to, ceiling - 7));
}
