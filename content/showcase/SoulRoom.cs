/*
 * Builds a room where heroes get by with their hanging lights instead of blows. Make sets the
 * rules, creates the two planes for drawing, lays the ground, and only then calls the four methods
 * that furnish the stations. Ground, water, web and pod share the constants for the edges, so a
 * shift of one edge carries through, as long as the edges keep their order from left to right.
 * AddGuide comes after the stations because it reads their list.
 */
namespace Brondelix.Content;

/// A room under the roots for trying out the lights that hang on a thread from each hero.
/// A hero's light shoots, slings him up from a web, swells in warm air and rides a pod.
public sealed class SoulRoom() : Showground("SoulRoom")
{
    public const float ClawsX = 52, PondX = 70, LedgeX = 112, BellsX = 156, ShoreX = 226, PierX = 262, FarPierX = 330;
    public const float WebHeight = 12, LedgeHeight = 22, ShoreHeight = 30;
    const float Length = 380, PondFloorY = -20;

    /// <summary>
    /// Make assigns both before the station methods run, as these draw on them; a station method
    /// called any earlier would meet null.
    /// </summary>
    Plane play, behind;

    protected override void Make()
    {
        Managers.Make();
        // A holder has room for one rule, so the object gets two of them.
        Place("Rules").With<SpecialRuleHolder>(h => h.rule = SpecialRules.RuleType.SoulMode).With<SpecialRuleHolder>(h =>       // shots take the place of blows
            (h.rule, h.parameters) =
                (SpecialRules.RuleType.AbilitySet,
                    RuleValues.Without(AbilityType.Attack, AbilityType.HeavyAttack, AbilityType.SpecialAttack, AbilityType.PowerUp)));
        (behind, play) = (new("Among roots", 1.1f, true, ThirdWorld.World), new("Of the roots", 0.25f, true, ThirdWorld.World));
        ThirdWorld.SetLight(-120, Length);
        ThirdWorld.AddBackground(Length * PixelsPerUnit);
        ThirdWorld.AddRoots(-120, Length + 60, _ => 0);
        FarScenery.Pollen(-60, Length + 40, 10, 90);
        ThirdWorld.AddRoof((-160, 70), (PondX, 66), (LedgeX, 84), (BellsX, 96), (Length + 140, 90));
        // Stretches that meet at the same x but at different heights are joined by a wall: from
        // the pond's floor at -20 up to the ledge at 22, for instance, it is 42 high.
        Lay(GroundKit.Roots,
            Land([[(-120, 0), (PondX, 0)], [(PondX, PondFloorY), (LedgeX, PondFloorY)], [(LedgeX, LedgeHeight), (BellsX - 6, LedgeHeight)],
                [(BellsX - 6, 0), (ShoreX, 0)],
            [(ShoreX, ShoreHeight), (PierX, ShoreHeight)], [(PierX, 4), (FarPierX, 4)], [(FarPierX, ShoreHeight - 4), (Length + 80, ShoreHeight - 4)]],
                straight: true));
        Solid("End", -36, 200, 3, 600).Tagged(GroundTags.NotWall);
        Solid("End", Length, 200, 3, 600).Tagged(GroundTags.NotWall);
        Shooting();
        Web();
        WarmAir();
        Pod();
        behind.Put("things/exit", X(Length - 12), Y(ShoreHeight - 4));
        // SetUpTour would do this too, but it places the camera with "Orchard", and this room uses
        // "Lanterns".
        AddGuide();
        LevelCamera.Place(0, LevelCamera.HeightOverHeroes, "Lanterns", (-50, 0), (Length, 0));
    }

