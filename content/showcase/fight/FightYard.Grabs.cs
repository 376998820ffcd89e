/*
 * Builds the stations for lifting, throwing, climbing and shaking. Each takes its left edge from
 * Station and puts props at offsets from it. Hill also reshapes the ground by continuing the last
 * run in land, so hills have to be made from left to right.
 */
namespace Brondelix.Content;

// The stations of lifting, throwing and holding on.
public sealed partial class FightYard
{
    void Lifting()
    {
        float x = Station(70, "Lift", "grab, aim, throw");
        Put(Props.Crate(), x + 8, Props.Radius);
        foreach (float away in new[] { 22, 28 }) Put(Props.Apple(), x + away, Props.Radius);
    }

    void Friend()
    {
        float x = Station(56, "A friend", "throw him up there");
        WithArt(Shelf("Shelf", x + 26, 14, 12), "things/swing", x + 26, 14);
        things.Put("things/star-slice", X(x + 26), Y(18), 0.36f).With<Sway>();
    }

    void Fan()
    {
        float x = Station(64, "A fan", "take it, wave it");
        Put(Props.Fan(), x + 8, 0.5f);
        foreach (float away in new[] { 24, 28 }) Put(Props.Apple(), x + away, Props.Radius);
    }

    void Pot()
    {
        float x = Station(60, "A pot", "strike, aim, strike");
        // The refill gets the pot that sits on the same object.
        Put(Props.AimedPot(), x + 10, 5).With<PotRefill>(r => r.pot = r.Get<SlowMotionHittableObject>());
        Put(Dummy.Make(), x + 30);
    }

    void LedgeAndRoots()
    {
        const float high = 14;
        float x = Station(112, "Ledge, roots", "catch and swing");
        Hill(x + 12, x + 26, high);
        Hill(x + 86, x + 100, high);
        GrowTree(x + 54, 4);
        foreach (float away in new[] { 42, 66 })
        {
            front.Put("trees/canopy", X(x + away), Y(high + 29.5f), 0.22f);
            Put(Handholds.Root(), x + away, high + 7);
        }
    }

    /// A hill with a ledge on either side.
    void Hill(float from, float to, float high)
    {
        // Ends the current run at the foot, adds the top, and opens a new run with a single point
        // at the far foot. Hill(12, 26, 14) leaves (26, 0) open, and the next hill or ground
        // carries on from there.
        land[^1].Add((from, 0));
        land.AddRange([[(from, high), (to, high)], [(to, 0)]]);
        Put(Handholds.Ledge(1), from, high);
        Put(Handholds.Ledge(-1), to, high);
    }

    void Flytrap()
    {
        var trap = Zone("Flytrap", Station(44, "A flytrap", "left, right, left") + 14, 1, 1, 2);
        // The negative side mirrors the leaf through its scale, so one picture serves both.
        Transform Leaf(int side) => new SceneObject("Leaf", trap.Transform).At(0.5f * side, -1, -0.3f).Scaled(0.85f * side, 0.85f)
            .With<SpriteRenderer>(s => s.sprite = Drawings.Art("grabs/jaw")).Transform;
        // The full name is needed because this method, also called Flytrap, hides the type.
        trap.With<global::Flytrap>(t => t.leaves = [Leaf(1), Leaf(-1)]);
    }

    void Harvest()
    {
        // Measured from the tree rather than the station's edge, so fruit can hang on both sides
        // of it.
        float x = Station(56, "Harvest", "all shake the tree") + 16;
        GrowTree(x, 0);
        var prompt = Put(Prompts.Zone(ActionId.Grab, width: 10, glyphAt: 9), x).Get<InputNeeded>();
        (prompt.onlyWorkOnce, prompt.cooldown) = (false, 4);
        // The apples wait switched off, at heights 32, 35, 38 and 41, and are handed to ShakenTree
        // with the prompt.
        SceneObject[] fruit = [.. new[] { -13, -6, 8, 14 }.Select((away, i) => Put(Props.Apple(), x + away, 32 + 3 * i).Off())];
        prompt.Object.With<ShakenTree>(t => (t.prompt, t.fruit) = (prompt, fruit));
    }
}
