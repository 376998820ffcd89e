/*
 * Builds one station from left to right: a house tree with a door, a window scene and a soup pot,
 * then a fenced garden with a fight in it. Porch places everything and returns the Fight to its
 * caller. AuntsWindow hands back a clip that Porch's script starts, and Soup sets the pot beside
 * the door. Positions are in level units, which X and Y turn into pixels for drawings on planes.
 * Porch has to run before Earth, which reads the stretches kept bare here.
 */
namespace Brondelix.Content;

// Aunt Quince's tree, and the first fight in her garden.
public sealed partial class Orchard
{
    Fight Porch()
    {
        // PlantsAt keeps tall plants out of 340 to 406 with numbers of its own, so if the fight
        // moves, that range must move too.
        const float home = 318, left = 344, right = 404;
        GrowTree(home, 12, flip: true, storeys: 3).Lantern(-15, 2).Lantern(14, 4);
        Door(home - 1, 12);
        AddScript(Zone("Porch", 316, 112, 44, 200))             // tall enough that heroes who glide past hear Aunt Quince, too
            .State("She stirs her soup", SomebodyIsThere("She opens her window"))
            .State("She opens her window", Activated(AuntsWindow(home, 28.5f)), new Pause { seconds = 0.4f }).Then("She calls out")
            .State("She calls out", Activated(Dialogs.Play(Dialogs.Soup)));
        Soup(331, 12.4f);
        // Earth skips flowers whose x lies in a bare stretch, ends included: the bellflower at 336
        // is dropped, close to the pot at 331.
        KeepBare(310, 338);

        GrowTree(left + 3, 13, twisted: true, storeys: 3).Lantern(15, 3);
        GrowTree(right - 5, 13, twisted: true, flip: true, storeys: 3).Bough(11, -1).Lantern(-14, 3);
        var garden = new Plane("Garden", 1.4f, true);
        garden.AddMist("#7a4a80", Y(24), Y(18), 0, 0.72f);
        for (float x = left + 11; x < right - 8; x += 12.6f) garden.Put("porch/pickets", X(x), Y(12.8f));

        // to fight with: apples to strike at foes, a bough to jump through, and a string of bunting to bring down on them
        foreach (float x in new[] { left + 13, right - 24 }) Put(Props.Apple(), x, FloorAt(x) + Props.Radius);
        FallingBunting.Hang(new(left + 5, 34), new(right - 30, 26), FloorAt(left + 20));

        var fight = new Fight(left, right, FloorAt).Wave("Beetle").Wave("Fry", "FryStriped", "FryDotted").Wave("Beetle", "Beetle", "Fry")
            .Wave("Beetle", "Beetle", "FryStriped", "FryDotted")
            .InterruptsWith(Dialogs.Beetles).Rains(pips, small: 6, large: 1).WinsKey();
        // Mr Worm's verdict hangs on the same Won switch that belongs to the returned fight.
        Judge(386, 17.5f, fight.Won);
        return fight;
    }

    // The shutters fly open, and Aunt Quince waves her ladle as she talks.
    static ClipActivable AuntsWindow(float x, float y)
    {
        // Keys are time, x, y. She has no size until 0.15 seconds, then rises from below and
        // overshoots a little before she settles at 0.7.
        var opening = new ObjectClip("On", 0.9f).Place("Aunt", (0, 0, -2.4f), (0.25f, 0, -2.4f), (0.5f, 0, 0.6f), (0.7f, 0, 0))
            .Scale("Aunt", (0, 0, 0), (0.15f, 0, 0), (0.45f, 1.08f, 1.08f), (0.7f, 1, 1));
        // Smaller z is nearer: the sill at 0.8 covers Aunt Quince at 0.9, so she comes up from
        // behind it. Head and ladle are her children, and share her size of zero until the clip
        // plays.
        var window = Template("Window").Child("Glow", o => o.At(0, 0, 1.1f).Scaled(2.2f, 2.2f).Glows())
            .Child("Frame", o => o.At(0, 0, 1).Drawn("orchard/porch/window"))
            .Child("Aunt", aunt => aunt.At(0, 0, 0.9f).Scaled(0, 0)
                .Child("Head", o => o.At(0, -0.9f).Scaled(1.9f, 1.9f).Drawn("speakers/quince").With<Sway>(s => (s.degrees, s.seconds) = (5, 1.3f)))
                .Child("Ladle", o => o.At(-3, -3.8f, -0.15f).Turned(30).Drawn("orchard/porch/ladle").With<Sway>(s => (s.degrees, s.seconds) = (22, 0.7f))))
            .Child("Sill", o => o.At(0, -4, 0.8f).Drawn("orchard/porch/sill"));
        foreach (float side in new[] { -3, 1.2f })
            window.Child(Cloths.Hung("curtain", new(1.8f, 0), 6.2f, gust: 9, thread: 0.6f), o => o.At(side, 3.4f, 0.97f));
        foreach (var (name, side) in new[] { ("Left", 1), ("Right", -1) })
        {
            window.Child(name, o => o.At(-3.5f * side, 0.1f, 0.95f).Scaled(side, 1).Drawn("orchard/porch/shutter"));
            // The width changes sign, so each shutter flips over about its own place: the left one
            // goes from 1 to -1, and rests at -0.9. The first key repeats the size set above, or
            // the shutter would jump.
            opening.Scale(name, (0, side, 1), (0.2f, -side, 1.05f), (0.35f, -0.7f * side, 1), (0.55f, -0.9f * side, 1));
        }
        return Put(window, x, y).WithOnOffClips(opening, "Shutters_Open", new ObjectClip("Off", 0.1f), "");
    }

    void Soup(float x, float y)
    {
        back.Put("things/glow", X(x), Y(y + 1.5f), 0.9f);
        back.Put("porch/cauldron", X(x), Y(y), 0.42f);
        Put(Template("Steam").Child("Puffs", o => o.At(0, 0, 0.95f).With<ParticleSystem>(p =>
        {
            (p.shape, p.angle, p.radius, p.rate, p.lifetime, p.startSpeed) = (ParticleShape.Cone, 14, 1.2f, 3, new(1.6f, 2.4f), new(2, 3.5f));
            (p.startSize, p.angularVelocity, p.sprites) = (new(1.6f, 2.6f), new(-40, 40), [Drawings.Art("effects/dust-1")]);
            (p.sizeOverLife, p.startColor) = (PowerEffects.ComesAndGoes, Color.White.WithAlpha(0.55f));
        })), x, y + 6);
        Put(Refills.Heart(), x, y + 11);
    }
}
