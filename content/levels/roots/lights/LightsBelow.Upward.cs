using Brondelix.Content.Puppets;
using static Brondelix.Content.MrWorm;

namespace Brondelix.Content;

// From the cloakroom to the warm bells.
public sealed partial class LightsBelow
{
    // Mr Worm asks heroes for their coats. They have none, so he hangs up their lights.
    void TheCloakroom()
    {
        const float counter = 6;
        var stand = Template("Cloakroom").Child("Hooks", o => o.At(0, 13, 1).Drawn("lights/cloakroom/hooks"))
            .Child(In("nightcap"), worm => worm.At(0, 1.2f, 0.95f).Scaled(-1, 1))
            .Child("Counter", o => o.At(0, -0.2f, 0.9f).Drawn("lights/cloakroom/counter"))
            .Child("Pop", o => o.At(5, 6, -0.6f).Drawn("lights/cloakroom/pop").Off());
        var hangs = new ObjectClip("On", 2.4f).Turn("Worm", (0, 0), (0.15f, 20), (0.5f, -6), (0.9f, 0)).Switch("Pop", (0, true), (0.28f, false))
            .Scale("Pop", (0, 0.3f, 0.3f), (0.2f, 2, 2))
            .Faces("Worm", (0, "cross"), (0.8f, "content"));
        WhenLightsHungUp().Then(Act(stand, counter, 0, hangs, "Bluebell_Ring"), stays: true);
        // Mr Worm's lines are short, so that heroes who run past hear them all.
        When(AnybodyIn(Hints.GroundZone("Coats, please", -16, 0, 4))).Then(Dialogs.Play(Dialogs.Coats).Tuned(d => d.duration = 0.8f));
        pips.Arc(4, (-10, 0), (24, 0));

        var lamp = DarkLantern.OnRope(37, ThreadLength + 3.4f, rope: 41);    // about as high as the light of a hero who stands against the bud
        Zone("Beside the lantern", 37, 19, 8, 12).With<TouchedByLights>(t => t.shotCondition = (CollisionSwitchCondition)lamp.Struck);
        When(lamp.IsLit).Then(BudGate.At(42, FloorAt(42)), stays: true);
        new DoorApproach(from: 14, door: 42, FloorAt(42), lamp.IsLit).ShowsHint(Hints.LightShoots, about: lamp.Object.Transform);
    }

    void FirstWeb()
    {
        Webs.At(44, 111, 12, bellAt: -26);
        Waters.Clear(46, 106, -18, -26, (36, 0), (114, 20));
        Hints.Until(Reached(Zone("Over the pond", 114, 40, 8, 60)), Hints.Sling, Zone("On the web", 82, -6, 60, 20));
        pips.Arc(4, (58, -4), (80, -6)).Arc(4, (90, 6), (112, 24), rise: 6).Large(76, 34);

        // The playbill hides behind a root's beard.
        var beard = new Plane("Beard", -0.3f, true, "lights");
        Put(Pickups.Playbill(1), 56, 32).BehindLeaves();
        beard.Put("root-curtain", X(55), Y(52), 0.62f).With<Sway>(s => (s.degrees, s.seconds) = (3, 4));

        // When heroes come near, Mr Worm is slung over the pond and lands in his bath.
        var bath = Template("Bath").Child(In("bath-cap"), worm => worm.At(0, 2, 0.02f))
            .Child("Tub", o => o.At(0, 0, 0).Scaled(0.85f, 0.85f).Drawn("orchard/worm/tub"));
        var flight = new ObjectClip("On", 3.2f)
            .Place("Worm", (0, -50, -12), (0.5f, -50, -17), (0.7f, -46, 4), (1.3f, -22, 22), (1.8f, 0, 14), (2, 0, 1), (2.3f, 0, 3), (2.6f, 0, 2))
            .Turn("Worm", (0.5f, 0), (1.8f, -720), (2, -720))
            .Scale("Worm", (0, 1, 1), (0.5f, 1.1f, 0.7f), (0.7f, 0.8f, 1.3f), (2, 1.3f, 0.6f), (2.4f, 1, 1))
            .Faces("Worm", (0, "content"), (0.7f, "shocked"), (2, "dizzy"), (3, "content"));
        PutScene(bath, 122, 20, flight, "Worm_Fall", Reached(Zone("Sees him fly", 52, 10, 8, 60)));
    }

    // Heroes dangle below webs here, and a spider holds a tape measure to them.
    void SpidersLadder()
    {
        Webs.At(146, 181, 32, bellAt: -8);                          // heroes must jump to reach this web; those who only walk on fall into the water, where a key glows
        Webs.At(138, 188, 57);                                      // the web reaches far into the bank, because heroes who hold right are slung that far
        Waters.Clear(140, 176, 0, -8, (132, 20), (186, 66)).Get<ThrowsBack>().wakeDelay = 3;
        Put(Pickups.Key(2), 144, -4);
        things.Put("things/glow", X(144), Y(-4), 1.3f, own: FarScenery.Shine(0.7f));
        Put(Pickups.Key(1), 158, 80);
        pips.Arc(4, (148, 14), (170, 13)).Arc(4, (148, 39), (170, 38)).Large(150, 58).Large(196, 84);
        Spider(189, 90);
    }

