namespace Brondelix.Content;

// In the dark grove, light has a price: each lantern shows its pips, but wakes the foes asleep around it. In the dark, heroes can jump past them.
public sealed partial class Orchard
{
    void DarkGrove()
    {
        const float shines = 9, seenFrom = 4;       // units that a lantern lights to either side; units within which sleepers notice heroes in the dark
        float[] posts = [420, 436, 454, 472, 490];
        var lanterns = posts.ToDictionary(x => x, x => DarkLantern.OnPost(x, FloorAt(x - 2)));
        void Shows(float post, SceneObject find) => When(lanterns[post].IsLit).Then(find.SwitchedOn(), after: 0.2f);

        foreach (float post in posts)
            foreach (var (away, up) in new[] { (-4.5f, 11f), (0, 13), (4.5f, 11) })
                Shows(post, Put(Pickups.Pip(pips.TakePipNumber()), post + away, FloorAt(post) + up));
        Shows(472, Put(Pickups.LargePip(pips.TakeLargePipNumber()), 472, 22));
        Shows(490, Put(Pickups.Key(2), 499.5f, 6.5f));
        foreach (float post in posts) Shows(post, back.Put("things/glow", X(post), Y(FloorAt(post) + 6), 2.6f, own: FarScenery.Shine(0.14f)));
        back.Put("things/den", X(499.5f), Y(2.6f), flip: true);

        foreach (var (creature, x) in new[] { ("Beetle", 442f), ("Beetle", 478), ("Snail", 494) })
            Sleepers.At(creature, x, FloorAt(x), seenFrom, [.. posts.Where(post => MathF.Abs(post - x) <= shines).Select(post => lanterns[post].IsLit)]);
        Bather(462.5f, FloorAt(462.5f), lanterns[454].IsLit);

        foreach (var (x, twisted) in new[] { (428f, true), (446, false), (466, true), (485, false) }) GrowTree(x, 2.5f, twisted, flip: x > 450, storeys: 3);
        KeepBare(406, 424);
        KeepBare(431, 479);
        KeepBare(484, 506);
        Darkness(410, 520, top: 64, [.. lanterns.Values]);
    }

    static void Darkness(float from, float to, float top, DarkLantern[] lanterns)
    {
        BrightenHeroes(from + 4, to - 4);
        Ambience.Zone(Ambience.Glimmer, (from + to) / 2, 14, (to - from) / 2 + 16);
        Veil("Behind the grove", 4.5f, from, to, top, "#1c2260", 0.86f);
        Veil("Among the trunks", 1.1f, from, to, top, "#181650", 0.52f);        // lanterns don't lift this veil, so that heroes stand out against it
        EngineObject.Copy(Effects.Fireflies(to - from - 2 * VeilFadeLength, 26, number: 36)).At((from + to) / 2, World(0, 18).Y, -1.6f);
        var veil = Veil("Before the grove", -1.2f, from, to, top, "#0e0b2e", 0.8f);
        veil.With<Gloom>(g =>
            (g.veil, g.lamps, g.flameOffset, g.heroLight) = (veil.Get<MeshRenderer>(), [.. lanterns.Select(each => each.Light)], new(0, -1), new(9, 1)));
    }
}
