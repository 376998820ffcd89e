using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// At these stations, plates decide what heroes do with a poppy that they lift, and a pot changes how heroes stand and run.
public sealed partial class Toolshed
{
    Action[] HeroStations => [LiftedPoppies, ReplacedClips];

    /// A poppy comes to each plate. Once a blow has put out its fuse, heroes can lift it: at the first plate, they finish it off;
    /// at the second, they charge into the dummies with it.
    void LiftedPoppies()
    {
        float x = Station(130, "In his hands", "strike it, lift it") + 14;
        foreach (var (at, words, state) in new[] { (x, "the end of it", StateNames.GrabKill), (x + 52, "off with it", StateNames.GrabRun) })
        {
            AddScript(PlateZone("Plate", at, width: 20, height: 6).With<LiftersPlate>(p => p.state = state))
                .State("It waits", HeroComes("A poppy comes"))
                .State("A poppy comes", Wave(At("Burrow", at + 18).Drawn("fight/mound"), At("Goal", at + 12), "Poppy"), NobodyIsThere("It waits"));
            Caption(at, 13, words);
        }
        foreach (float ahead in new[] { 86, 93, 106 }) Put(Dummy.Make(EnemySizeType.little), x + ahead);
    }

    /// A hero who passes the pot stands and runs as if he carried something, until he passes it again.
    void ReplacedClips()
    {
        float x = Station(60, "Other manners", "pass the pot") + 22;
        Zone("Pot", x, 3, 3, 6).Child("Art", o => o.At(0, -0.5f, 0.3f).Drawn("grabs/pot"))
            .With<ClipMirror>(m => m.replacedClips = [Instead("Idle", "GrabIdle"), Instead("Run", "GrabRun")]);

        static ClipMirror.ReplacedClip Instead(string usual, string other) =>
            new() { usualClip = ClipOf(Cast.Heroes[0], usual), replacements = [.. Cast.Heroes.Select(hero => ClipOf(hero, other))] };
        static Clip ClipOf(string hero, string name) => Repertoire.Of(hero).Clip(name);
    }
}