    static void Spider(float x, float y)
    {
        var spider = Template("Spider").Child("Thread", o => o.At(0, 4, 0.02f).Scaled(0.3f, 1).Rope(60))
            .Child("Knitting", o => o.At(0, -2, 0.01f).Drawn("lights/spider/knitting"));
        for (int leg = 0; leg < 3; leg++)
            foreach (int side in new[] { -1, 1 })
                spider.Child("Leg", o => o.At(2.2f * side, -0.6f * leg, 0.03f).Scaled(side, 1).Turned(side * (34 - 26 * leg)).Drawn("lights/spider/leg-upper")
                    .Child("Lower", lower => lower.At(3.1f, 0).Turned(-70).Drawn("lights/spider/leg-lower")).Sways(degrees: 3, seconds: 1.6f + 0.2f * leg));
        spider.Child("Body", o => o.Drawn("lights/spider/body")).Child("Bun", o => o.At(0, 3, -0.01f).Drawn("lights/spider/bun"))
            .Child("Eyes", o => o.At(0, 0.6f, -0.02f).Drawn("lights/spider/eye-open"))
            .Child("Measuring", o => o.At(0, 0.6f, -0.03f).Drawn("lights/spider/eye-measuring").Off())
            .Child("Mouth", o => o.At(0, -1.3f, -0.02f).Drawn("lights/spider/mouth-1"))
            .Child("Tape", o => o.At(-2, -2, -0.04f).Turned(205).Scaled(0, 1).Drawn("lights/spider/tape"));
        foreach (int side in new[] { -1, 1 })
            spider.Child("Needle", o => o.At(1.4f * side, -2, -0.05f).Turned(side > 0 ? 60 : 120).Drawn("lights/spider/needle")
                .Sways(degrees: 14, seconds: 0.33f));
        var measures = new ObjectClip("On", 2.6f).Switch("Measuring", (0, true), (2.4f, false)).Switch("Eyes", (0, false), (2.4f, true))
            .Scale("Tape", (0, 0, 1), (0.3f, 0, 1), (0.55f, 1.5f, 1), (1.7f, 1.4f, 1), (1.85f, 0, 1));
        var near = Zone("Measured", 172, 62, 30, 30)
            .Add<CollisionSwitchCondition>(c => (c.options, c.onlyActivateFirstTime, c.cooldown) = (CollisionOptions.Heroes, false, 5));
        var sits = Put(spider, x, y);
        sits.Transform.Position += new Vector3(0, 0, 0.5f);
        When(near).Then(sits.WithOnOffClips(measures, "Twig_Creak", new ObjectClip("Off", 0.1f), ""));
    }

    // Warm air lifts the heroes' lights. Three fry have been up here for a while, and can't get down.
    void WarmAir()
    {
        const float top = 126;                  // units: height of the claws on the roof, which hurt lights that rise too high
        foreach (float x in new[] { 224f, 264 }) WarmBells.At(x, FloorAt(x));
        pips.Arc(5, (224, 56), (226, 90)).Arc(5, (246, 78), (284, 84), rise: 4).Large(244, 96).Large(264, 108);
        for (float x = 242; x < 292; x += 9)
        {
            back.Put("things/glow", X(x), Y(top + 2), 0.5f, own: FarScenery.Shine(0.12f));
            Put(Template("Claws").Child("Art", o => o.Scaled(1, -1).Drawn("roots/plants/claws")), x, top + 5);
        }
        Zone("Claws", 265, top + 2, 54, 6).OnLayer(Layers.DamageToPlayer)
            .With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), 8));
        foreach (var (i, kind) in new[] { "Fry", "FryStriped", "FryDotted" }.Index())
            Put(Template("Floats").Child("Bubble", o => o.At(0, 1.4f, -0.1f).Scaled(3, 3).Drawn("folk/bubble"))
                .Child("Fry", o => o.Shows(kind, "Idle")).With<Flutter>(f => (f.reach, f.seconds) = (new(5, 6, 0), 7 + i)), 216 + 24 * i, 74 + 6 * i);

        // The curtain stops heroes' lights that fly too far.
        var curtain = new Plane("Curtain", 0.2f, true, "lights");
        for (int i = 0; i < 3; i++)
            curtain.Put("root-curtain", X(303 + 3 * i), Y(136 - 2 * i), 1.2f, flip: i == 1).With<Sway>(s => (s.degrees, s.seconds) = (1.5f, 5));
        Solid("Curtain", 306, 115, 4, 50).Tagged(GroundTags.NotWall);
    }
}