    void Shooting()
    {
        Station(-10, 0, "Lights", "J shoots, keys aim");
        foreach (float x in new[] { 16, 28 }) EngineObject.Copy(Dummy.Make(), World(x, 0).WithZ(0.05f), Quaternion.Identity);
        Station(ClawsX - 8, 0, "Claws", "mind your light");
        // The zones cover 0 to 6 and 26 to 32, which leaves an opening 20 high between them.
        foreach (float y in new[] { 3, 29 })
            Zone("Claws", ClawsX, y, 7, 6).OnLayer(Layers.DamageToPlayer)
                .With<DamageTrigger>(t => (t.layers, t.damage) = (LayerMask.Of(Layers.PlayerDamageReceiver), 8));
        behind.Put("plants/claws", X(ClawsX), Y(0));
        play.Put("plants/claws", X(ClawsX), Y(33), angle: 180);
        behind.Band("things/web", $"M{X(ClawsX) - 6} {Y(110)}V{Y(32)}", 0.2f);
    }

    void Web()
    {
        Station(PondX - 2, 0, "Web", "hold jump + S");
        float from = PondX + 1, to = LedgeX - 1;
        // The water's surface is at -20 + 9 = -11, and its floor must equal the one in the ground
        // above. The two points lie 6 outside the banks, each at the height of its own bank, so
        // they have to change with it.
        Waters.Clear(PondX, LedgeX, PondFloorY + 9, PondFloorY, (PondX - 6, 0), (LedgeX + 6, LedgeHeight));
        // The web spans 71 to 111, 1 short of each bank, and lies on the layer that the pod uses
        // too.
        Shelf("Web", (from + to) / 2, WebHeight, to - from).OnLayer(Layers.SoulGround);
        // The middle point only pulls the curve towards itself. Halfway, the thread is at 12 + 0.3
        // - 0.4 = 11.9, so it sags 0.7 below its ends.
        play.Band("things/web", $"M{X(from)} {Y(WebHeight + 0.6f)}Q{X((from + to) / 2)} {Y(WebHeight - 0.8f)} {X(to)} {Y(WebHeight + 0.6f)}");
        behind.Put("things/root-post", X(from - 4.2f), Y(0), 0.4f);
        play.Put("things/web-knot", X(from), Y(WebHeight + 0.6f), 0.6f);
        play.Put("things/web-knot", X(to + 0.5f), Y(WebHeight + 0.6f), 0.6f, flip: true);
    }

    void WarmAir()
    {
        const float Width = 16, Height = 52;
        Station(BellsX - 22, LedgeHeight, "Warm bells", "it swells; steer");
        foreach (float x in new[] { BellsX + 4, BellsX + 44 })
        {
            behind.Put("plants/bells", X(x), Y(0), 1);
            behind.Put("things/seed-lantern-2", X(x), Y(Height + 26), 0.7f).With<Sway>();
            // The air reaches from 12 to 64, so it begins well above the floor at 0 and rises past
            // the shore's height of 30. The columns cover 152 to 168 and 192 to 208, with 24 to
            // cross between them.
            Zone("Warm air", x, 12 + Height / 2, Width, Height).With<SoulGlider>(g => g.moveToTargetSpeed = 6).Sparkles(Width, Height)
                .Child("Glow", o => o.At(0, 0, 1).Scaled(2.6f, 7).Drawn("souls/halo", Color.Hex("#ffcf6b").WithAlpha(0.55f)));
        }
    }

    void Pod()
    {
        // The pod travels 330 - 271 - 6 = 53, from 271 to 324, at height 43: 13 above the near
        // shore and 17 above the far one.
        const float Height = ShoreHeight + 13, Start = PierX + 9;
        // The floor of 4 repeats the height of the ground between the piers, and the far bank is 4
        // lower than the near one, as in the ground.
        Waters.Clear(PierX, FarPierX, 12, 4, (PierX - 6, ShoreHeight), (FarPierX + 6, ShoreHeight - 4));
        Station(PierX - 14, ShoreHeight, "Pod", "for lights only");
        var pod = Ferry(Start, Height, 13, new(FarPierX - Start - 6, 0), 4).OnLayer(Layers.SoulGround);
        // As a child of the ferry, the boat's picture moves along with it.
        play.Put("things/pod-boat", X(Start), Y(Height)).Transform.SetParent(pod.Transform);
    }
}
