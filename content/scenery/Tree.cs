namespace Brondelix.Content;

/// A near tree, grown by rules: its crown fills the top of the screen for heroes at its foot, and boughs and lanterns hang on it.
/// Its place is in units, as in `LevelPart`.
public sealed class Tree
{
    const float CrownHeight = 28;               // units from its foot to the lowest leaves
    const string ShadeColor = "#18134a";

    readonly float x, y;
    readonly Plane ropes, wood, top, leaves, lanterns;
    readonly Random random;
    readonly Transform trunk;
    readonly bool isDark;

    /// If the tree `isDark`, its lanterns stay dark until a checkpoint nearby lights up.
    public Tree(Plane ropes, float x, float y, bool twisted, bool flip, int storeys, bool isDark)
    {
        (this.ropes, this.x, this.y, this.isDark, random) = (ropes, x, y, isDark, new Random((int)(x * 7)));
        // Where crowns meet, one lies entirely in front of the other: with mixed leaves, each leaf would need a draw call of its own.
        float nearer = 0.06f * (Scenes.Active.Roots.Count(static root => root.Name == "Tree") % 4);
        wood = new Plane("Tree", 3 - nearer, true);
        wood.AddMist("#ec9498", Y(17), Y(-1), 0, 0.64f);
        wood.AddRimLight("#ffb98c", 0.5f, -3, -2);
        trunk = wood.Put(twisted ? "trees/near-2" : "trees/near-1", X(0), Y(-2.5f), 0.48f, flip).Transform;

        leaves = new Plane("Crown", 2.2f - nearer, true);
        leaves.AddRimLight("#ffb07a", 0.1f, 1, 3);
        leaves.AddMist(ShadeColor, Y(CrownHeight + 13), Y(CrownHeight + 1), 0.7f, 0.05f);
        top = new Plane("Treetop", 2.5f - nearer, true);
        top.AddRimLight("#ffc08a", 0.1f, -3, -4);
        top.AddMist(ShadeColor, Y(CrownHeight + 9 * storeys + 12), Y(CrownHeight + 13), 0.45f, 0.7f);
        Crown(9 * storeys);
        foreach (int side in new[] { -1, 1 }) Sprig(side * (9 + 8 * random.NextSingle()));
        var fall = LevelPart.World(x, y + CrownHeight);
        // the leaves are gone before they reach the ground
        EngineObject.Copy(Effects.Leaves(40, 0.7f)).At(fall.X, fall.Y, -0.9f).Get<ParticleSystem>().lifetime = new(5, 8);
        lanterns = new Plane("Lanterns", 1.8f - nearer, true);
        if (storeys >= 3) AddSmallLights();
    }

    float X(float away) => LevelPart.X(x + away);
    float Y(float up) => LevelPart.Y(y + up);

    // The crown narrows towards its top, and the leaves at its sides are tilted outward. A few more leaves hang below its middle.
    void Crown(float height)
    {
        const float step = 5;
        for (float up = height - step; up > step; up -= step)
        {
            float wide = 31 * MathF.Sqrt(1 - up * up / (height * height));
            int count = 1 + (int)(wide / 5);
            for (int i = 0; i < count; i++) Leaves(top, wide * (2 * i / (count - 1f) - 1), up, 0.32f);
        }
        foreach (var (away, up, size) in new[] { (-19f, 3f, 0.5f), (19f, 3f, 0.5f), (0f, 0f, 0.62f) }) Leaves(leaves, away, up, size, 0.35f);
    }

    void Leaves(Plane plane, float away, float up, float size, float bent = 0.9f) =>
        plane.Put("trees/canopy", X(away + 4 * random.NextSingle() - 2), Y(CrownHeight + up + 23 * size + 2 * random.NextSingle()), size,
            random.Next(2) == 0, -bent * away);

    // Small lights deep in a tall crown, which would otherwise be one dark slab to heroes at its height.
    void AddSmallLights()
    {
        foreach (var (away, up) in new[] { (-21f, 9f), (-5, 13), (10, 7), (23, 10) })
        {
            float across = X(away + 4 * random.NextSingle() - 2), high = Y(CrownHeight + up + 3 * random.NextSingle());
            var glow = lanterns.Put("things/glow", across, high + 1.8f * LevelPart.PixelsPerUnit, 1.1f, alpha: 0.5f);
            // red, or players would take them for pips
            MakeLightable(lanterns.Put("things/lantern", across, high, 0.3f).Tuned<SpriteRenderer>(s => s.color = Color.Hex("#f08a80")).With<Sway>(), glow);
        }
    }

    void MakeLightable(SceneObject lantern, SceneObject glow, string onLeaves = null)
    {
        if (isDark)
            lantern.With<TreeLantern>(l =>
                (l.skin, l.glow, l.leaves, l.leavesProperty) =
                    (l.Get<SpriteRenderer>(), glow.Get<SpriteRenderer>(), onLeaves is null ? null : leaves.SharedMaterial, onLeaves));
    }

    void Sprig(float away) =>
        leaves.Put("trees/sprig", X(away), Y(CrownHeight + 5), 0.5f, away < 0).With<Sway>(s => (s.degrees, s.seconds) = (4, 6));

    /// For a tree behind a narrow bank: its trunk continues down to the ground beside the bank.
    public Tree RootedAt(float ground)
    {
        const float shown = 44;                 // units from a trunk's foot up to where leaves surely hide it
        trunk.Position -= new Vector3(0, y - ground, 0);
        trunk.LocalScale *= new Vector3(1, 1 + (y - ground) / shown, 1);
        return this;
    }

    /// A bough to stand on, to the left (-1) or right (1) of the trunk.
    public Tree Bough(float up, int side)
    {
        const float moss = 18, reach = 3;       // units: length of the mossy part to stand on; from the trunk's middle to that part
        LevelPart.Shelf("Bough", x + side * (reach + moss / 2), y + up, moss);
        wood.Put("things/bough", X(side * reach), Y(up), flip: side < 0);
        return this;
    }

    /// A lantern on a rope that hangs `length` units out of the crown. `away` is how many units it is to the right of the trunk.
    public Tree Lantern(float away, float length = 1)
    {
        float end = CrownHeight + 2 - length;
        ropes.Band("things/rope", $"M{X(away)} {Y(CrownHeight + 10)}V{Y(end)}", 0.18f);
        var glow = lanterns.Put("things/glow", X(away), Y(end - 3.5f), 1);
        MakeLightable(lanterns.Put("things/lantern", X(away), Y(end), 0.5f).With<Sway>(), glow,
            leaves.AddLight(X(away), Y(end - 3.5f), 240, "#ff7a32", 0.8f, covers: true));
        return this;
    }
}
